import { reportFailure } from '#/services/analytics/reportFailure';
import { keepGuestAccount } from '#/services/session/keepGuestAccount';
import { sessionToken } from '#/state/currentSession';
import { setLastLoginInfo } from '#/state/session';
import { store } from '#/state/store';
import { forgetPlayer } from './forgetPlayer';

/**
 * Call it before another player's session is stored. Signs out whoever is still signed in, as when a guest logs in from
 * the identity check, and begins a new saved record, so that a guest's is kept.
 */
export const leaveFormerPlayer = (nextPlayerId: string) => {
  const { playerInfo, token } = store.getState();
  if (sessionToken() && playerInfo.playerId !== nextPlayerId) {
    keepGuestAccount().catch((error: unknown) => reportFailure(undefined, error));
    forgetPlayer();
  }
  if (token.lastLoginInfo.playerId !== nextPlayerId) store.dispatch(setLastLoginInfo({ playerId: nextPlayerId }));
};
