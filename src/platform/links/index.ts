import { Linking } from 'react-native';

/** Addresses that would run as code in a page instead of leading somewhere. */
const IS_CODE = /^\s*(javascript|data|vbscript|blob):/i;

/** Opens an address outside the app, where the device knows a way. */
export const openExternalUrl = (url: string) => {
  if (IS_CODE.test(url)) return;
  Linking.canOpenURL(url)
    .then((canOpen) => (canOpen ? Linking.openURL(url) : undefined))
    .catch(() => {});
};
