import { describeFailure } from '../../services/analytics/describeFailure';
import { EVENT_TYPES } from '../../services/analytics/eventTypes';
import { FrontendErrorCodes } from '../../services/analytics/frontendErrorCodes';
import { MetricsFacade } from '../../services/analytics/metricsFacade';
import { store } from '../../state/store';
import { gamesApi } from './gamesApi';

const POLLING_MS = 120_000;

/** Loads the rooms with their games; with `poll` again and again from then on. A failure is reported, not thrown. */
export const fetchGameRooms = async (forceRefetch = false, poll = false) => {
  const { getGameRooms } = gamesApi.endpoints;
  const options = { forceRefetch, ...(poll && { subscriptionOptions: { pollingInterval: POLLING_MS } }) };
  const { error } = await store.dispatch(getGameRooms.initiate(undefined, options));
  if (!error) return;
  MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, {
    error: describeFailure(error),
    code: FrontendErrorCodes.LOBBY_OVERLAY_FETCH_GAME_ROOMS_FAIL,
  });
};
