import { useEffect, useRef } from 'react';
import { markAssetLoaded, setAssetReferenceCount, setInitAssetsLoaded } from '../../../state/load';
import { store, useAppSelector } from '../../../state/store';
import { useInitApp } from '../useInitApp';
import { preload } from './preload';
import { PreloadManifest } from './preloadManifest';

/** They are counted in one go: one by one they would have the screen drawn two hundred times. */
const preloadPictures = async () => {
  store.dispatch(markAssetLoaded(await Promise.all(PreloadManifest.map(preload))));
};

/**
 * Fetches the built-in pictures, after a delay in milliseconds, and when all are counted the lobby's data. Gives how far the
 * pictures are, in percent; the last one is for the data.
 */
export const usePreload = (delay = 0) => {
  const processed = useAppSelector(({ load }) => load.assets.processed.length);
  const initApp = useInitApp();
  const hasCalledInitApp = useRef(false);
  const count = PreloadManifest.length;
  const percentage = count === 0 ? 100 : Math.round((processed / count) * 100);
  const isCounted = processed >= count;

  useEffect(() => {
    // A second time in one run the pictures are there already.
    if (store.getState().load.assets.processed.length > 0) return undefined;
    store.dispatch(setAssetReferenceCount(count));
    const timer = setTimeout(() => void preloadPictures(), delay);
    return () => clearTimeout(timer);
  }, [count, delay]);

  useEffect(() => {
    if (percentage >= 100) store.dispatch(setInitAssetsLoaded(true));
  }, [percentage]);

  useEffect(() => {
    if (!isCounted || hasCalledInitApp.current) return;
    hasCalledInitApp.current = true;
    void initApp();
  }, [isCounted, initApp]);

  return Math.min(percentage, 99);
};
