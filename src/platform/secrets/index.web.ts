import { pageStorage } from '../simulator/pageStorage';
import type { Secrets } from './types';

const storage = pageStorage('secret:');

/** A browser has no secure store: the simulated phone keeps its secrets beside the other texts. */
export const secrets: Secrets = { get: storage.getItem, set: storage.setItem, remove: storage.removeItem };
