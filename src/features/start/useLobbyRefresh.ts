import { useEffect, useEffectEvent, useState } from 'react';
import { APP_STATE } from '#/platform/appState';
import { Routes } from '#/shared/routes';
import { store, useAppSelector } from '#/state/store';
import { startDataLoadedAt } from './initApp';
import { isOtherDay } from './isOtherDay';
import { useAppState } from './useAppState';
import { useInitApp } from './useInitApp';

/** Start data younger than this, such as those that opened the lobby, are not refetched. */
const FRESH_MS = 3600;

const areDataFresh = () => Date.now() - startDataLoadedAt() <= FRESH_MS;

const isNewDay = () => isOtherDay(Date.now(), store.getState().load.lastInitApp);

/**
 * Reloads the start data when the lobby mounts with stale ones, and when the player returns to the app or to Home on
 * another day. Returns whether the first load is running: until it ends, the store may hold another player's data.
 */
export const useLobbyRefresh = (routeName: string) => {
  const load = useInitApp();
  const refresh = useInitApp(true);
  const { prev, current } = useAppState();
  const hasSession = useAppSelector(({ token }) => token.token !== '');
  const [isLoading, setIsLoading] = useState(() => !areDataFresh());

  useEffect(() => {
    if (isLoading && hasSession) void load().finally(() => setIsLoading(false));
  }, [isLoading, hasSession, load]);

  useEffect(() => {
    const isBack = prev === APP_STATE.BACKGROUND && current === APP_STATE.ACTIVE;
    if (isBack && isNewDay()) void refresh();
  }, [prev, current, refresh]);

  const isOnHome = routeName === Routes.Home;
  const enterHome = useEffectEvent(() => {
    if (!isLoading && isNewDay()) void refresh();
  });
  useEffect(() => {
    if (isOnHome) enterHome();
  }, [isOnHome]);

  return isLoading;
};
