export type ImageCache = {
  /** Downloads pictures, so that they show at once later. Resolves false if one of them fails. */
  prefetch(addresses: string[]): Promise<boolean>;
};
