/*
 * Writes the current session to the device in one of two ways: off iOS into the store's last login
 * info, on iOS into the stored credential. Either way the new values are merged over the earlier
 * ones, and an entry left by the older app is then removed where the build names one.
 */
import { IS_ANDROID, IS_IOS } from '#/platform/device/platformChecks';
import { olderApp } from '#/platform/olderApp';
import { currentLoginMethod } from '#/services/session/keepGuestAccount';
import { changeStoredCredential } from '#/services/session/storedCredential';
import { BuildConfig } from '#/shared/buildConfig';
import { setLastLoginInfo } from '#/state/session';
import { store } from '#/state/store';

const { KEYCHAIN_SERVICE_KEY, SHARED_PREFERENCES_KEY } = BuildConfig;

/** Stores the session's credentials, so that the next launch, or a guest who signs out, can resume the account. */
export const keepUserTokenInDevice = async () => {
  const { token, restart, playerInfo } = store.getState();
  if (!token.token) return;
  const { playerId, casinoId } = playerInfo;
  const session = { userToken: token.token, userRestartToken: restart.token, logout: 'false', casinoId, playerId };
  const loginMethod = currentLoginMethod();
  if (!IS_IOS) {
    // An unknown login method spreads nothing, so the earlier `loginMethod` stays.
    store.dispatch(setLastLoginInfo({ ...token.lastLoginInfo, ...session, ...(loginMethod && { loginMethod }) }));
    if (IS_ANDROID && SHARED_PREFERENCES_KEY)
      await olderApp.removePreference(SHARED_PREFERENCES_KEY, 'PREF_USER_ACCESS_TOKEN');
    return;
  }
  await changeStoredCredential((stored) => ({
    ...stored,
    ...session,
    loginMethod: loginMethod ?? stored.loginMethod,
  }));
  // Comes after the awaited write, so that a write that rejects leaves the older app's credential
  // in place.
  if (KEYCHAIN_SERVICE_KEY) await olderApp.removeCredential(KEYCHAIN_SERVICE_KEY);
};
