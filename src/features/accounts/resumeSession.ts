import { IS_IOS } from '../../platform/device/platformChecks';
import type { QueryFailure } from '../../services/http/httpBaseQuery';
import { restartSessionApi } from '../../services/session/restartSessionApi';
import { setCasinoId } from '../../state/playerInfo';
import { clearLastLoginInfo } from '../../state/session';
import { store } from '../../state/store';
import { AUTH_TYPES } from './authTypes';
import { clearKeychainSavedData, type StoredCredential } from './storedCredential';

/** Timeout and rate limit: these mean "retry later", not that the session is invalid. */
const COME_AGAIN = new Set<number | undefined>([408, 429]);

/**
 * Whether the server has rejected the session. A network failure, a server error or a foreign page in place of the
 * reply does not count: discarding the credentials then would lose the account with all its coins.
 */
const isSessionGone = ({ kind, status, data }: QueryFailure) => {
  if (kind === 'refused') return !COME_AGAIN.has(status);
  return kind === 'badReply' && typeof data === 'object' && data !== null;
};

let unreached: StoredCredential | undefined;

/**
 * The guest whose session restart did not reach the server. Creating a new guest would overwrite the only credentials
 * of that account.
 */
export const unreachedGuest = () => unreached;

/** Restarts the session of stored credentials. They are discarded only when the server refuses them. */
export const resumeSession = async (record: StoredCredential): Promise<'resumed' | 'nobody' | 'unreachable'> => {
  const { postRestartSession } = restartSessionApi.endpoints;
  const tokens = { Authentication: record.userToken ?? '', restarttoken: record.userRestartToken ?? '' };
  unreached = undefined;
  const { error } = await store.dispatch(postRestartSession.initiate(tokens, { track: false }));
  if (!error) {
    if (record.casinoId) store.dispatch(setCasinoId(record.casinoId));
    return 'resumed';
  }
  if (!isSessionGone(error as QueryFailure)) {
    if (record.loginMethod === AUTH_TYPES.GUEST) unreached = record;
    return 'unreachable';
  }
  store.dispatch(clearLastLoginInfo());
  if (IS_IOS) await clearKeychainSavedData(record);
  return 'nobody';
};
