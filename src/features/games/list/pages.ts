import type { GameItem, GameRoom } from '#/state/games';

/** Games on one page of a room. */
export const PAGE_SIZE = 8;

/** The games of a list's first room, without the hidden ones. */
export const visibleGames = ([room]: GameRoom[]) => (room?.games ?? []).filter(({ IS_HIDDEN }) => !IS_HIDDEN);

export const toPages = (games: GameItem[]) =>
  Array.from({ length: Math.ceil(games.length / PAGE_SIZE) }, (_page, at) =>
    games.slice(at * PAGE_SIZE, (at + 1) * PAGE_SIZE),
  );
