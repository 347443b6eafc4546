import { transformObjectArrayResponse } from '#/services/http/transformResponse';
import { type FavouriteGame, setFavouriteGames } from '#/state/games';
import { oneAtATime } from '#/state/oneAtATime';
import { perPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { fetchGameRooms } from './fetchGameRooms';
import { GameRoomService } from './gameRoomService';

/** When the latest refetch that succeeded was begun. */
const latest = perPlayer(() => ({ begunAt: 0 }));

/**
 * Refetches rooms and favourites when a sneak peek ends: the game may be locked again, and no longer a favourite. Every
 * tile of the game calls it in the same second, and whenever it is mounted while the server still lists the ended one.
 */
export const refreshAfterSneakPeek = oneAtATime(
  async (end: number) => {
    const refetch = latest();
    if (end <= refetch.begunAt) return;
    const begunAt = Date.now();
    const rooms = fetchGameRooms(true);
    try {
      const { FAVOURITE_GAMES: favourites } = await GameRoomService.getFavGames();
      store.dispatch(setFavouriteGames(transformObjectArrayResponse<FavouriteGame>(favourites)));
      if (await rooms) refetch.begunAt = begunAt;
    } catch {
      // Ignored: the stored favourites stay.
    }
  },
  // Another sneak peek may have ended after the request.
  { runsAgain: true },
);
