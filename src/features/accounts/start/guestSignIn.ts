import { IS_IOS } from '../../../platform/device/platformChecks';
import type { QueryFailure } from '../../../services/http/httpBaseQuery';
import { restartSessionApi } from '../../../services/session/restartSessionApi';
import { setCasinoId } from '../../../state/playerInfo';
import { clearLastLoginInfo } from '../../../state/session';
import { store } from '../../../state/store';
import { AUTH_TYPES } from '../authTypes';
import { getAttribution } from '../getAttribution';
import { postGuestLogin } from '../loginApi';
import { clearKeychainSavedData, readStoredCredential, type StoredCredential } from '../storedCredential';

/** A guest who has signed out; iOS writes the mark as a text. */
const findSignedOutGuest = async () => {
  const record: StoredCredential = IS_IOS
    ? await readStoredCredential().catch(() => ({}))
    : store.getState().token.lastLoginInfo;
  const isSignedOut = record.logout === (IS_IOS ? 'true' : true);
  return record.userToken && record.loginMethod === AUTH_TYPES.GUEST && isSignedOut ? record : undefined;
};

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

/** Goes on as the guest who signed out last. A guest has no other way back to the account. */
export const resumeGuest = async (): Promise<'resumed' | 'nobody' | 'unreachable'> => {
  const record = await findSignedOutGuest();
  if (!record?.userToken) return 'nobody';

  const { postRestartSession } = restartSessionApi.endpoints;
  const tokens = { Authentication: record.userToken, restarttoken: record.userRestartToken ?? '' };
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

/** Makes a new guest account and enters the lobby with it. Gives what went wrong, if anything did. */
export const signInAsGuest = async () => {
  const { error } = await store.dispatch(postGuestLogin.initiate(await getAttribution(), { track: false }));
  return error;
};
