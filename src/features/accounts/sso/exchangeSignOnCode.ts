import type { QueryFailure } from '../../../services/http/httpBaseQuery';
import { readRefusal } from '../../../services/http/readRefusal';
import { NavigationService } from '../../../services/navigation/navigationService';
import { queryParamProxy } from '../../../services/navigation/queryParamProxy';
import { getText } from '../../../services/texts/getText';
import { TEXT_KEY } from '../../../services/texts/textKeys';
import { Routes } from '../../../shared/routes';
import { sessionToken } from '../../../state/currentSession';
import { oneAtATime } from '../../../state/oneAtATime';
import { store } from '../../../state/store';
import { AUTH_TYPES } from '../authTypes';
import { activationPageOf, isAnsweredNo } from '../goToStartWithRefusal';
import { postSSOLogin } from '../loginApi';
import { isSigningIn, NOT_RUN, signInOnce, whenNotSigningIn } from '../signInOnce';
import type { SignOnCode } from './readSignOnCode';

/** `message`: no answer, so nobody has told the player yet. `activationPage`: the account waits for being confirmed there. */
type Outcome = { message?: string; activationPage?: string };

const exchange = async ({ code, tokenType }: SignOnCode): Promise<Outcome> => {
  if (store.getState().callbackIntent.auth === AUTH_TYPES.LINK) {
    queryParamProxy.navigate(NavigationService, Routes.LinkLoyaltyCard, { code });
    return {};
  }
  // The stored session may be being tried just now; the code is only needed if that fails.
  while (isSigningIn()) await whenNotSigningIn();
  if (sessionToken()) return {};
  const result = await signInOnce(() =>
    store.dispatch(postSSOLogin.initiate({ tokenValue: code, tokenType }, { track: false })),
  );
  if (result === NOT_RUN) return { message: getText(TEXT_KEY.DEFAULT_ERROR_MESSAGE) };
  if (!result.error) return {};
  const failure = result.error as QueryFailure;
  const activationPage = activationPageOf(failure);
  if (activationPage) return { activationPage };
  return isAnsweredNo(failure) ? {} : { message: readRefusal(failure).message };
};

/** Uses a code of the sign-on page for what the page was opened for: to link a loyalty card, or to sign in. */
export const exchangeSignOnCode = oneAtATime(exchange, { isForDevice: true });
