import { pageStorage } from '#/platform/simulator/pageStorage';
import type { Secrets } from './types';

const storage = pageStorage('secret:');

/** A browser has no secure store, so the simulated phone keeps its secrets in the page's storage. */
export const secrets: Secrets = { get: storage.getItem, set: storage.setItem, remove: storage.removeItem };
