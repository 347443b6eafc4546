/** The device's secure store, for tokens and the data stored with them. */
export type Secrets = {
  /** Retries before it fails, since the store may be locked briefly after the phone boots. */
  get: (key: string) => Promise<string | null>;
  set: (key: string, text: string) => Promise<void>;
  remove: (key: string) => Promise<void>;
};
