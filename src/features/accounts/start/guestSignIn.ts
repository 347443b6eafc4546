import { getAttribution } from '#/features/accounts/getAttribution';
import { postGuestLogin } from '#/features/accounts/loginApi';
import { recallGuests } from '#/features/accounts/recallGuests';
import { type Resumption, resumeSession } from '#/features/accounts/resumeSession';
import { IS_IOS } from '#/platform/device/platformChecks';
import { readFormerGuests, readStoredCredential } from '#/services/session/storedCredential';
import { isGuestRecord, isSameAccount } from '#/state/savedAccounts';
import { store } from '#/state/store';

/** The guests whose accounts are saved on this device: the last player, and the guests who played before. */
const findGuests = async () => {
  await recallGuests();
  const { lastLoginInfo, formerGuests } = store.getState().token;
  const [last, former] = IS_IOS
    ? [await readStoredCredential(), await readFormerGuests()]
    : [lastLoginInfo, formerGuests];
  return [last, ...former.filter((guest) => !isSameAccount(last, guest))].filter(isGuestRecord);
};

/** Whether the last press has failed because the secure store could not be read. */
let wasUnreadable = false;

/**
 * Resumes the guest who played last on this device: guests have no other way to log in. Only if the server knows none of
 * the saved ones is there nobody, and room for a new guest.
 */
export const resumeGuest = async (): Promise<Resumption> => {
  const guests = await findGuests().catch(() => undefined);
  const isFirstFailure = !guests && !wasUnreadable;
  wasUnreadable = !guests;
  // It may hold a guest, so the player is asked to try again. After that it counts as broken: a new guest can still play.
  if (isFirstFailure) return 'unreachable';
  for (const guest of guests ?? []) {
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
