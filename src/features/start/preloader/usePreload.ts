import { useEffect } from 'react';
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
 * After a delay in milliseconds, preloads the built-in pictures and loads the lobby's data, side by side. Returns the
 * pictures' progress in percent; the last percent is for the data.
 */
export const usePreload = (delay = 0) => {
  const processed = useAppSelector(({ load }) => load.assets.processed.length);
  const initApp = useInitApp();
  const count = PreloadManifest.length;
  const percentage = count === 0 ? 100 : Math.round((processed / count) * 100);

  useEffect(() => {
    // Shown a second time in one run, it needs only the data.
    const hasPictures = store.getState().load.assets.processed.length > 0;
    if (!hasPictures) store.dispatch(setAssetReferenceCount(count));
    const start = () => {
      void initApp();
      if (!hasPictures) void preloadPictures();
    };
    const timer = setTimeout(start, hasPictures ? 0 : delay);
    return () => clearTimeout(timer);
  }, [count, delay, initApp]);

  useEffect(() => {
    if (percentage >= 100) store.dispatch(setInitAssetsLoaded(true));
  }, [percentage]);

  return Math.min(percentage, 99);
};
