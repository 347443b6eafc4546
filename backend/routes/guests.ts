import { RestartResponseKeys } from '../../src/services/http/responseKeys';
import { Endpoints } from '../../src/shared/endpoints';
import type { Doors } from '../doors';
import { Refusal } from '../refusal';

/** Signing in as a guest, and going on with an old session. */
export const guestRoutes = ({ anyone, backend }: Doors) => {
  const { players, sessions } = backend;

  anyone.post(Endpoints.GUEST_LOGIN, () => {
    const { id, card } = players.add({ acceptedTerms: backend.settings.terms.version });
    const { token, restartToken } = sessions.start(id);
    return { playerId: id, casinoId: card.number, sessionId: token, restartToken, is_new_account: 'yes' };
  });

  anyone.post(Endpoints.RESTART_SESSION, ({ fields }) => {
    const session = sessions.restart(fields.restarttoken ?? '');
    if (!session) throw new Refusal('This session cannot be continued. Please sign in again.', 401);
    const { card, email } = players.get(session.playerId);
    return {
      [RestartResponseKeys.AUTH_TOKEN]: session.token,
      [RestartResponseKeys.RETURN_TOKEN]: session.restartToken,
      [RestartResponseKeys.PLAYER_ID]: session.playerId,
      [RestartResponseKeys.PROPERTY_ID]: card.propertyId,
      [RestartResponseKeys.CASINO_ID]: card.number,
      [RestartResponseKeys.EMAIL]: email,
    };
  });
};
