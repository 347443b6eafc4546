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

/** Their refusal says that the player could not sign in, not that a session has ended. */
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
  // Without a secure store the record stays as it is.
  await keepGuestAccount().catch(() => {});
  store.dispatch(clearToken());
  NavigationService.navigate(Routes.SessionExpired);
  MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, {
    body: describeFailure(error),
    code: FrontendErrorCodes.RESTART_SESSION_LOGIN_ERROR_HANDLER,
  });
};

/**
 * The server has refused the session: asks for a new one and goes on in the lobby, or shows that the session has expired.
 * One at a time. While it runs no other request leaves.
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
