import { GameRoomService } from '#/features/games/gameRoomService';
import { transformObjectArrayResponse } from '#/services/http/transformResponse';
import { openPopup } from '#/services/navigation/openPopup';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { type FavouriteGame, setFavouriteGames } from '#/state/games';
import { store } from '#/state/store';

let calls = 0;

/** Fetches the favourites into the store. A message in the reply opens as a popup. */
export const fetchFavourites = async () => {
  const call = (calls += 1);
  try {
    const { FAVOURITE_GAMES: favourites, MESSAGE: message } = await GameRoomService.getFavGames();
    // A stale reply would bring back a game that was removed since.
    if (call !== calls) return;
    store.dispatch(setFavouriteGames(transformObjectArrayResponse<FavouriteGame>(favourites)));
    if (message !== null) openPopup(Routes.FavouritesExpired, { [QueryParams.PARAM_MSG]: message });
  } catch {
    // Ignored: the room keeps showing the stored list.
  }
};
