import { useEffect, useState } from 'react';
import { isSameDay } from 'date-fns/isSameDay';
import { APP_STATE } from '../../platform/appState';
import { store, useAppSelector } from '../../state/store';
import { startDataLoadedAt } from './initApp';
import { useAppState } from './useAppState';
import { useInitApp } from './useInitApp';

/** The data that let the lobby in are not asked for again. */
const FRESH_MS = 3600;

const areDataFresh = () => Date.now() - Math.min(startDataLoadedAt(), store.getState().load.lastInitApp) <= FRESH_MS;

/**
 * For the lobby: loads its data when it opens after a pause, and when the player comes back on another day. Gives whether
 * the first of these loads is under way: until then the data may be another player's.
 */
export const useLobbyRefresh = () => {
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
    if (isBack && !isSameDay(Date.now(), store.getState().load.lastInitApp)) void refresh();
  }, [prev, current, refresh]);

  return isLoading;
};
