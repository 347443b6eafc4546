import { requireOptionalNativeModule } from 'expo';
import { Settings } from 'react-native';
import { getGenericPassword, resetGenericPassword } from 'react-native-keychain';
import type { OlderApp } from './types';

/** Android's shared preferences. Only builds that replace an older app include the module: see docs/phones.md. */
const preferences = requireOptionalNativeModule<{
  getAll: OlderApp['readPreferences'];
  remove: OlderApp['removePreference'];
}>('OlderPreferences');

export const olderApp: OlderApp = {
  async readCredential(service) {
    const entry = await getGenericPassword({ service });
    // Under the app's id, earlier versions of this app kept an entry of their own.
    return entry && entry.username !== 'credentialObject' ? entry : null;
  },
  async removeCredential(service) {
    await resetGenericPassword({ service });
  },
  readSetting: (name) => Settings.get(name) as unknown,
  readPreferences: async (name) => (await preferences?.getAll(name)) ?? {},
  removePreference: async (name, key) => preferences?.remove(name, key),
};
