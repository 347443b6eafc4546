import { describeFailure } from '../../services/analytics/describeFailure';
import { EVENT_TYPES } from '../../services/analytics/eventTypes';
import { FrontendErrorCodes } from '../../services/analytics/frontendErrorCodes';
import { MetricsFacade } from '../../services/analytics/metricsFacade';
import { store } from '../../state/store';
import { gamesApi } from './gamesApi';

const POLLING_MS = 120_000;

let next: ReturnType<typeof setTimeout> | undefined;

/** Without a session nobody is asked: the refusal would take the player away from the sign-in form. */
const fetchAgain = () => {
  if (store.getState().token.token) void fetchGameRooms(true, true);
};

/** Loads the rooms with their games; with `poll` every two minutes from then on. A failure is reported, not thrown. */
export const fetchGameRooms = async (forceRefetch = false, poll = false): Promise<void> => {
  const { getGameRooms } = gamesApi.endpoints;
  const { error } = await store.dispatch(getGameRooms.initiate(undefined, { forceRefetch }));
  if (error)
    MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, {
      error: describeFailure(error),
      code: FrontendErrorCodes.LOBBY_OVERLAY_FETCH_GAME_ROOMS_FAIL,
    });
  if (!poll) return;
  clearTimeout(next);
  next = setTimeout(fetchAgain, POLLING_MS);
};
