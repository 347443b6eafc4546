import type { Protocol } from './protocol';
import { spingames } from './spingames';

/** As its neighbour, but it does not tell that a round begins. */
export const konami: Protocol = {
  ...spingames,
  say: { ...spingames.say, stake: (event) => spingames.say.stake(event).slice(1) },
};
