/** What the app before this one has left on the device. */
export type OlderApp = {
  /** From the secure store of iOS. */
  readCredential: (service: string) => Promise<{ username: string; password: string } | null>;
  removeCredential: (service: string) => Promise<void>;
  /** From the app's settings on iOS. */
  readSetting: (name: string) => unknown;
  /** All that Android keeps under one name. */
  readPreferences: (name: string) => Promise<Record<string, string | undefined>>;
  removePreference: (name: string, key: string) => Promise<void>;
};
