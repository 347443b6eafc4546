import { IS_IOS } from '#/platform/device/platformChecks';
import type { QueryFailure } from '#/services/http/httpBaseQuery';
import { readRefusal } from '#/services/http/readRefusal';
import { isAccountGone, isRefused } from '#/services/session/isSessionGone';
import { restartSessionApi } from '#/services/session/restartSessionApi';
import {
  changeStoredCredential,
  clearKeychainSavedData,
  type StoredCredential,
} from '#/services/session/storedCredential';
import { AppEventBus, EVENT_EMITTER_TYPE } from '#/shared/appEventBus';
import { RestartResponseKeys } from '#/shared/sessionReplyKeys';
import { setCasinoId } from '#/state/playerInfo';
import { isLinkedTo, SIGNED_OUT } from '#/state/savedAccounts';
import { clearLastLoginInfo, type LastLoginInfo, setLastLoginInfo } from '#/state/session';
import { store } from '#/state/store';
import { AUTH_TYPES, ERROR_TYPES } from './authTypes';

/** Saves the record as the last player's, where the next attempt finds it. */
const saveAsLast = async (record: StoredCredential) => {
  const { loginMethod, playerId, linkingTo } = record;
  // On iOS the store has no tokens, only how the player came in.
  store.dispatch(setLastLoginInfo((IS_IOS ? { loginMethod, playerId, linkingTo } : record) as LastLoginInfo));
  // Ignored: without the keychain the record stays where it was found.
  if (IS_IOS) await changeStoredCredential((stored) => ({ ...stored, ...record })).catch(() => {});
};

/**
 * `unclear`: somebody has refused, but perhaps not the server.
 * `linkedTo`: the account is a member's by now, and opens only by a log-in with this address.
 */
export type Resumption = 'resumed' | 'nobody' | 'unclear' | 'unreachable' | { linkedTo: string };

/**
 * Restarts the session of stored credentials. They are discarded only when the server refuses them, or when a guest who
 * has signed out turns out to be a member: the answer to the link was lost or came too late.
 */
export const resumeSession = async (record: StoredCredential): Promise<Resumption> => {
  const { postRestartSession } = restartSessionApi.endpoints;
  const tokens = { Authentication: record.userToken ?? '', restarttoken: record.userRestartToken ?? '' };
  // A guest who has not signed out goes on as before.
  const linkingTo = record.logout === SIGNED_OUT ? record.linkingTo : undefined;
  await saveAsLast(record);
  const request = postRestartSession.initiate({ ...tokens, linkingTo }, { track: false });
  const { data, error } = await store.dispatch(request);
  // Where the player is says nothing of the account.
  const isAbroad = readRefusal(error, '').code === ERROR_TYPES.GEO_BLOCK;
  if (error && (isAbroad || !isAccountGone(error as QueryFailure)))
    return isRefused(error as QueryFailure) ? 'unclear' : 'unreachable';
  const isLinked = isLinkedTo(linkingTo, data?.[RestartResponseKeys.EMAIL]);
  if (!error && !isLinked) {
    if (record.casinoId) store.dispatch(setCasinoId(record.casinoId));
    return 'resumed';
  }
  if (error && record.loginMethod === AUTH_TYPES.GUEST && record.playerId)
    AppEventBus.emit(EVENT_EMITTER_TYPE.ACCOUNT_GONE, record.playerId);
  store.dispatch(clearLastLoginInfo());
  if (IS_IOS) await clearKeychainSavedData(record);
  return isLinked ? { linkedTo: linkingTo! } : 'nobody';
};
