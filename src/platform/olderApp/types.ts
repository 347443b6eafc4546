/** Data that the app's predecessor left on the device. */
export type OlderApp = {
  /** Reads from the iOS keychain. */
  readCredential: (service: string) => Promise<{ username: string; password: string } | null>;
  removeCredential: (service: string) => Promise<void>;
  /** Reads from the app's settings on iOS. */
  readSetting: (name: string) => unknown;
  /** Reads one set of Android's shared preferences. */
  readPreferences: (name: string) => Promise<Record<string, string | undefined>>;
  removePreference: (name: string, key: string) => Promise<void>;
};
