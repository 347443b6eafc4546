/*
 * Opens sessions for people who have no login at hand: a guest login creates a new player and lets
 * them in, and a restart trades a restart token for the session's details.
 */
import { RestartResponseKeys } from '#/shared/sessionReplyKeys';
import { Endpoints } from '#/shared/endpoints';
import type { Router } from '../router';
import { countInvitedFriend } from '../inviteLinks';
import { letIn, refuseBlockedCountry } from '../letIn';
import { casinoIdOf } from '../player';
import { Refusal } from '../refusal';

/** Guest login, and the restart of an earlier session. */
export const guestRoutes = ({ anyone, backend }: Router) => {
  const { players, sessions } = backend;

  anyone.post(Endpoints.GUEST_LOGIN, ({ fields }) => {
    // Has to come first, so that a refused visitor leaves no player behind.
    refuseBlockedCountry(backend);
    // A new guest starts out as having accepted the terms in their current version.
    const { id } = players.add({ acceptedTerms: backend.settings.terms.version });
    countInvitedFriend(backend, fields);
    return letIn(backend, id, true);
  });

  anyone.post(Endpoints.RESTART_SESSION, ({ fields }) => {
    const session = sessions.restart(fields.restarttoken ?? '');
    if (!session) throw new Refusal('This session cannot be continued. Please sign in again.', 401);
    const player = players.get(session.playerId);
    // Both tokens are read from the session that restart returned, not echoed from the request.
    return {
      [RestartResponseKeys.AUTH_TOKEN]: session.token,
      [RestartResponseKeys.RETURN_TOKEN]: session.restartToken,
      [RestartResponseKeys.PLAYER_ID]: session.playerId,
      [RestartResponseKeys.PROPERTY_ID]: player.card.propertyId,
      [RestartResponseKeys.CASINO_ID]: casinoIdOf(player),
      [RestartResponseKeys.EMAIL]: player.email,
    };
  });
};
