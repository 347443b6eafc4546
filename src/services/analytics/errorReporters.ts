/*
 * Turns failures of queries, sign-ins and background workers into `FRONTEND_ERROR` events. Query
 * and worker failures get a payload built here and sent by `report`, while sign-in failures go
 * through `reportFailure`, which serialises them. Until `Logger.initialize` has replaced
 * `MetricsFacade.sendEvent`, the events go nowhere.
 */
import { NavigationService } from '#/services/navigation/navigationService';
import { getActiveRouteName } from '#/services/navigation/navState';
import type { RootState } from '#/state/slices';
import { failureOf } from './describeFailure';
import { EVENT_TYPES } from './eventTypes';
import { FrontendErrorCodes } from './frontendErrorCodes';
import { MetricsFacade } from './metricsFacade';
import { reportFailure } from './reportFailure';
import { safeJson } from './safeJson';

const NOT_FOUND = 404;

/**
 * A type that is missing here yields undefined, and `reportFailure` then leaves the code out.
 */
const LOGIN_CODES = new Map<unknown, number>([
  ['standard', FrontendErrorCodes.LOGIN_INTERFACE_LOGIN_CATCH],
  ['guest', FrontendErrorCodes.LOGIN_INTERFACE_GUEST_LOGIN_CATCH],
  ['apple', FrontendErrorCodes.LOGIN_INTERFACE_APPLE_LOGIN_CATCH],
  ['facebook', FrontendErrorCodes.LOGIN_INTERFACE_FB_LOGIN_CATCH],
  ['google', FrontendErrorCodes.LOGIN_INTERFACE_GOOGLE_LOGIN_CATCH],
  ['signup', FrontendErrorCodes.SIGNUP_ERROR],
]);

/**
 * Looks `sendEvent` up at each call, because `Logger.initialize` swaps it; a reference kept from
 * import time would stay the empty default.
 */
const report = (payload: Record<string, unknown>) => MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, payload);

/** Reports a query API's failed request. A 404 is not an app fault and is skipped. */
export const handleQueryLoggerEvents = (failure: unknown, getState?: () => unknown, url?: string) => {
  const { status, data, message } = failureOf(failure);
  if (status === NOT_FOUND) return;
  const said = (data as { errorMessage?: unknown } | undefined)?.errorMessage;
  // With a reply, `{ errorMessage: 'No.' }` becomes '"No."' and `{ a: 1 }` becomes '{"a":1}', both
  // through `safeJson`, which drops token fields. Without one, the message goes out unserialised.
  report({
    error: data ? safeJson(said ?? data) : message,
    code: FrontendErrorCodes.QUERY_RESPONSE_ERROR,
    currentScreen: getActiveRouteName(NavigationService.getCurrentRoute()),
    ...(getState && { openedModal: (getState() as RootState).modal.modal }),
    ...(url && { url }),
  });
};

/** Reports a failed sign-in or sign-up; `authType` selects the error code. */
export const handleAuthenticationErrorEvents = (failure: unknown, authType: string) =>
  reportFailure(LOGIN_CODES.get(authType), failure);

/** Reports a background worker's failed request or invalid reply. */
export const handleLoggerErrorEvents = (error: Error) =>
  report(
    error.name.includes('VALIDATION_ERROR')
      ? { error: error.cause, code: FrontendErrorCodes.JSONSCHEMA_VALIDATION_FAIL }
      : { error: error.message, code: FrontendErrorCodes.SAGAS_RESPONSE_FAIL },
  );
