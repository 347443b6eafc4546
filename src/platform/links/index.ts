import { Linking } from 'react-native';

/** Addresses that would run as code in a page instead of leading somewhere. */
const IS_CODE = /^\s*(javascript|data|vbscript|blob):/i;

const knowsWay = async (url: string) => !IS_CODE.test(url) && (await Linking.canOpenURL(url));

/** Whether the device can open this address. A check that fails counts as no. */
export const canOpenExternalUrl = async (url: string) => url !== '' && (await knowsWay(url).catch(() => false));

/** Opens an address outside the app. False when the device knows no way; rejects when the opening fails. */
export const tryOpenUrl = async (url: string) => {
  if (!(await knowsWay(url))) return false;
  await Linking.openURL(url);
  return true;
};

/** Opens an address without asking first: Android denies knowing `market://` unless the manifest lists it. */
export const openUrlUnasked = async (url: string) => {
  if (IS_CODE.test(url)) throw new Error('This address would run as code.');
  await Linking.openURL(url);
};

/** Opens an address outside the app, if there is one and the device knows a way. Reports nothing. */
export const openExternalUrl = (url?: string | null) => {
  // Ignored: the player stays where they are and can press again.
  if (url) tryOpenUrl(url).catch(() => {});
};
