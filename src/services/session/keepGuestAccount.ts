import { IS_IOS } from '#/platform/device/platformChecks';
import { casinoIdStatus } from '#/shared/constants';
import { isVerified } from '#/shared/identityRule';
import { SIGNED_OUT } from '#/state/savedAccounts';
import { setLastLoginInfo } from '#/state/session';
import { store } from '#/state/store';
import { changeStoredCredential } from './storedCredential';

/** How the signed-in player came in. A guest migrated from an older app may have no login method. */
export const currentLoginMethod = () => {
  const { token, playerInfo } = store.getState();
  return token.lastLoginInfo.loginMethod ?? (playerInfo.casinoIdStatus === casinoIdStatus.GUEST ? 'guest' : undefined);
};

/**
 * Marks a guest's saved record as signed out, so that "play as guest" resumes the same account: a guest has no other way
 * back. Call it while the session's tokens are still there. Resolves to whether the player is a guest.
 */
export const keepGuestAccount = async () => {
  const { token, restart, playerInfo } = store.getState();
  const { token: userToken, lastLoginInfo } = token;
  const session = {
    userToken,
    userRestartToken: restart.token,
    playerId: playerInfo.playerId,
    // The account of a guest with a card may have had the card's e-mail address before, which proves no link.
    linkingTo: isVerified(playerInfo.casinoIdStatus) ? undefined : lastLoginInfo.linkingTo,
    logout: SIGNED_OUT,
  };
  const loginMethod = currentLoginMethod();
  let isGuest = loginMethod === 'guest';
  if (IS_IOS)
    await changeStoredCredential((stored) => {
      const record = { ...lastLoginInfo, ...stored, ...session, loginMethod: loginMethod ?? stored.loginMethod };
      isGuest = record.loginMethod === 'guest';
      return isGuest ? record : undefined;
    });
  else if (isGuest) store.dispatch(setLastLoginInfo({ ...lastLoginInfo, ...session, loginMethod }));
  return isGuest;
};
