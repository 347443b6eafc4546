import { resumeSession, signInOnce } from '#/features/accounts/public';
import { IS_ANDROID, IS_IOS } from '#/platform/device/platformChecks';
import { olderApp } from '#/platform/olderApp';
import { readStoredCredential } from '#/services/session/storedCredential';
import { BuildConfig } from '#/shared/buildConfig';
import { withinSeconds } from '#/shared/withinSeconds';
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

/** How many seconds the secure store and the version check may keep a player of the older app waiting. */
const LIMIT_S = { store: 3, check: 10 };

const hasOlderAccount = async () => {
  if (IS_IOS) return Boolean(KEYCHAIN_SERVICE_KEY && (await olderApp.readCredential(KEYCHAIN_SERVICE_KEY)));
  if (!IS_ANDROID || !SHARED_PREFERENCES_KEY) return false;
  return Boolean((await olderApp.readPreferences(SHARED_PREFERENCES_KEY)).PREF_USER_ACCESS_TOKEN);
};

/**
 * Restores a session that is not in the app's own storage, once the app's version has been checked: after a reinstall,
 * or an update from the older app.
 */
export const restoreAccount = async (versionCheck: Promise<unknown>) => {
  // Who signed in as a guest during the check would get a new account, and lose the older app's.
  const mustWait = await withinSeconds(LIMIT_S.store, hasOlderAccount()).catch(() => false);
  if (!mustWait) await versionCheck;
  if (store.getState().token.token) return;
  await signInOnce(async () => {
    await withinSeconds(LIMIT_S.check, versionCheck);
    if (IS_IOS) await restoreOnIos();
    else if (IS_ANDROID && SHARED_PREFERENCES_KEY) await restoreOlderAndroidAccount(SHARED_PREFERENCES_KEY);
  }).catch(() => {
    // Ignored: the player can still sign in manually.
  });
};
