import { useEffect, useRef, useState } from 'react';
import { useTryAgainNotice } from '#/features/accounts/useTryAgainNotice';
import { readRefusal } from '#/services/http/readRefusal';
import { RequestFailure } from '#/services/http/requestFailure';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { Routes } from '#/shared/routes';
import { setAuthCallbackIntent } from '#/state/purchases';
import { store } from '#/state/store';
import { exchangeSignOnCode } from './exchangeSignOnCode';
import { getSSOLinks } from './getSSOLinks';
import { leaveForSignOn } from './leaveForSignOn';
import { findSignOnCode, type SignOnCode } from './readSignOnCode';

const goToStart = () => queryParamProxy.navigate(NavigationService, Routes.Start);

/** Sign-in through the casino's sign-on page: in a web view on phones, by a redirect in the browser. */
export const useSsoLogin = () => {
  const [destinationUrl, setDestinationUrl] = useState('');
  const tell = useTryAgainNotice();
  /** A ref, because a web view reports the same URL several times before the next render. */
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
    /** The web view's URL. Empty until it is fetched, and always in the browser. */
    destinationUrl,
    /** Call it with each URL that the web view is about to load or has loaded. Returns false to block the load. */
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
