import { useEffect } from 'react';
import { AUTH_TYPES } from '#/features/accounts/authTypes';
import { useTryAgainNotice } from '#/features/accounts/useTryAgainNotice';
import { pageAddress } from '#/platform/pageAddress';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { BuildConfig } from '#/shared/buildConfig';
import { store } from '#/state/store';
import { exchangeSignOnCode } from './exchangeSignOnCode';
import { leaveForSignOn } from './leaveForSignOn';
import { readSignOnCode } from './readSignOnCode';

/**
 * Handles the sign-on callback in the browser: the app opens at the callback URL, and the start screen exchanges the
 * code in it.
 */
export const useSsoLanding = () => {
  const tell = useTryAgainNotice();

  useEffect(() => {
    const isLanding = pageAddress.landing !== '' && pageAddress.landing === BuildConfig.SSO_CALLBACK_PATH;
    const found = isLanding && readSignOnCode(queryParamProxy.getAllParams() ?? {});
    if (!found) return;
    // Removes the code from the URL, where a reload or a shared link would expose it.
    queryParamProxy.setQueryParams({ code: undefined, sso_token: undefined });
    const { token, callbackIntent } = store.getState();
    // A link must never switch a signed-in player to another account.
    if (token.token && callbackIntent.auth !== AUTH_TYPES.LINK) return;
    const land = async () => {
      const { message, activationPage } = await exchangeSignOnCode(found);
      if (activationPage) leaveForSignOn(activationPage);
      if (message) tell(message);
    };
    void land();
  }, [tell]);
};
