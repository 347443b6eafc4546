import { IS_IOS } from '../platform/device/platformChecks';

/** The credentials for resuming an account. The iOS keychain's record has `null` for what has been cleared. */
type SavedAccount = {
  loginMethod?: string | null;
  userToken?: string | null;
  userRestartToken?: string | null;
  playerId?: string | null;
  casinoId?: string | null;
};

/** Marks a record after a sign-out. Earlier versions expect a string in the iOS keychain. */
export const SIGNED_OUT = IS_IOS ? 'true' : true;

/** Whether the record can resume a guest, who has no other way to log in. */
export const isGuestRecord = ({ loginMethod, userToken }: SavedAccount) =>
  loginMethod === 'guest' && Boolean(userToken);

/** By the token too: the player's id may come later than the session. */
export const isSameAccount = (one: SavedAccount, other: SavedAccount) =>
  Boolean((one.playerId && one.playerId === other.playerId) || (one.userToken && one.userToken === other.userToken));

/**
 * The device saves the last player's account, and apart from it the guest's who played before: else anybody's log-in
 * would cost that guest the account. Returns the former guest's record after `next` has replaced `last`; `{}` is none.
 */
export const formerGuestAfter = <Saved extends SavedAccount>(last: SavedAccount, next: SavedAccount, former: Saved) => {
  const isCleared = !next.playerId && !next.userToken;
  if (isGuestRecord(last) && !isCleared && !isSameAccount(last, next)) {
    const { loginMethod, userToken, userRestartToken, playerId, casinoId } = last;
    return { loginMethod, userToken, userRestartToken, playerId, casinoId, logout: SIGNED_OUT } as object as Saved;
  }
  const isMember = Boolean(next.loginMethod) && next.loginMethod !== 'guest';
  // Linked, deleted, or unknown to the server.
  const isOver = isCleared ? isSameAccount(former, last) : isMember && isSameAccount(former, next);
  return isOver ? ({} as Saved) : former;
};
