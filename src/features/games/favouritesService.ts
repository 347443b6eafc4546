import { EVENT_TYPES } from '../../services/analytics/eventTypes';
import { MetricsFacade } from '../../services/analytics/metricsFacade';
import { callServer, UNREPORTED } from '../../services/http/callServer';
import { isRefusal, RequestFailure } from '../../services/http/requestFailure';
import { apiGet, apiPost } from '../../services/http/requestHelper';
import { Endpoints } from '../../shared/endpoints';

type Answer = { success?: boolean; error?: string };

const FAVOURITE_FAIL = 30;

/** Asks the server to change the favourites. What it refuses is reported and fails with its words. */
const change = async (what: 'add' | 'remove', endpoint: string, gameId: string) => {
  const request = () => apiPost<Answer>({ endpoint, body: { game_id: gameId } }, true);
  const result = await callServer(UNREPORTED, request, { name: 'Favourites', keepsRefusal: true });
  if (!isRefusal(result)) return result;
  const description = `Failed to ${what} favorite for ${gameId}, ${result.error}`;
  MetricsFacade.sendEvent(EVENT_TYPES.ERROR_CREATED, { description, code: FAVOURITE_FAIL });
  throw new RequestFailure('refused', String(result.error), 200, result);
};

/** The player's favourites on the server; the list in the store is the caller's. */
export const FavouritesService = {
  addFavouriteGame: (gameId: string) => change('add', Endpoints.ADD_FAVOURITE, gameId),
  removeFavouriteGame: (gameId: string) => change('remove', Endpoints.REMOVE_FAVOURITE, gameId),
  getLobbyItems: () => apiGet<unknown>({ endpoint: Endpoints.GET_LOBBY_ITEMS }, true),
};
