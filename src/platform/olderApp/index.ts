import { requireOptionalNativeModule } from 'expo';
import { Settings } from 'react-native';
import { getGenericPassword } from 'react-native-keychain';
import type { OlderApp } from './types';

/** `getAll` of Android's shared preferences. Only apps that follow an older one carry the module. */
const preferences = requireOptionalNativeModule<{ getAll: OlderApp['readPreferences'] }>('OlderPreferences');

export const olderApp: OlderApp = {
  readCredential: async (service) => (await getGenericPassword({ service })) || null,
  readSetting: (name) => Settings.get(name) as unknown,
  readPreferences: async (name) => (await preferences?.getAll(name)) ?? {},
};
