import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { safeJson } from '#/services/analytics/safeJson';
import { NavigationService } from '#/services/navigation/navigationService';
import { getActiveRouteName } from '#/services/navigation/navState';
import { BuildConfig } from '#/shared/buildConfig';
import { BOOLEANS } from '#/shared/constants';
import { Endpoints } from '#/shared/endpoints';
import { store } from '#/state/store';
import { HEADER } from './httpConstants';
import { LoginResponseKeys, RestartResponseKeys } from './responseKeys';

type Sent = { base: string; path: string; headers: Record<string, string> };

/** The fields of a sign-in's or restart's reply that are not tracked: both tokens and the player's e-mail address. */
const secretsOf = ({ AUTH_TOKEN, RETURN_TOKEN, EMAIL }: typeof LoginResponseKeys | typeof RestartResponseKeys) => [
  AUTH_TOKEN,
  RETURN_TOKEN,
  EMAIL,
  'email',
];

/** The calls that are tracked, and what their replies must not tell. */
const ApiTrackingWhitelistEndpoints = new Map<string, readonly (number | string)[]>([
  [Endpoints.LOGIN, secretsOf(LoginResponseKeys)],
  [Endpoints.GUEST_LOGIN, secretsOf(LoginResponseKeys)],
  [Endpoints.RESTART_SESSION, secretsOf(RestartResponseKeys)],
  [Endpoints.FINISH_MOBILE_PURCHASE, ['email']],
]);

const isTracked = (path: string) =>
  BuildConfig.ENABLE_API_TRACKING === BOOLEANS.TRUE && ApiTrackingWhitelistEndpoints.has(path);

/** Analytics events about the tracked requests, without tokens and e-mail addresses. */
export const saveMetrics = {
  REQUEST_SENT({ base, path, headers }: Sent) {
    if (!isTracked(path)) return;
    MetricsFacade.sendEvent(EVENT_TYPES.REQUEST_SENT, {
      requestId: headers[HEADER.REQUEST_ID],
      headers: safeJson(headers, [HEADER.TOKEN, HEADER.SESSION_ID]),
      uri: base + path,
    });
  },

  RESPONSE_RECEIVED({ path, headers }: Sent, status: number, body: unknown) {
    if (!isTracked(path)) return;
    MetricsFacade.sendEvent(EVENT_TYPES.RESPONSE_RECEIVED, {
      requestId: headers[HEADER.REQUEST_ID],
      status,
      body: safeJson(body, ApiTrackingWhitelistEndpoints.get(path)),
    });
  },

  REQUEST_CATCH({ path, headers }: Sent, body: unknown) {
    if (BuildConfig.DIVE_ERROR_HANDLING !== BOOLEANS.YES) return;
    MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, {
      requestId: headers[HEADER.REQUEST_ID],
      url: path,
      currentScreen: getActiveRouteName(NavigationService.getCurrentRoute()),
      openedModal: store.getState().modal.modal,
      error: typeof body === 'string' ? body : (safeJson(body) ?? ''),
      code: FrontendErrorCodes.REQUEST_HELPER_API_REQUEST_CATCH,
    });
  },
};
