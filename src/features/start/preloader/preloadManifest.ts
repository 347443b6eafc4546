import pictures from '@edition/preloadList';
import { BuildConfig } from '#/shared/buildConfig';
import { ASSET_PRELOADER_ERROR, BOOLEANS } from '#/shared/constants';

const isOn = BuildConfig.PRELOAD_ASSETS === BOOLEANS.TRUE;
if (isOn && pictures.length === 0) throw new Error(ASSET_PRELOADER_ERROR);

/** The bundled pictures that are preloaded before the lobby opens. */
export const PreloadManifest = isOn ? pictures : [];
