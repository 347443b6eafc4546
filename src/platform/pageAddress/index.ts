import type { PageAddress } from './types';

/** A phone's app has no address. */
export const pageAddress: PageAddress = { read: () => undefined, write: () => {}, landing: '' };
