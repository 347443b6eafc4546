/*
 * Loads pictures through the browser; a failed one gives false instead of rejecting, so the others
 * still finish.
 */
import type { ImageCache } from './types';

const load = (src: string) =>
  new Promise<boolean>((resolve) => {
    Object.assign(new Image(), { onload: () => resolve(true), onerror: () => resolve(false), src });
  });

export const imageCache: ImageCache = {
  prefetch: async (addresses) => (await Promise.all(addresses.map(load))).every(Boolean),
};
