import { transformObjectArrayResponse } from '../../services/http/transformResponse';
import { type FavouriteGame, setFavouriteGames } from '../../state/games';
import { store } from '../../state/store';
import { fetchGameRooms } from './fetchGameRooms';
import { GameRoomService } from './gameRoomService';

/** The early access to a game has ended: it may be locked again, and no favourite any more. */
export const refreshAfterSneakPeek = async () => {
  void fetchGameRooms(true);
  try {
    const { FAVOURITE_GAMES: favourites } = await GameRoomService.getFavGames();
    store.dispatch(setFavouriteGames(transformObjectArrayResponse<FavouriteGame>(favourites)));
  } catch {
    // The favourites stay as they are.
  }
};
