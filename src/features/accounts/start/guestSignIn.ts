import { IS_IOS } from '../../../platform/device/platformChecks';
import { store } from '../../../state/store';
import { AUTH_TYPES } from '../authTypes';
import { getAttribution } from '../getAttribution';
import { postGuestLogin } from '../loginApi';
import { resumeSession, unreachedGuest } from '../resumeSession';
import { readStoredCredential, type StoredCredential } from '../storedCredential';

/** A guest who has signed out; iOS writes the mark as a text. */
const findSignedOutGuest = async () => {
  const record: StoredCredential = IS_IOS
    ? await readStoredCredential().catch(() => ({}))
    : store.getState().token.lastLoginInfo;
  const isSignedOut = record.logout === (IS_IOS ? 'true' : true);
  return record.userToken && record.loginMethod === AUTH_TYPES.GUEST && isSignedOut ? record : undefined;
};

/** Goes on as the guest who signed out last, or whom the app's start was to bring back: guests have no other way. */
export const resumeGuest = async (): Promise<'resumed' | 'nobody' | 'unreachable'> => {
  const record = unreachedGuest() ?? (await findSignedOutGuest());
  return record ? resumeSession(record) : 'nobody';
};

/** Makes a new guest account and enters the lobby with it. Gives what went wrong, if anything did. */
export const signInAsGuest = async () => {
  const { error } = await store.dispatch(postGuestLogin.initiate(await getAttribution(), { track: false }));
  return error;
};
