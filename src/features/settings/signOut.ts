import { IS_IOS } from '../../platform/device/platformChecks';
import { socialSignIn } from '../../platform/socialSignIn';
import { reportFailure } from '../../services/analytics/reportFailure';
import { keepGuestAccount } from '../../services/session/keepGuestAccount';
import { clearLastLoginInfo, forgetAccount } from '../../state/session';
import { store } from '../../state/store';
import { AUTH_TYPES, clearKeychainSavedData, clearUserData, readStoredCredential } from '../accounts/public';
import { selectIsGuest } from './selectIsGuest';

/** A guest's tokens stay, as the only way back into the account; a member's go. The store is written before any wait. */
const removeSavedUserCredential = async () => {
  const keeping = keepGuestAccount();
  if (store.getState().token.lastLoginInfo.loginMethod !== AUTH_TYPES.GUEST) store.dispatch(clearLastLoginInfo());
  await keeping;
  if (!IS_IOS) return;
  const record = await readStoredCredential();
  if (record.userToken && record.loginMethod !== AUTH_TYPES.GUEST) await clearKeychainSavedData(record);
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
  // The question may have outlived the session. Going on would write empty tokens over a guest's saved ones.
  if (!before.token.token) return;
  // Ignored: the player is signed out also without a secure store.
  removeSavedUserCredential().catch(() => {});
  leaveFacebook();
  clearUserData();
  if (!selectIsGuest(before)) store.dispatch(forgetAccount(before.playerInfo.playerId));
};
