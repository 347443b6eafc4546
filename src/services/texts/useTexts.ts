import { useEffect, useState } from 'react';
import { APP_STATE, appState } from '#/platform/appState';
import { selectIsReachable } from '#/state/app';
import { store, useAppSelector } from '#/state/store';
import { textsApi, textsArgument } from './textsApi';

/**
 * Loads the texts; used at the root. Returns undefined while loading, then 'remote', or 'builtIn' if the request
 * failed. After a failure it retries on every reconnection, session restart and return to the foreground.
 */
export const useTexts = (): 'remote' | 'builtIn' | undefined => {
  const isReachable = useAppSelector(selectIsReachable);
  const areLoaded = useAppSelector(({ load }) => load.initTextsLoaded);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (areLoaded || !isReachable) return undefined;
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
  }, [areLoaded, isReachable]);

  if (areLoaded) return 'remote';
  return hasFailed ? 'builtIn' : undefined;
};

/** Re-renders the component when the texts arrive late. Nothing remounts, so form input and games are kept. */
export const useLateTexts = () => void useAppSelector(({ load }) => load.initTextsLoaded);
