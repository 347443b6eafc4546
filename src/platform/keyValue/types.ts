/** Texts that survive a restart of the app. They lie open on the device: what is secret goes to `platform/secrets`. */
export type KeyValue = {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, text: string) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
};
