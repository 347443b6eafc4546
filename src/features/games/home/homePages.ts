import { toPages, visibleGames } from '#/features/games/list/pages';
import type { GameItem, GameRoom } from '#/state/games';

export type Pages = { pagedGames: GameItem[][]; /** The page to open at. */ pageNumber: number };

/** Reorders a page so that the list shows it column by column. */
const inColumns = (page: GameItem[]) => [0, 1].flatMap((row) => page.filter((_game, at) => at % 2 === row));

/**
 * The pages of the first slot room, and the page to open at: that of the last played game, else the last one with an
 * unlocked game.
 */
export const homePages = (rooms: GameRoom[], level: number, lastGameVisited: string): Pages => {
  const pagedGames = toPages(visibleGames(rooms)).map(inColumns);
  const lastPage = (fits: (game: GameItem) => boolean) =>
    Math.max(
      0,
      pagedGames.findLastIndex((page) => page.some(fits)),
    );
  const visited = pagedGames.findIndex((page) => page.some(({ GAME_ID }) => GAME_ID === lastGameVisited));
  return {
    pagedGames,
    pageNumber: visited >= 0 ? visited : lastPage(({ UNLOCK_LEVEL }) => Number(UNLOCK_LEVEL) <= level),
  };
};
