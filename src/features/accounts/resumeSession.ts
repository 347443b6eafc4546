import { IS_IOS } from '#/platform/device/platformChecks';
import type { QueryFailure } from '#/services/http/httpBaseQuery';
import { isSessionGone } from '#/services/session/isSessionGone';
import { restartSessionApi } from '#/services/session/restartSessionApi';
import {
  changeStoredCredential,
  clearKeychainSavedData,
  type StoredCredential,
} from '#/services/session/storedCredential';
import { AppEventBus, EVENT_EMITTER_TYPE } from '#/shared/appEventBus';
import { setCasinoId } from '#/state/playerInfo';
import { clearLastLoginInfo, type LastLoginInfo, setLastLoginInfo } from '#/state/session';
import { store } from '#/state/store';
import { AUTH_TYPES } from './authTypes';

/** Saves the record as the last player's, where the next attempt finds it. */
const saveAsLast = async (record: StoredCredential) => {
  const { loginMethod, playerId } = record;
  // On iOS the store has no tokens, only how the player came in.
  store.dispatch(setLastLoginInfo((IS_IOS ? { loginMethod, playerId } : record) as LastLoginInfo));
  // Ignored: without the keychain the record stays where it was found.
  if (IS_IOS) await changeStoredCredential((stored) => ({ ...stored, ...record })).catch(() => {});
};

/** Restarts the session of stored credentials. They are discarded only when the server refuses them. */
export const resumeSession = async (record: StoredCredential): Promise<'resumed' | 'nobody' | 'unreachable'> => {
  const { postRestartSession } = restartSessionApi.endpoints;
  const tokens = { Authentication: record.userToken ?? '', restarttoken: record.userRestartToken ?? '' };
  await saveAsLast(record);
  const { error } = await store.dispatch(postRestartSession.initiate(tokens, { track: false }));
  if (!error) {
    if (record.casinoId) store.dispatch(setCasinoId(record.casinoId));
    return 'resumed';
  }
  if (!isSessionGone(error as QueryFailure)) return 'unreachable';
  if (record.loginMethod === AUTH_TYPES.GUEST && record.playerId)
    AppEventBus.emit(EVENT_EMITTER_TYPE.ACCOUNT_GONE, record.playerId);
  store.dispatch(clearLastLoginInfo());
  if (IS_IOS) await clearKeychainSavedData(record);
  return 'nobody';
};
