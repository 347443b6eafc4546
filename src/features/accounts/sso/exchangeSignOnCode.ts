import { AUTH_TYPES } from '#/features/accounts/authTypes';
import { activationPageOf, isAnsweredNo } from '#/features/accounts/goToStartWithRefusal';
import { postSSOLogin } from '#/features/accounts/loginApi';
import { isSigningIn, NOT_RUN, signInOnce, whenNotSigningIn } from '#/features/accounts/signInOnce';
import type { QueryFailure } from '#/services/http/httpBaseQuery';
import { readRefusal } from '#/services/http/readRefusal';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { getText } from '#/services/texts/getText';
import { Routes } from '#/shared/routes';
import { sessionToken } from '#/state/currentSession';
import { oneAtATime } from '#/state/oneAtATime';
import { store } from '#/state/store';
import type { SignOnCode } from './readSignOnCode';

/**
 * `message`: an error that has not been shown yet, because the server did not answer. `activationPage`: the URL at
 * which the account must be confirmed first.
 */
type Outcome = { message?: string; activationPage?: string };

const exchange = async ({ code, tokenType }: SignOnCode): Promise<Outcome> => {
  if (store.getState().callbackIntent.auth === AUTH_TYPES.LINK) {
    queryParamProxy.navigate(NavigationService, Routes.LinkLoyaltyCard, { code });
    return {};
  }
  // A restart of the stored session may be running; the code is only needed if that fails.
  while (isSigningIn()) await whenNotSigningIn();
  if (sessionToken()) return {};
  const result = await signInOnce(() =>
    store.dispatch(postSSOLogin.initiate({ tokenValue: code, tokenType }, { track: false })),
  );
  if (result === NOT_RUN) return { message: getText('DEFAULT_ERROR_MESSAGE') };
  if (!result.error) return {};
  const failure = result.error as QueryFailure;
  const activationPage = activationPageOf(failure);
  if (activationPage) return { activationPage };
  return isAnsweredNo(failure) ? {} : { message: readRefusal(failure).message };
};

/** Exchanges the sign-on page's code, either to link a loyalty card or to sign in, depending on the stored intent. */
export const exchangeSignOnCode = oneAtATime(exchange, { isForDevice: true });
