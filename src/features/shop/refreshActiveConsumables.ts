/*
 * Fetches the running passes past the cache and puts them in the store. Since a failure ends as an
 * event, callers such as `prepareVipRoom` can start it without awaiting or catching it.
 */
import { describeFailure } from '../../services/analytics/describeFailure';
import { EVENT_TYPES } from '../../services/analytics/eventTypes';
import { FrontendErrorCodes } from '../../services/analytics/frontendErrorCodes';
import { MetricsFacade } from '../../services/analytics/metricsFacade';
import { expectSuccess } from '../../services/http/requestFailure';
import { apiGet } from '../../services/http/requestHelper';
import { Endpoints } from '../../shared/endpoints';
import { setActiveConsumables } from '../../state/consumables';
import { store } from '../../state/store';

/** Asks which passes run. A failure is reported, not thrown. */
export const refreshActiveConsumables = async () => {
  try {
    const request = { endpoint: Endpoints.GET_ACTIVE_CONSUMABLES, ignoreCache: true };
    const active = await apiGet<Record<string, Record<string, unknown>>>(request, true);
    // `expectSuccess` is evaluated before the dispatch, so if it throws, the passes already in the
    // store stay. An empty reply changes nothing either.
    if (active) store.dispatch(setActiveConsumables(expectSuccess('Active-Consumables', active)));
  } catch (error) {
    MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, {
      error: describeFailure(error),
      code: FrontendErrorCodes.REFRESH_ACTIVE_CONSUMABLES_ERROR,
    });
  }
};
