import type { RootState } from '../../state/slices';
import { getActiveRouteName } from '../navigation/navState';
import { NavigationService } from '../navigation/navigationService';
import { failureOf } from './describeFailure';
import { EVENT_TYPES } from './eventTypes';
import { FrontendErrorCodes } from './frontendErrorCodes';
import { MetricsFacade } from './metricsFacade';
import { reportFailure } from './reportFailure';
import { safeJson } from './safeJson';

const NOT_FOUND = 404;

const LOGIN_CODES = new Map<unknown, number>([
  ['standard', FrontendErrorCodes.LOGIN_INTERFACE_LOGIN_CATCH],
  ['guest', FrontendErrorCodes.LOGIN_INTERFACE_GUEST_LOGIN_CATCH],
  ['apple', FrontendErrorCodes.LOGIN_INTERFACE_APPLE_LOGIN_CATCH],
  ['facebook', FrontendErrorCodes.LOGIN_INTERFACE_FB_LOGIN_CATCH],
  ['google', FrontendErrorCodes.LOGIN_INTERFACE_GOOGLE_LOGIN_CATCH],
  ['signup', FrontendErrorCodes.SIGNUP_ERROR],
]);

const report = (payload: Record<string, unknown>) => MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, payload);

/** A request of a query API has failed. What the server does not have is no fault of the app. */
export const handleQueryLoggerEvents = (failure: unknown, getState?: () => unknown, url?: string) => {
  const { status, data, message } = failureOf(failure);
  if (status === NOT_FOUND) return;
  const said = (data as { errorMessage?: unknown } | undefined)?.errorMessage;
  report({
    error: data ? safeJson(said ?? data) : message,
    code: FrontendErrorCodes.QUERY_RESPONSE_ERROR,
    currentScreen: getActiveRouteName(NavigationService.getCurrentRoute()),
    ...(getState && { openedModal: (getState() as RootState).modal.modal }),
    ...(url && { url }),
  });
};

/** A sign-in or a sign-up has failed; `authType` says which. */
export const handleAuthenticationErrorEvents = (failure: unknown, authType: string) =>
  reportFailure(LOGIN_CODES.get(authType), failure);

/** A background worker's request has failed, or its reply is not what it should be. */
export const handleLoggerErrorEvents = (error: Error) =>
  report(
    error.name.includes('VALIDATION_ERROR')
      ? { error: error.cause, code: FrontendErrorCodes.JSONSCHEMA_VALIDATION_FAIL }
      : { error: error.message, code: FrontendErrorCodes.SAGAS_RESPONSE_FAIL },
  );
