import type { Protocol } from './protocol';
import { spingames } from './spingames';

/** Like `spingames`, but without the message that starts a round. */
export const konami: Protocol = {
  ...spingames,
  say: { ...spingames.say, stake: (event) => spingames.say.stake(event).slice(1) },
};
