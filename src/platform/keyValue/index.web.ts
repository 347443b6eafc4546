/*
 * Uses the simulator's page storage as the app's key-value store.
 */
import { pageStorage } from '#/platform/simulator/pageStorage';
import type { KeyValue } from './types';

export const keyValue: KeyValue = pageStorage('');
