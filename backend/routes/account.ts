import { Endpoints } from '../../src/shared/endpoints';
import type { Doors } from '../doors';
import { profileOf } from '../profile';

/** The player's own record. */
export const accountRoutes = ({ signedIn }: Doors) => {
  signedIn.get(Endpoints.GET_PLAYER_PROFILE, ({ player }) => profileOf(player));
};
