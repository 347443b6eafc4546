import type { PlayerCall } from './router';
import { Refusal } from './refusal';

/** For paths with a player id: answers 404 for any id but the caller's. */
export const ownOnly = ({ params, player }: PlayerCall) => {
  if (params.id !== player.id) throw new Refusal('There is no such player.', 404);
};
