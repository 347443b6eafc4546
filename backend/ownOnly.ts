import type { PlayerCall } from './doors';
import { Refusal } from './refusal';

/** For paths that name a player: nobody sees another's records. */
export const ownOnly = ({ params, player }: PlayerCall) => {
  if (params.id !== player.id) throw new Refusal('There is no such player.', 404);
};
