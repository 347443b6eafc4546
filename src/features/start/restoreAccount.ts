import { AUTH_TYPES, resumeSession, signInOnce } from '#/features/accounts/public';
import { IS_ANDROID, IS_IOS } from '#/platform/device/platformChecks';
import { readStoredCredential } from '#/services/session/storedCredential';
import { BuildConfig } from '#/shared/buildConfig';
import { store } from '#/state/store';
import { restoreOlderAndroidAccount, restoreOlderIosAccount } from './olderAccounts';

const { KEYCHAIN_SERVICE_KEY, SHARED_PREFERENCES_KEY } = BuildConfig;

const restoreOnIos = async () => {
  const record = await readStoredCredential();
  // A guest who signed out is resumed only by the start screen's guest button.
  if (record.userToken && record.loginMethod === AUTH_TYPES.GUEST && record.logout === 'true') return;
  if (record.userToken) await resumeSession(record);
  else if (KEYCHAIN_SERVICE_KEY) await restoreOlderIosAccount(KEYCHAIN_SERVICE_KEY);
};

/** Restores a session that is not in the app's own storage: after a reinstall, or an update from the older app. */
export const restoreAccount = async () => {
  if (store.getState().token.token) return;
  await signInOnce(async () => {
    if (IS_IOS) await restoreOnIos();
    else if (IS_ANDROID && SHARED_PREFERENCES_KEY) await restoreOlderAndroidAccount(SHARED_PREFERENCES_KEY);
  }).catch(() => {
    // Ignored: the player can still sign in manually.
  });
};
