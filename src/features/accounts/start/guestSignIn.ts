import { IS_IOS } from '../../../platform/device/platformChecks';
import { readFormerGuest, readStoredCredential } from '../../../services/session/storedCredential';
import { isGuestRecord, isSameAccount } from '../../../state/savedAccounts';
import { store } from '../../../state/store';
import { getAttribution } from '../getAttribution';
import { postGuestLogin } from '../loginApi';
import { resumeSession } from '../resumeSession';

/** The guests whose accounts are saved on this device: the last player, and the guest who played before. */
const findGuests = async () => {
  const { lastLoginInfo, formerGuest } = store.getState().token;
  const [last, former] = IS_IOS
    ? [await readStoredCredential(), await readFormerGuest()]
    : [lastLoginInfo, formerGuest];
  return [last, ...(isSameAccount(last, former) ? [] : [former])].filter(isGuestRecord);
};

/**
 * Resumes the guest who played last on this device: guests have no other way to log in. Only if the server knows none of
 * the saved ones is there nobody, and room for a new guest.
 */
export const resumeGuest = async (): Promise<'resumed' | 'nobody' | 'unreachable'> => {
  // An unreadable keychain may hold a guest, whose place a new one would take.
  const guests = await findGuests().catch(() => undefined);
  if (!guests) return 'unreachable';
  for (const guest of guests) {
    const outcome = await resumeSession(guest);
    if (outcome !== 'nobody') return outcome;
  }
  return 'nobody';
};

/** Creates a guest account and signs in with it. Returns the error, if any. */
export const signInAsGuest = async () => {
  const { error } = await store.dispatch(postGuestLogin.initiate(await getAttribution(), { track: false }));
  return error;
};
