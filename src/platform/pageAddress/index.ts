import type { PageAddress } from './types';

/** The native app has no URL. */
export const pageAddress: PageAddress = { read: () => undefined, write: () => {}, landing: '' };
