const IS_IOS = process.env.EXPO_OS === 'ios';

type Place = { service?: string };

/** Where iOS files an entry that has no service: under the app's id, as some other kits do. */
export const APP_ID = 'com.example.app';
const serviceOf = ({ service }: Place = {}) => service ?? (IS_IOS ? APP_ID : '');

const entries = new Map<string, { username: string; password: string }>();

/**
 * While it is down no entry can be read. Android's kit then makes a new key for each that it tries, which stays unreadable
 * until it is written again.
 */
const keystore = { isDown: false };
const withoutKey = new Set<string>();

/** Stands in for `react-native-keychain`. `entries` and `keystore` are the phone's side. */
export const keychain = {
  entries,
  keystore,
  ACCESSIBLE: {},
  async getGenericPassword(place?: Place) {
    const service = serviceOf(place);
    const entry = entries.get(service);
    if (!entry) return false;
    if (keystore.isDown && !IS_IOS) withoutKey.add(service);
    if (keystore.isDown || withoutKey.has(service)) throw new Error('The entry cannot be decrypted.');
    return { ...entry, service, storage: 'keychain' };
  },
  /** Removes everything of that service, whoever has written it. */
  async resetGenericPassword(place?: Place) {
    entries.delete(serviceOf(place));
    return true;
  },
  async setGenericPassword(username: string, password: string, place?: Place) {
    const service = serviceOf(place);
    entries.set(service, { username, password });
    withoutKey.delete(service);
    return { service, storage: 'keychain' };
  },
};
