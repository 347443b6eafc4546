import { transformObjectArrayResponse } from '#/services/http/transformResponse';
import { type FavouriteGame, setFavouriteGames } from '#/state/games';
import { oneAtATime } from '#/state/oneAtATime';
import { perPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { fetchGameRooms } from './fetchGameRooms';
import { GameRoomService } from './gameRoomService';

/** The latest end that a tile has told of, and the time up to which a refetch has followed the ends. */
const ends = perPlayer(() => ({ told: 0, followed: 0 }));

const refetch = oneAtATime(
  async () => {
    const known = ends();
    const { told } = known;
    if (told <= known.followed) return;
    const now = Date.now();
    const rooms = fetchGameRooms(true);
    try {
      const { FAVOURITE_GAMES: favourites } = await GameRoomService.getFavGames();
      store.dispatch(setFavouriteGames(transformObjectArrayResponse<FavouriteGame>(favourites)));
      if (await rooms) known.followed = Math.max(told, now);
    } catch {
      // Ignored: the stored favourites stay.
    }
  },
  // Another sneak peek may have ended meanwhile.
  { runsAgain: true },
);

/**
 * Refetches rooms and favourites when a sneak peek ends: the game may be locked again, and no longer a favourite. Every
 * tile of the game calls it in the same second, and each time it is mounted while the server still lists the end.
 */
export const refreshAfterSneakPeek = (end: number) => {
  const known = ends();
  known.told = Math.max(known.told, end);
  return refetch();
};
