import { type GuestLinkRequest, postLinkGuestAccount } from '#/features/accounts/linkGuestAccountApi';
import type { QueryFailure } from '#/services/http/httpBaseQuery';
import { withinSeconds } from '#/shared/withinSeconds';
import { sessionToken } from '#/state/currentSession';
import { setLastLoginInfo } from '#/state/session';
import { store } from '#/state/store';
import { enterAsLinkedPlayer } from './enterAsLinkedPlayer';
import { isLinkedAlready } from './isLinkedAlready';

/** A log-in to link the account to, and whose it is: an e-mail address, or the user's id at Facebook or Apple. */
export type GuestLink = { request: GuestLinkRequest; identity: string };

const CHECK_LIMIT_S = 10;

const readPlayerId = () => store.getState().playerInfo.playerId;

const keepTarget = (linkingTo?: string) =>
  store.dispatch(setLastLoginInfo({ ...store.getState().token.lastLoginInfo, linkingTo }));

/**
 * Links the signed-in guest's account. Returns the failure, if any. The outcome counts for this player only, also after a
 * sign-out and a way back. `isAwaited` decides whether the lobby opens anew.
 */
export const linkAccount = async ({ request, identity }: GuestLink, isAwaited: () => boolean) => {
  const guest = readPlayerId();
  const isHere = () => sessionToken() !== '' && readPlayerId() === guest;
  const former = store.getState().token.lastLoginInfo.linkingTo;
  // Kept before anything is sent: the answer may never come, or find the player signed out.
  keepTarget(identity);
  const { error } = await store.dispatch(postLinkGuestAccount.initiate(request, { track: false }));
  if (!isHere()) return undefined;
  if (error) {
    if ((error as QueryFailure).kind !== 'refused') return error;
    keepTarget(former);
    if (former !== identity) return error;
    const isLinked = await withinSeconds(CHECK_LIMIT_S, isLinkedAlready(request)).catch(() => false);
    if (!isLinked || !isHere()) return error;
  }
  await enterAsLinkedPlayer(request.loginMethod, isAwaited);
  return undefined;
};
