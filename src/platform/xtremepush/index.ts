/*
 * Passes the user's id to the native module, and does nothing where that is absent.
 */
import { requireOptionalNativeModule } from 'expo';
import type { Xtremepush } from './types';

const kit = requireOptionalNativeModule<Xtremepush>('Xtremepush');

export const xtremepush: Xtremepush = { setUser: (id) => kit?.setUser(id) };
