import type { QueryFailure } from '#/services/http/httpBaseQuery';
import { readRefusal } from '#/services/http/readRefusal';
import { NavigationService } from '#/services/navigation/navigationService';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { ERROR_TYPES } from './authTypes';

/** The account activation URL, if the sign-in failed only because the account is not activated yet. */
export const activationPageOf = (failure: QueryFailure) => {
  const { ssoAccountActivationRedirectionURL: page } = (failure.data ?? {}) as Record<string, unknown>;
  return readRefusal(failure).code === ERROR_TYPES.NOT_ACTIVATED && typeof page === 'string' && page ? page : undefined;
};

/** A refusal in the reply's body, as opposed to an HTTP error status or a network failure. */
export const isAnsweredNo = ({ kind, status }: QueryFailure) => kind === 'refused' && status === undefined;

/**
 * Shows the server's refusal of a sign-on on the start screen. The message is passed as a route parameter, because
 * anybody can forge the page's query parameters.
 */
export const goToStartWithRefusal = (failure: QueryFailure) => {
  if (!isAnsweredNo(failure) || activationPageOf(failure)) return;
  NavigationService.navigate(Routes.Start, { [QueryParams.PARAM_STATUS_MESSAGE]: readRefusal(failure, '').message });
};
