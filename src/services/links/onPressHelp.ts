import { Linking } from 'react-native';
import { BuildConfig } from '../../shared/buildConfig';

const openHelp = async () => {
  const address = `https://${BuildConfig.HELP_LINK}`;
  if (await Linking.canOpenURL(address)) await Linking.openURL(address);
};

/** Opens the edition's help centre in the device's browser. Where that is impossible the player stays in the app. */
export const onPressHelp = () => {
  openHelp().catch(() => undefined);
};
