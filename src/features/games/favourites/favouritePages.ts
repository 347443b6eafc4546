import { toPages, visibleGames } from '#/features/games/list/pages';
import type { FavouriteGame, GameRoom } from '#/state/games';

/** The favourites among the games of these lists' first rooms, in the order of the lists. */
export const favouritePages = (favourites: FavouriteGame[], ...lists: GameRoom[][]) => {
  const ids = new Set(favourites.map(({ game_id }) => String(game_id)));
  return toPages(lists.flatMap(visibleGames).filter(({ GAME_ID }) => ids.has(GAME_ID)));
};
