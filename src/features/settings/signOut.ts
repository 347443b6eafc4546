import { AUTH_TYPES, clearUserData } from '#/features/accounts/public';
import { IS_IOS } from '#/platform/device/platformChecks';
import { socialSignIn } from '#/platform/socialSignIn';
import { reportFailure } from '#/services/analytics/reportFailure';
import { keepGuestAccount } from '#/services/session/keepGuestAccount';
import { clearKeychainSavedData } from '#/services/session/storedCredential';
import { clearLastLoginInfo, forgetAccount } from '#/state/session';
import { store } from '#/state/store';
import { selectIsGuest } from './selectIsGuest';

/** Drops a member's saved tokens and keeps a guest's, who has no other log-in. Updates the store synchronously. */
const removeSavedUserCredential = async () => {
  const { playerId } = store.getState().playerInfo;
  const keeping = keepGuestAccount();
  if (store.getState().token.lastLoginInfo.loginMethod !== AUTH_TYPES.GUEST) store.dispatch(clearLastLoginInfo());
  const isGuest = await keeping;
  if (IS_IOS && !isGuest) await clearKeychainSavedData({ playerId });
};

const leaveFacebook = () => {
  try {
    if (store.getState().fbToken.fb_token) socialSignIn.leaveFacebook();
  } catch (error) {
    reportFailure(undefined, error);
  }
};

export const signOut = () => {
  const before = store.getState();
  // The session may have expired while the confirmation was open: do not overwrite a guest's saved tokens.
  if (!before.token.token) return;
  // Ignored: a keychain failure must not stop the sign-out.
  removeSavedUserCredential().catch(() => {});
  leaveFacebook();
  clearUserData();
  if (!selectIsGuest(before)) store.dispatch(forgetAccount(before.playerInfo.playerId));
};
