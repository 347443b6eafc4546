import { IS_IOS } from '../../platform/device/platformChecks';
import { secrets } from '../../platform/secrets';
import { casinoIdStatus } from '../../shared/constants';
import { type LastLoginInfo, setLastLoginInfo } from '../../state/session';
import { store } from '../../state/store';

/** The iOS keychain entry with the credentials for resuming an account. It survives a reinstall. */
export const CREDENTIAL_OBJECT = 'credentialObject';

/**
 * Marks a guest's saved record as signed out, so that "play as guest" resumes the same account: a guest has no other way
 * back. Call it while the session's tokens are still there.
 */
export const keepGuestAccount = async () => {
  const { token, restart, playerInfo } = store.getState();
  const { token: userToken, lastLoginInfo } = token;
  const session = { userToken, userRestartToken: restart.token, playerId: playerInfo.playerId };
  // A guest migrated from an older app may have no login method.
  const loginMethod =
    lastLoginInfo.loginMethod ?? (playerInfo.casinoIdStatus === casinoIdStatus.GUEST ? 'guest' : undefined);
  if (!IS_IOS) {
    if (loginMethod === 'guest')
      store.dispatch(setLastLoginInfo({ ...lastLoginInfo, ...session, loginMethod, logout: true }));
    return;
  }
  const stored = JSON.parse((await secrets.get(CREDENTIAL_OBJECT)) ?? '{}') as LastLoginInfo;
  const record = {
    ...lastLoginInfo,
    ...stored,
    ...session,
    loginMethod: stored.loginMethod ?? loginMethod,
    logout: 'true',
  };
  if (record.loginMethod === 'guest') await secrets.set(CREDENTIAL_OBJECT, JSON.stringify(record));
};
