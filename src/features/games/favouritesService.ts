import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { callServer, UNREPORTED } from '#/services/http/callServer';
import { isRefusal, RequestFailure } from '#/services/http/requestFailure';
import { apiGet, apiPost } from '#/services/http/requestHelper';
import { Endpoints } from '#/shared/endpoints';

type Answer = { success?: boolean; error?: string };

const FAVOURITE_FAIL = 30;

/** Adds or removes a favourite on the server. A refusal is reported, and thrown with the server's message. */
const change = async (what: 'add' | 'remove', endpoint: string, gameId: string) => {
  const request = () => apiPost<Answer>({ endpoint, body: { game_id: gameId } }, true);
  const result = await callServer(UNREPORTED, request, { name: 'Favourites', keepsRefusal: true });
  if (!isRefusal(result)) return result;
  const description = `Failed to ${what} favorite for ${gameId}, ${result.error}`;
  MetricsFacade.sendEvent(EVENT_TYPES.ERROR_CREATED, { description, code: FAVOURITE_FAIL });
  throw new RequestFailure('refused', String(result.error), 200, result);
};

/** The requests for the player's favourites. The caller updates the store. */
export const FavouritesService = {
  addFavouriteGame: (gameId: string) => change('add', Endpoints.ADD_FAVOURITE, gameId),
  removeFavouriteGame: (gameId: string) => change('remove', Endpoints.REMOVE_FAVOURITE, gameId),
  getLobbyItems: () => apiGet<unknown>({ endpoint: Endpoints.GET_LOBBY_ITEMS }, true),
};
