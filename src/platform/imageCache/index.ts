import { Image } from 'expo-image';
import { IS_IOS } from '#/platform/device/platformChecks';
import type { ImageCache } from './types';

/** On iOS the kit downloads all that it is asked for, even what is in its cache, and never answers an empty list. */
const prefetchMissing = async (addresses: string[]) => {
  const files = await Promise.all(addresses.map((address) => Image.getCachePathAsync(address)));
  const missing = addresses.filter((_address, at) => !files[at]);
  // Not into the memory: it would fill with decoded pictures in which no view looks.
  return missing.length === 0 || Image.prefetch(missing, 'disk');
};

export const imageCache: ImageCache = {
  prefetch: (addresses) => (IS_IOS ? prefetchMissing(addresses) : Image.prefetch(addresses)),
};
