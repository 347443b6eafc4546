import { Linking } from 'react-native';

/** URL schemes that would run code in the page instead of navigating. */
const IS_CODE = /^\s*(javascript|data|vbscript|blob):/i;

const knowsWay = async (url: string) => !IS_CODE.test(url) && (await Linking.canOpenURL(url));

/** Whether the device can open this address. A check that fails counts as no. */
export const canOpenExternalUrl = async (url: string) => url !== '' && (await knowsWay(url).catch(() => false));

/** Opens a URL outside the app. Resolves to false if the device cannot handle it; rejects if opening fails. */
export const tryOpenUrl = async (url: string) => {
  if (!(await knowsWay(url))) return false;
  await Linking.openURL(url);
  return true;
};

/** Opens a URL without `canOpenURL`, which on Android is false for `market://` unless the manifest lists it. */
export const openUrlUnasked = async (url: string) => {
  if (IS_CODE.test(url)) throw new Error('This address would run as code.');
  await Linking.openURL(url);
};

/** Opens a URL outside the app, if one is given and the device can handle it. Failures are not reported. */
export const openExternalUrl = (url?: string | null) => {
  // Ignored: the player stays where they are and can press again.
  if (url) tryOpenUrl(url).catch(() => {});
};
