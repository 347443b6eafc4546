/** Texts in the device's secure store: tokens and what is stored together with them. */
export type Secrets = {
  /** The store may be locked for a moment after the phone has started: a read tries again before it fails. */
  get: (key: string) => Promise<string | null>;
  set: (key: string, text: string) => Promise<void>;
  remove: (key: string) => Promise<void>;
};
