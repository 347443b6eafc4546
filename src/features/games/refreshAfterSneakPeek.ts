import { transformObjectArrayResponse } from '#/services/http/transformResponse';
import { type FavouriteGame, setFavouriteGames } from '#/state/games';
import { oneAtATime } from '#/state/oneAtATime';
import { store } from '#/state/store';
import { fetchGameRooms } from './fetchGameRooms';
import { GameRoomService } from './gameRoomService';

/**
 * Refetches rooms and favourites when a sneak peek ends: the game may be locked again, and no longer a favourite. Every
 * tile of the game calls it in the same second.
 */
export const refreshAfterSneakPeek = oneAtATime(async () => {
  void fetchGameRooms(true);
  try {
    const { FAVOURITE_GAMES: favourites } = await GameRoomService.getFavGames();
    store.dispatch(setFavouriteGames(transformObjectArrayResponse<FavouriteGame>(favourites)));
  } catch {
    // Ignored: the stored favourites stay.
  }
});
