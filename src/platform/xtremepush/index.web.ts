/*
 * In a browser, records the call instead of reaching a messaging service.
 */
import { recordCall } from '#/platform/simulator/recordCall';
import type { Xtremepush } from './types';

export const xtremepush: Xtremepush = { setUser: (id) => recordCall('xtremepush', 'setUser', { id }) };
