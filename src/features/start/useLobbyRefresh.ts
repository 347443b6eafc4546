import { useEffect } from 'react';
import { isSameDay } from 'date-fns/isSameDay';
import { APP_STATE } from '../../platform/appState';
import { store } from '../../state/store';
import { useAppState } from './useAppState';
import { useInitApp } from './useInitApp';

/** The data that let the lobby in are not asked for again. */
const FRESH_MS = 3600;

/** For the lobby: loads its data when it opens after a pause, and when the player comes back on another day. */
export const useLobbyRefresh = () => {
  const initApp = useInitApp(true);
  const { prev, current } = useAppState();

  useEffect(() => {
    const { load, token } = store.getState();
    if (token.token && Date.now() - load.lastInitApp > FRESH_MS) initApp();
  }, [initApp]);

  useEffect(() => {
    const isBack = prev === APP_STATE.BACKGROUND && current === APP_STATE.ACTIVE;
    if (isBack && !isSameDay(Date.now(), store.getState().load.lastInitApp)) initApp();
  }, [prev, current, initApp]);
};
