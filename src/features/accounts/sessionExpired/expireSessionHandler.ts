import { forgetPlayer } from '#/features/accounts/forgetPlayer';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { reportFailure } from '#/services/analytics/reportFailure';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { keepGuestAccount } from '#/services/session/keepGuestAccount';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { sessionToken } from '#/state/currentSession';
import { setAuthorized } from '#/state/session';
import { store } from '#/state/store';

const SESSION_EXPIRED = 5;

/** Returns to the start screen after the session has expired, keeping the credentials that resume a guest account. */
export const expireSessionHandler = async () => {
  // The popup can open over a live session, whose tokens are a guest's only credentials.
  if (sessionToken()) await keepGuestAccount().catch((error: unknown) => reportFailure(undefined, error));
  MetricsFacade.sendEvent(EVENT_TYPES.ERROR_CREATED, {
    description: "You've been logged out. Please log in again.",
    code: SESSION_EXPIRED,
  });
  queryParamProxy.setQueryParams({ [QueryParams.PARAM_MODAL]: undefined });
  store.dispatch(setAuthorized(false));
  forgetPlayer();
  queryParamProxy.navigate(NavigationService, Routes.Start);
};
