import { IS_IOS } from '../../../platform/device/platformChecks';
import { store } from '../../../state/store';
import { AUTH_TYPES } from '../authTypes';
import { getAttribution } from '../getAttribution';
import { postGuestLogin } from '../loginApi';
import { resumeSession, unreachedGuest } from '../resumeSession';
import { readStoredCredential, type StoredCredential } from '../storedCredential';

/** The stored credentials of a guest who has signed out. On iOS the `logout` flag is a string. */
const findSignedOutGuest = async () => {
  const record: StoredCredential = IS_IOS
    ? await readStoredCredential().catch(() => ({}))
    : store.getState().token.lastLoginInfo;
  const isSignedOut = record.logout === (IS_IOS ? 'true' : true);
  return record.userToken && record.loginMethod === AUTH_TYPES.GUEST && isSignedOut ? record : undefined;
};

/** Resumes the guest whose restart failed at launch, or who signed out last: guests have no other way to log in. */
export const resumeGuest = async (): Promise<'resumed' | 'nobody' | 'unreachable'> => {
  const record = unreachedGuest() ?? (await findSignedOutGuest());
  return record ? resumeSession(record) : 'nobody';
};

/** Creates a guest account and signs in with it. Returns the error, if any. */
export const signInAsGuest = async () => {
  const { error } = await store.dispatch(postGuestLogin.initiate(await getAttribution(), { track: false }));
  return error;
};
