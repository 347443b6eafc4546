import type { setupListeners } from '@reduxjs/toolkit/query';
import { APP_STATE, appState } from '#/platform/appState';
import { connectivity } from '#/platform/connectivity';

/** Tells the query APIs of focus and reconnection. The library's own handler listens to a browser's window only. */
export const followDevice: NonNullable<Parameters<typeof setupListeners>[1]> = (dispatch, actions) => {
  let wasConnected = true;
  const ends = [
    connectivity.subscribe(({ isConnected }) => {
      if (isConnected !== wasConnected) dispatch(isConnected ? actions.onOnline() : actions.onOffline());
      wasConnected = isConnected;
    }),
    appState.subscribe((state) => dispatch(state === APP_STATE.ACTIVE ? actions.onFocus() : actions.onFocusLost())),
  ];
  return () => ends.forEach((end) => end());
};
