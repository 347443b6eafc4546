import { IS_ANDROID, IS_IOS } from '../../platform/device/platformChecks';
import { BuildConfig } from '../../shared/buildConfig';
import { store } from '../../state/store';
import { AUTH_TYPES, readStoredCredential, resumeSession, signInOnce } from '../accounts/public';
import { restoreOlderAndroidAccount, restoreOlderIosAccount } from './olderAccounts';

const { KEYCHAIN_SERVICE_KEY, SHARED_PREFERENCES_KEY } = BuildConfig;

const restoreOnIos = async () => {
  const record = await readStoredCredential();
  // This guest has signed out, and comes back by the start screen's own button.
  if (record.userToken && record.loginMethod === AUTH_TYPES.GUEST && record.logout === 'true') return;
  if (record.userToken) await resumeSession(record);
  else if (KEYCHAIN_SERVICE_KEY) await restoreOlderIosAccount(KEYCHAIN_SERVICE_KEY);
};

/** Knows a player again whose session is not in the app's own records: it was installed anew, or follows an older app. */
export const restoreAccount = async () => {
  if (store.getState().token.token) return;
  await signInOnce(async () => {
    if (IS_IOS) await restoreOnIos();
    else if (IS_ANDROID && SHARED_PREFERENCES_KEY) await restoreOlderAndroidAccount(SHARED_PREFERENCES_KEY);
  }).catch(() => {
    // The player signs in by hand.
  });
};
