import { useEffect, useState } from 'react';
import { APP_STATE, appState } from '../../platform/appState';
import { store, useAppSelector } from '../../state/store';
import { textsApi, textsArgument } from './textsApi';

/** The late texts draw all screens anew, and that would end a game. */
const isGameOpen = () => {
  const { gameId, gameProvider } = store.getState().gameInfo;
  return Boolean(gameId && gameProvider);
};

/**
 * Loads the texts, for the root. Gives what the screens can be drawn with: nothing yet, the back-end's texts, or the
 * built-in ones when the back-end did not answer. Then it asks again with every new connection and return to the app.
 * Taken as the key of the screens it has them drawn anew when the texts come late.
 */
export const useTexts = (): 'remote' | 'builtIn' | undefined => {
  const isConnected = useAppSelector(({ device }) => device.isConnected);
  const areLoaded = useAppSelector(({ load }) => load.initTextsLoaded);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (areLoaded || !isConnected) return undefined;
    let isOver = false;
    const ask = async () => {
      const { isError } = await store.dispatch(textsApi.endpoints.getTexts.initiate(textsArgument));
      if (!isOver) setHasFailed(isError);
    };
    void ask();
    const endWatch = appState.subscribe((state) => {
      if (state === APP_STATE.ACTIVE && !isGameOpen()) void ask();
    });
    return () => {
      isOver = true;
      endWatch();
      setHasFailed(false);
    };
  }, [areLoaded, isConnected]);

  if (areLoaded) return 'remote';
  return hasFailed ? 'builtIn' : undefined;
};
