import type { GameItem, GameRoom } from '../../../state/games';
import { toPages, visibleGames } from '../list/pages';

export type Pages = { pagedGames: GameItem[][]; /** Where the list opens. */ pageNumber: number };

/** A full page reads column by column in the list. */
const inColumns = (page: GameItem[]) => [0, 1].flatMap((row) => page.filter((_game, at) => at % 2 === row));

/**
 * The games of the first slot room. They open at the page of the game that was played last, else where the player's games
 * end.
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
