/*
 * Takes the starting push and the later ones from the simulator, and passes them on unfiltered.
 */
import { outsideWorld } from '#/platform/simulator/outsideWorld';
import type { Push, PushEvent } from './types';

export const push: Push = {
  getInitialEvent: async () => (await outsideWorld.startingPush()) as PushEvent | undefined,
  subscribe: (listener) => outsideWorld.on('push', listener),
};
