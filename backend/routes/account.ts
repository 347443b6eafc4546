import { Endpoints } from '../../src/shared/endpoints';
import type { Doors } from '../doors';

/** The player's own record. */
export const accountRoutes = ({ signedIn }: Doors) => {
  signedIn.get(Endpoints.GET_PLAYER_PROFILE, ({ player }) => ({
    playerId: player.id,
    name: player.name,
    email: player.email,
    emailOptIn: player.emailOptIn ? 'yes' : 'no',
    casinoId: player.card.number,
    casinoIdStatus: player.status,
  }));
};
