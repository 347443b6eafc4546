import { useEffect } from 'react';
import { pageAddress } from '../../../platform/pageAddress';
import { queryParamProxy } from '../../../services/navigation/queryParamProxy';
import { BuildConfig } from '../../../shared/buildConfig';
import { store } from '../../../state/store';
import { AUTH_TYPES } from '../authTypes';
import { useTryAgainNotice } from '../useTryAgainNotice';
import { exchangeSignOnCode } from './exchangeSignOnCode';
import { leaveForSignOn } from './leaveForSignOn';
import { readSignOnCode } from './readSignOnCode';

/**
 * The browser's way back from the sign-on page: the app opens at the callback's address, and the start screen uses the code
 * that it finds there.
 */
export const useSsoLanding = () => {
  const tell = useTryAgainNotice();

  useEffect(() => {
    const isLanding = pageAddress.landing !== '' && pageAddress.landing === BuildConfig.SSO_CALLBACK_PATH;
    const found = isLanding && readSignOnCode(queryParamProxy.getAllParams() ?? {});
    if (!found) return;
    // It must not stay where a reload or a shared link would find it.
    queryParamProxy.setQueryParams({ code: undefined, sso_token: undefined });
    const { token, callbackIntent } = store.getState();
    // Nobody's link may change who plays.
    if (token.token && callbackIntent.auth !== AUTH_TYPES.LINK) return;
    const land = async () => {
      const { message, activationPage } = await exchangeSignOnCode(found);
      if (activationPage) leaveForSignOn(activationPage);
      if (message) tell(message);
    };
    void land();
  }, [tell]);
};
