import type { GameItem } from '#/state/games';
import { PAGE_SIZE } from './pages';

/** Two games, one above the other. The last column may have only one. */
export type Column = { key: string; top: GameItem; bottom?: GameItem };

/** How many columns, of the start page and those before it, are visible when the list opens. */
const COLUMNS_BEFORE = 5;

/** Splits the pages into two rows: a full page by halves, a shorter page alternately. */
const toRows = (pagedGames: GameItem[][]) => {
  const inRow = (row: number) =>
    pagedGames.flatMap((page) =>
      page.filter((_game, at) => (page.length === PAGE_SIZE ? Math.floor(at / (PAGE_SIZE / 2)) : at % 2) === row),
    );
  return [inRow(0), inRow(1)] as const;
};

/** The columns of a game list, and the index at which it opens. During a tutorial it opens at the start. */
export const generateGameListData = (pagedGames: GameItem[][], pageNumber: number, ftueStep: number | null) => {
  const [top, bottom] = toRows(pagedGames);
  const seen = new Map<string, number>();
  const gameList = top.map((game, at): Column => {
    // A game may be listed twice.
    const occurrence = (seen.get(game.GAME_ID) ?? 0) + 1;
    seen.set(game.GAME_ID, occurrence);
    return { key: `${game.GAME_ID}-${occurrence}`, top: game, bottom: bottom[at] };
  });
  const isAtStart = ftueStep !== null || pageNumber >= pagedGames.length;
  const upToPage = toRows(pagedGames.slice(0, pageNumber + 1))[0].length;
  return { gameList, scrollItemIndex: isAtStart ? 0 : upToPage - COLUMNS_BEFORE };
};
