import { useEffect } from 'react';
import { APP_STATE, appState } from '#/platform/appState';
import { UNSUBSCRIBED } from '#/services/http/UNSUBSCRIBED';
import { isEmpty } from '#/shared/objects';
import { selectIsReachable } from '#/state/app';
import { store, useAppSelector } from '#/state/store';
import { urlsApi } from './urlsApi';

const ask = () =>
  void store.dispatch(urlsApi.endpoints.getUrls.initiate(undefined, { ...UNSUBSCRIBED, forceRefetch: true }));

/**
 * Loads the asset URLs at the start, and again after a lost connection or a session restart. If there are none, every
 * return to the foreground retries: without them a new guest cannot read the terms.
 */
export const useUrls = () => {
  const isReachable = useAppSelector(selectIsReachable);
  useEffect(() => {
    if (!isReachable) return undefined;
    ask();
    return appState.subscribe((state) => {
      if (state === APP_STATE.ACTIVE && isEmpty(store.getState().app.assetsUrls)) ask();
    });
  }, [isReachable]);
};
