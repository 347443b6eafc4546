import { describeFailure } from '../../services/analytics/describeFailure';
import { EVENT_TYPES } from '../../services/analytics/eventTypes';
import { FrontendErrorCodes } from '../../services/analytics/frontendErrorCodes';
import { MetricsFacade } from '../../services/analytics/metricsFacade';
import { store } from '../../state/store';
import { gamesApi } from './gamesApi';

const POLLING_MS = 120_000;

/** A place of its own in the query cache: who asks after a purchase must not get a reply from before it. */
const ENTRY = 'fetchGameRooms';

let isPolled = false;
let next: ReturnType<typeof setTimeout> | undefined;

const load = async (forceRefetch: boolean) => {
  const { getGameRooms } = gamesApi.endpoints;
  const { error } = await store.dispatch(getGameRooms.initiate(ENTRY, { forceRefetch, subscribe: false }));
  if (error)
    MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, {
      error: describeFailure(error),
      code: FrontendErrorCodes.LOBBY_OVERLAY_FETCH_GAME_ROOMS_FAIL,
    });
};

/**
 * Loads the rooms with their games, once for all who ask at the same time. After the first call with `poll` they are
 * loaded again two minutes after each load. A failure is reported, not thrown.
 */
export const fetchGameRooms = async (forceRefetch = false, poll = false): Promise<void> => {
  isPolled ||= poll;
  // Without a session the refusal would take the player away from the sign-in form.
  if (store.getState().token.token) await load(forceRefetch);
  if (!isPolled) return;
  clearTimeout(next);
  next = setTimeout(() => void fetchGameRooms(true), POLLING_MS);
};
