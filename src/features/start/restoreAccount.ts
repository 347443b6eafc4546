import { resumeSession, signInOnce } from '#/features/accounts/public';
import { IS_ANDROID, IS_IOS } from '#/platform/device/platformChecks';
import { readStoredCredential } from '#/services/session/storedCredential';
import { BuildConfig } from '#/shared/buildConfig';
import { SIGNED_OUT } from '#/state/savedAccounts';
import { store } from '#/state/store';
import { restoreOlderAndroidAccount, restoreOlderIosAccount } from './olderAccounts';

const { KEYCHAIN_SERVICE_KEY, SHARED_PREFERENCES_KEY } = BuildConfig;

const restoreOnIos = async () => {
  const record = await readStoredCredential();
  // Who has signed out stays out. A guest is resumed by the start screen's button.
  if (record.userToken && record.logout === SIGNED_OUT) return;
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
