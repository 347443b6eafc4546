import { useEffect } from 'react';
import { NavigationService } from '../../../services/navigation/navigationService';
import { queryParamProxy } from '../../../services/navigation/queryParamProxy';
import { Routes } from '../../../shared/routes';
import { useTryAgainNotice } from '../useTryAgainNotice';
import { exchangeSignOnCode } from './exchangeSignOnCode';
import { leaveForSignOn } from './leaveForSignOn';
import { readSignOnCode } from './readSignOnCode';

/** The browser's way back from the sign-on page. Without a code, as after a reload, the app starts as usual. */
export const useSsoLanding = () => {
  const tell = useTryAgainNotice();

  useEffect(() => {
    const land = async () => {
      // The first screen is drawn before the navigators can lead away from it.
      await Promise.resolve();
      const found = readSignOnCode(queryParamProxy.getAllParams() ?? {});
      // Used once: it must not stay where a reload or a shared link would find it.
      queryParamProxy.setQueryParams({ code: undefined, sso_token: undefined });
      const { message, activationPage } = found ? await exchangeSignOnCode(found) : {};
      if (activationPage) leaveForSignOn(activationPage);
      if (message || !found) queryParamProxy.navigate(NavigationService, Routes.Start);
      if (message) tell(message);
    };
    void land();
  }, [tell]);
};
