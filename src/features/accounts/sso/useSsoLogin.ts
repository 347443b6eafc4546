import { useEffect, useRef, useState } from 'react';
import { readRefusal } from '../../../services/http/readRefusal';
import { RequestFailure } from '../../../services/http/requestFailure';
import { NavigationService } from '../../../services/navigation/navigationService';
import { queryParamProxy } from '../../../services/navigation/queryParamProxy';
import { Routes } from '../../../shared/routes';
import { setAuthCallbackIntent } from '../../../state/purchases';
import { store } from '../../../state/store';
import { useTryAgainNotice } from '../useTryAgainNotice';
import { exchangeSignOnCode } from './exchangeSignOnCode';
import { getSSOLinks } from './getSSOLinks';
import { leaveForSignOn } from './leaveForSignOn';
import { findSignOnCode, type SignOnCode } from './readSignOnCode';

const goToStart = () => queryParamProxy.navigate(NavigationService, Routes.Start);

/** Signing in on the casino's own page, which a web view shows and the browser opens in the app's place. */
export const useSsoLogin = () => {
  const [destinationUrl, setDestinationUrl] = useState('');
  const tell = useTryAgainNotice();
  /** A web view reports one address several times, quicker than a screen is drawn anew. */
  const triedCodes = useRef(new Set<string>());

  useEffect(() => {
    let isLeft = false;
    const openLogin = async () => {
      try {
        const { ssoLoginURL } = await getSSOLinks();
        if (!ssoLoginURL) throw new RequestFailure('badReply', 'There is no sign-on page.');
        if (!isLeft && !leaveForSignOn(ssoLoginURL)) setDestinationUrl(ssoLoginURL);
      } catch (failure) {
        if (isLeft) return;
        goToStart();
        tell(readRefusal(failure).message);
      }
    };
    void openLogin();
    return () => {
      isLeft = true;
    };
  }, [tell]);

  const exchange = async (found: SignOnCode) => {
    triedCodes.current.add(found.code);
    const { message, activationPage } = await exchangeSignOnCode(found);
    if (activationPage) setDestinationUrl(activationPage);
    if (message) tell(message);
  };

  return {
    /** What the web view shows; empty until it is known, and always in the browser. */
    destinationUrl,
    /** For each address that the web view is about to load or has loaded: false when it must not. */
    mayLoad(address: string) {
      const found = findSignOnCode(address);
      if (!found || exchangeSignOnCode.isRunning()) return true;
      if (!triedCodes.current.has(found.code)) void exchange(found);
      return false;
    },
    goBack() {
      store.dispatch(setAuthCallbackIntent(''));
      goToStart();
    },
  };
};
