import { IS_IOS } from '#/platform/device/platformChecks';

/** The credentials for resuming an account. The iOS keychain's record has `null` for what has been cleared. */
type SavedAccount = {
  loginMethod?: string | null;
  userToken?: string | null;
  userRestartToken?: string | null;
  playerId?: string | null;
  casinoId?: string | null;
  linkingTo?: string;
};

/** Marks a record after a sign-out. Earlier versions expect a string in the iOS keychain. */
export const SIGNED_OUT = IS_IOS ? 'true' : true;

/** Whether the record can resume a guest, who has no other way to log in. */
export const isGuestRecord = ({ loginMethod, userToken }: SavedAccount) =>
  loginMethod === 'guest' && Boolean(userToken);

/** Servers differ in how they write that there is no address: as `false`, for example. */
const comparable = (address: unknown) => (typeof address === 'string' ? address.trim().toLowerCase() : '');

/**
 * Whether an account with this e-mail address has got the log-in to which a guest wanted to link it (`linkingTo`). Any
 * other address proves nothing: some servers give one to every guest, who would lose the account.
 */
export const isLinkedTo = (linkingTo: string | undefined, email: unknown) =>
  comparable(email) !== '' && comparable(email) === comparable(linkingTo);

/** By the token too: the player's id may come later than the session. */
export const isSameAccount = (one: SavedAccount, other: SavedAccount) =>
  Boolean((one.playerId && one.playerId === other.playerId) || (one.userToken && one.userToken === other.userToken));

/**
 * The device saves the last player's account, and apart from it those of the guests who played before: else anybody's
 * log-in would cost a guest the account. Returns the former guests, the latest first, after `next` has replaced `last`.
 */
export const formerGuestsAfter = <Saved extends SavedAccount>(
  last: SavedAccount,
  next: SavedAccount,
  former: Saved[],
): Saved[] => {
  const isCleared = !next.playerId && !next.userToken;
  const isMember = Boolean(next.loginMethod) && next.loginMethod !== 'guest';
  const isReplaced = !isSameAccount(last, next);
  // Copied anew, linked, deleted, or unknown to the server.
  const isOver = (guest: Saved) =>
    (isReplaced && isSameAccount(guest, last)) || (isMember && isSameAccount(guest, next));
  const others = former.filter((guest) => !isOver(guest));
  if (!isReplaced || isCleared || !isGuestRecord(last)) return others;
  const { loginMethod, userToken, userRestartToken, playerId, casinoId, linkingTo } = last;
  const copy = { loginMethod, userToken, userRestartToken, playerId, casinoId, linkingTo, logout: SIGNED_OUT };
  return [copy as object as Saved, ...others];
};
