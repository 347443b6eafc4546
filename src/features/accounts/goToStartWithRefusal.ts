import type { QueryFailure } from '../../services/http/httpBaseQuery';
import { readRefusal } from '../../services/http/readRefusal';
import { NavigationService } from '../../services/navigation/navigationService';
import { QueryParams } from '../../shared/queryParams';
import { Routes } from '../../shared/routes';
import { ERROR_TYPES } from './authTypes';

/** The page on which a new member confirms the account, when that is all that the server asks for. */
export const activationPageOf = (failure: QueryFailure) => {
  const { ssoAccountActivationRedirectionURL: page } = (failure.data ?? {}) as Record<string, unknown>;
  return readRefusal(failure).code === ERROR_TYPES.NOT_ACTIVATED && typeof page === 'string' && page ? page : undefined;
};

/** The server has answered, and says no. */
export const isAnsweredNo = ({ kind, status }: QueryFailure) => kind === 'refused' && status === undefined;

/**
 * A refused sign-on ends on the start screen, which shows the server's words. They travel as the route's own parameter:
 * those of the page's address can be written by anybody.
 */
export const goToStartWithRefusal = (failure: QueryFailure) => {
  if (!isAnsweredNo(failure) || activationPageOf(failure)) return;
  NavigationService.navigate(Routes.Start, { [QueryParams.PARAM_STATUS_MESSAGE]: readRefusal(failure, '').message });
};
