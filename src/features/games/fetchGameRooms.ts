import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { reportFailure } from '#/services/analytics/reportFailure';
import { UNSUBSCRIBED } from '#/services/http/UNSUBSCRIBED';
import { perPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { gamesApi } from './gamesApi';

const POLLING_MS = 120_000;

/** A query cache key of its own, so that a fetch after a purchase never shares a request from before it. */
const ENTRY = 'fetchGameRooms';

const polling = perPlayer(
  (): { isOn?: boolean; next?: ReturnType<typeof setTimeout> } => ({}),
  ({ next }) => clearTimeout(next),
);

const load = async (forceRefetch: boolean) => {
  const { getGameRooms } = gamesApi.endpoints;
  const { error } = await store.dispatch(getGameRooms.initiate(ENTRY, { forceRefetch, ...UNSUBSCRIBED }));
  if (error) reportFailure(FrontendErrorCodes.LOBBY_OVERLAY_FETCH_GAME_ROOMS_FAIL, error);
};

/**
 * Fetches the rooms with their games; concurrent calls share one request. After the first call with `poll`, they are
 * refetched two minutes after each load. A failure is reported, not thrown.
 */
export const fetchGameRooms = async (forceRefetch = false, poll = false): Promise<void> => {
  polling().isOn ||= poll;
  // Without a session, the refusal would redirect the player away from the sign-in form.
  if (store.getState().token.token) await load(forceRefetch);
  if (!polling().isOn) return;
  clearTimeout(polling().next);
  polling().next = setTimeout(() => void fetchGameRooms(true), POLLING_MS);
};
