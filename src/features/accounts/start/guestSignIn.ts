import { AUTH_TYPES } from '#/features/accounts/authTypes';
import { getAttribution } from '#/features/accounts/getAttribution';
import { postGuestLogin } from '#/features/accounts/loginApi';
import { recallGuests } from '#/features/accounts/recallGuests';
import { type Resumption, resumeSession } from '#/features/accounts/resumeSession';
import { IS_IOS } from '#/platform/device/platformChecks';
import { tabs } from '#/platform/tabs';
import { readStoredSession } from '#/services/session/readStoredSession';
import { readFormerGuests, readStoredCredential, type StoredCredential } from '#/services/session/storedCredential';
import { perPlayer } from '#/state/perPlayer';
import { isGuestRecord, isSameAccount } from '#/state/savedAccounts';
import { store } from '#/state/store';

/** What is saved by now: another browser tab may have used up the tokens that this one knows. */
const readSaved = async () => {
  // Ignored: what cannot be read has not been renewed.
  const stored = tabs.mayBeMany ? await readStoredSession().catch(() => undefined) : undefined;
  return { ...store.getState().token, ...stored?.token };
};

/** The guests whose accounts are saved on this device: the last player, and the guests who played before. */
const findGuests = async () => {
  await recallGuests();
  const { lastLoginInfo, formerGuests } = await readSaved();
  const [last, former] = IS_IOS
    ? [await readStoredCredential(), await readFormerGuests()]
    : [lastLoginInfo, formerGuests];
  return [last, ...former.filter((guest) => !isSameAccount(last, guest))].filter(isGuestRecord);
};

/** Resumes the first guest whom the server knows. */
const resumeFirst = async (guests: StoredCredential[]): Promise<Resumption> => {
  for (const guest of guests) {
    const outcome = await resumeSession(guest);
    if (outcome !== 'nobody') return outcome;
  }
  return 'nobody';
};

/** If a guest plays in another browser tab, this one joins in by starting anew. */
export const joinOtherTab = async () => {
  const { token, lastLoginInfo } = await readSaved();
  const isGuestThere = token !== '' && lastLoginInfo.loginMethod === AUTH_TYPES.GUEST;
  if (isGuestThere) tabs.startAnew();
  return isGuestThere;
};

/** Whether the last press left it unclear if a saved guest still has an account. */
const lastPress = perPlayer(() => ({ wasUnclear: false }));

/**
 * Resumes the guest who played last on this device: guests have no other way to log in. There is nobody, and room for a
 * new guest, if the server knows none of the saved ones, or if that stays unclear twice in a row: then they stay saved.
 */
export const resumeGuest = async (): Promise<Exclude<Resumption, 'unclear'>> => {
  if (await joinOtherTab()) return 'resumed';
  const press = lastPress();
  const { wasUnclear } = press;
  // Without the secure store it is unclear, too: there may be a guest in it.
  const outcome = await findGuests().then(resumeFirst, () => 'unclear' as const);
  press.wasUnclear = outcome === 'unclear';
  if (outcome !== 'unclear') return outcome;
  return wasUnclear ? 'nobody' : 'unreachable';
};

/** Creates a guest account and signs in with it. Returns the error, if any. */
export const signInAsGuest = async () => {
  const { error } = await store.dispatch(postGuestLogin.initiate(await getAttribution(), { track: false }));
  return error;
};
