import { useEffect, useState } from 'react';
import { APP_STATE, appState } from '../../platform/appState';
import { store, useAppSelector } from '../../state/store';
import { textsApi, textsArgument } from './textsApi';

/**
 * Loads the texts, for the root. Gives what the screens can be drawn with: nothing yet, the back-end's texts, or the
 * built-in ones when the back-end did not answer. Then it asks again with every new connection and return to the app.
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
      if (isError && !isOver) setHasFailed(true);
    };
    void ask();
    const endWatch = appState.subscribe((state) => {
      if (state === APP_STATE.ACTIVE) void ask();
    });
    return () => {
      isOver = true;
      endWatch();
    };
  }, [areLoaded, isConnected]);

  if (areLoaded) return 'remote';
  return hasFailed ? 'builtIn' : undefined;
};

/** Draws its component again when the texts come late. Nothing is mounted anew, so entries and games go on. */
export const useLateTexts = () => void useAppSelector(({ load }) => load.initTextsLoaded);
