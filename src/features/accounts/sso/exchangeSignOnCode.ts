import type { QueryFailure } from '../../../services/http/httpBaseQuery';
import { NavigationService } from '../../../services/navigation/navigationService';
import { queryParamProxy } from '../../../services/navigation/queryParamProxy';
import { Routes } from '../../../shared/routes';
import { store } from '../../../state/store';
import { AUTH_TYPES } from '../authTypes';
import { activationPageOf, isAnsweredNo } from '../goToStartWithRefusal';
import { postSSOLogin } from '../loginApi';
import { readRefusal } from '../readRefusal';
import { signInOnce } from '../signInOnce';
import type { SignOnCode } from './readSignOnCode';

/** `message`: no answer, so nobody has told the player yet. `activationPage`: the account waits for being confirmed there. */
type Outcome = { message?: string; activationPage?: string };

/** Uses a code of the sign-on page for what the page was opened for: to link a loyalty card, or to sign in. */
export const exchangeSignOnCode = async ({ code, tokenType }: SignOnCode): Promise<Outcome> => {
  if (store.getState().callbackIntent.auth === AUTH_TYPES.LINK) {
    queryParamProxy.navigate(NavigationService, Routes.LinkLoyaltyCard, { code });
    return {};
  }
  const result = await signInOnce(() =>
    store.dispatch(postSSOLogin.initiate({ tokenValue: code, tokenType }, { track: false })),
  );
  if (!result?.error) return {};
  const failure = result.error as QueryFailure;
  const activationPage = activationPageOf(failure);
  if (activationPage) return { activationPage };
  return isAnsweredNo(failure) ? {} : { message: readRefusal(failure).message };
};
