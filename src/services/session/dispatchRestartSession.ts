import { Endpoints } from '../../shared/endpoints';
import { Routes } from '../../shared/routes';
import { setRestartSession } from '../../state/app';
import { clearToken } from '../../state/session';
import { store } from '../../state/store';
import { describeFailure } from '../analytics/describeFailure';
import { EVENT_TYPES } from '../analytics/eventTypes';
import { FrontendErrorCodes } from '../analytics/frontendErrorCodes';
import { MetricsFacade } from '../analytics/metricsFacade';
import { NavigationService } from '../navigation/navigationService';
import { keepGuestAccount } from './keepGuestAccount';
import { restartSessionApi } from './restartSessionApi';

/** Endpoints whose refusal means a failed sign-in, not an expired session. */
const RestartSessionBlacklistEndpoints = new Set<string>([
  Endpoints.RESTART_SESSION,
  Endpoints.GUEST_LOGIN,
  Endpoints.LOGIN,
  Endpoints.SSO_LOGIN,
  Endpoints.CREATE_USER,
  Endpoints.SSO_SIGNUP,
]);

const restart = async (Authentication: string, restarttoken: string) => {
  const { postRestartSession } = restartSessionApi.endpoints;
  const { error } = await store.dispatch(
    postRestartSession.initiate({ Authentication, restarttoken }, { track: false }),
  );
  if (!error) {
    NavigationService.navigate(Routes.Lobby);
    return;
  }
  // Ignored: without the secure store the saved record stays unchanged.
  await keepGuestAccount().catch(() => {});
  store.dispatch(clearToken());
  NavigationService.navigate(Routes.SessionExpired);
  MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, {
    body: describeFailure(error),
    code: FrontendErrorCodes.RESTART_SESSION_LOGIN_ERROR_HANDLER,
  });
};

/**
 * Handles a rejected session: requests a new one and returns to the lobby, or shows that the session has expired. Only
 * one restart runs at a time, and no other request is sent meanwhile.
 */
export const dispatchRestartSession = async (refusedPath: string) => {
  const state = store.getState();
  if (state.app.restartSession || RestartSessionBlacklistEndpoints.has(refusedPath)) return;
  store.dispatch(setRestartSession(true));
  try {
    if (state.token.token) {
      await restart(state.token.token, state.restart.token);
    } else {
      store.dispatch(clearToken());
      NavigationService.navigate(Routes.Start);
    }
  } finally {
    store.dispatch(setRestartSession(false));
  }
};
