import { EVENT_TYPES } from '../../../services/analytics/eventTypes';
import { MetricsFacade } from '../../../services/analytics/metricsFacade';
import { NavigationService } from '../../../services/navigation/navigationService';
import { queryParamProxy } from '../../../services/navigation/queryParamProxy';
import { QueryParams } from '../../../shared/queryParams';
import { Routes } from '../../../shared/routes';
import { setAuthorized } from '../../../state/session';
import { store } from '../../../state/store';
import { forgetPlayer } from '../forgetPlayer';

const SESSION_EXPIRED = 5;

/** Leads a player whose session has ended back to the start. What it takes to resume a guest's account stays. */
export const expireSessionHandler = () => {
  MetricsFacade.sendEvent(EVENT_TYPES.ERROR_CREATED, {
    description: "You've been logged out. Please log in again.",
    code: SESSION_EXPIRED,
  });
  queryParamProxy.setQueryParams({ [QueryParams.PARAM_MODAL]: undefined });
  store.dispatch(setAuthorized(false));
  forgetPlayer();
  queryParamProxy.navigate(NavigationService, Routes.Start);
};
