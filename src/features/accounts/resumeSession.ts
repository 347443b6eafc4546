import { IS_IOS } from '../../platform/device/platformChecks';
import type { QueryFailure } from '../../services/http/httpBaseQuery';
import { restartSessionApi } from '../../services/session/restartSessionApi';
import { setCasinoId } from '../../state/playerInfo';
import { clearLastLoginInfo } from '../../state/session';
import { store } from '../../state/store';
import { AUTH_TYPES } from './authTypes';
import { clearKeychainSavedData, type StoredCredential } from './storedCredential';

/** These ask for patience and say nothing about the account. */
const COME_AGAIN = new Set<number | undefined>([408, 429]);

/**
 * The server no longer knows the session. A lost connection, a fault of the server or somebody else's page in its place
 * says nothing of the kind: giving the account up for those would lose it with all its coins.
 */
const isSessionGone = ({ kind, status, data }: QueryFailure) => {
  if (kind === 'refused') return !COME_AGAIN.has(status);
  return kind === 'badReply' && typeof data === 'object' && data !== null;
};

let unreached: StoredCredential | undefined;

/** A guest whose session could not be asked for. A new guest in this one's place would take the account's only record. */
export const unreachedGuest = () => unreached;

/** Signs the player of a stored record in again. The record is given up only when the server refuses it. */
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
