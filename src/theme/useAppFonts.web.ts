import { fonts } from '@edition/fonts';
import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';
import { customFontHelper } from './customFontHelper';

const LONGEST_WAIT = 2000;
const FIRST_WEIGHTS = ['400', '600', '700'];

/**
 * Declares all fonts with `@font-face`, so that the browser fetches each on first use, and preloads the common weights.
 */
const loadFonts = async () => {
  const rules = Object.entries(fonts).map(
    ([family, file]) =>
      `@font-face { font-family: "${family}"; src: url("${Asset.fromModule(file).uri}"); font-display: swap; }`,
  );
  document.head.append(Object.assign(document.createElement('style'), { textContent: rules.join('\n') }));
  await Promise.all(
    FIRST_WEIGHTS.map((weight) => document.fonts?.load(`16px "${customFontHelper(weight).fontFamily}"`)),
  );
};

let loading: Promise<unknown> | undefined;
const loadOnce = () =>
  (loading ??= Promise.race([
    loadFonts().catch(() => undefined),
    new Promise((resolve) => {
      setTimeout(resolve, LONGEST_WAIT);
    }),
  ]));

/** True once text can render: the edition's fonts have loaded, or have failed to. */
export const useAppFonts = () => {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    void loadOnce().then(() => setIsReady(true));
  }, []);
  return isReady;
};
