import { ACCESSIBLE, getGenericPassword, resetGenericPassword, setGenericPassword } from 'react-native-keychain';
import type { Secrets } from './types';
import { withRetries } from './withRetries';

/** Earlier versions stored the player's credential as the default keychain entry, without a service name. */
const placeOf = (key: string) => (key === 'credentialObject' ? {} : { service: key });

export const secrets: Secrets = {
  async get(key) {
    const entry = await withRetries(() => getGenericPassword(placeOf(key)));
    return entry ? entry.password : null;
  },
  async set(key, text) {
    const accessible = ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY;
    const isSet = await setGenericPassword(key, text, { ...placeOf(key), accessible });
    if (!isSet) throw new Error('The secure store took nothing.');
  },
  async remove(key) {
    await resetGenericPassword(placeOf(key));
  },
};
