import { randomInt } from 'node:crypto';
import { newPlayer, type Player } from './player';
import { firstMessages } from './playerInbox';
import { changed, completed } from './records';
import { Refusal } from './refusal';
import type { SafeStorage } from './allOrNothing';

const nameOf = (id: string) => `players/${id}`;

/** The player store. Records are immutable: a change creates a new one and saves it at once. */
export const openPlayers = (storage: SafeStorage, now: () => number) => {
  const read = (name: string) => completed(newPlayer('', 0), storage.read(name));
  const stored = storage.list('players').map(read);
  let players = new Map(
    stored
      .filter(({ id }) => id)
      .toSorted((a, b) => a.createdAt - b.createdAt)
      .map((player) => [player.id, player]),
  );

  const keep = (player: Player) => {
    const before = players.get(player.id);
    players.set(player.id, player);
    storage.write(nameOf(player.id), player, () => {
      if (before) players.set(player.id, before);
      else players.delete(player.id);
    });
    return player;
  };
  const remove = (names: string[], others: typeof players) => {
    const before = players;
    players = others;
    for (const name of names) storage.remove(name, () => (players = before));
  };
  const get = (id: string) => {
    const player = players.get(id);
    if (!player) throw new Refusal('There is no such player.', 404);
    return player;
  };

  return {
    get,
    has: (id: string) => players.has(id),
    newestFirst: () => [...players.values()].toReversed(),
    add(known: Partial<Player> = {}) {
      let id: string;
      do id = String(randomInt(10_000_000, 100_000_000));
      while (players.has(id));
      return keep({ ...newPlayer(id, now()), inbox: firstMessages(), ...known });
    },
    /**
     * Runs `step` on a copy and saves it. If `step` throws, the player is unchanged. If it has changed the player,
     * `complete` can add to the copy before that is saved.
     */
    change<Result>(id: string, step: (player: Player) => Result, complete?: (player: Player, result: Result) => void) {
      const before = JSON.stringify(get(id));
      const player = JSON.parse(before) as Player;
      const result = step(player);
      // The step may have removed the player.
      if (players.has(id) && JSON.stringify(player) !== before) {
        complete?.(player, result);
        keep(player);
      }
      return result;
    },
    /** An edit from the console: any known field can be changed, unknown ones are refused. */
    edit(id: string, changes: unknown) {
      const player = get(id);
      return keep({ ...changed(newPlayer(id, player.createdAt), player, changes), id });
    },
    remove: (id: string) => remove([nameOf(id)], new Map([...players].filter(([other]) => other !== id))),
    clear: () => remove(storage.list('players'), new Map()),
  };
};
