import { IS_IOS } from '../../platform/device/platformChecks';
import type { QueryFailure } from '../../services/http/httpBaseQuery';
import { restartSessionApi } from '../../services/session/restartSessionApi';
import { setCasinoId } from '../../state/playerInfo';
import { clearLastLoginInfo } from '../../state/session';
import { store } from '../../state/store';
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

/** Signs the player of a stored record in again. The record is given up only when the server refuses it. */
export const resumeSession = async (record: StoredCredential): Promise<'resumed' | 'nobody' | 'unreachable'> => {
  const { postRestartSession } = restartSessionApi.endpoints;
  const tokens = { Authentication: record.userToken ?? '', restarttoken: record.userRestartToken ?? '' };
  const { error } = await store.dispatch(postRestartSession.initiate(tokens, { track: false }));
  if (!error) {
    if (record.casinoId) store.dispatch(setCasinoId(record.casinoId));
    return 'resumed';
  }
  if (!isSessionGone(error as QueryFailure)) return 'unreachable';
  store.dispatch(clearLastLoginInfo());
  if (IS_IOS) await clearKeychainSavedData(record);
  return 'nobody';
};
