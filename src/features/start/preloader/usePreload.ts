import pictures from '@edition/preloadList';
import { useEffect } from 'react';
import { useInitApp } from '#/features/start/useInitApp';
import { BuildConfig } from '#/shared/buildConfig';
import { ASSET_PRELOADER_ERROR, BOOLEANS } from '#/shared/constants';
import { markAssetLoaded, setAssetReferenceCount, setInitAssetsLoaded } from '#/state/load';
import { store, useAppSelector } from '#/state/store';
import { preload } from './preload';

const isOn = BuildConfig.PRELOAD_ASSETS === BOOLEANS.TRUE;
if (isOn && pictures.length === 0) throw new Error(ASSET_PRELOADER_ERROR);

/** The bundled pictures that are preloaded before the lobby opens. */
const PreloadManifest = isOn ? pictures : [];

/** A single dispatch for all pictures: one each would re-render the screen two hundred times. */
const preloadPictures = async () => {
  store.dispatch(markAssetLoaded(await Promise.all(PreloadManifest.map(preload))));
};

/**
 * Loads the start data, and after `delay` milliseconds preloads the bundled pictures. Returns the pictures' progress in
 * percent; the last percent waits for the data.
 */
export const usePreload = (delay = 0) => {
  const processed = useAppSelector(({ load }) => load.assets.processed.length);
  const initApp = useInitApp();
  const count = PreloadManifest.length;
  const percentage = count === 0 ? 100 : Math.round((processed / count) * 100);

  useEffect(() => {
    // On a second mount in the same run, only the data are loaded.
    const hasPictures = store.getState().load.assets.processed.length > 0;
    if (!hasPictures) store.dispatch(setAssetReferenceCount(count));
    const timers = [setTimeout(() => void initApp(), 0)];
    if (!hasPictures) timers.push(setTimeout(() => void preloadPictures(), delay));
    return () => timers.forEach(clearTimeout);
  }, [count, delay, initApp]);

  useEffect(() => {
    if (percentage >= 100) store.dispatch(setInitAssetsLoaded(true));
  }, [percentage]);

  return Math.min(percentage, 99);
};
