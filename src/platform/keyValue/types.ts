/** Persistent string storage. It is not encrypted: secrets go to `platform/secrets`. */
export type KeyValue = {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, text: string) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
};
