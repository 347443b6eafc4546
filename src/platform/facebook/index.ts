import { AppEventsLogger, Settings } from 'react-native-fbsdk-next';
import type { Facebook, FacebookParameters } from './types';

/** The SDK's types allow only strings and numbers; missing values are not sent. */
const known = (parameters: FacebookParameters) => parameters as Record<string, string | number>;

export const facebook: Facebook = {
  initializeSDK: () => Settings.initializeSDK(),
  logEvent: (name, parameters) => AppEventsLogger.logEvent(name, known(parameters)),
  logPurchase: (amount, currency, parameters) => AppEventsLogger.logPurchase(amount, currency, known(parameters)),
  setDataProcessingOptions: (options, country, state) => Settings.setDataProcessingOptions(options, country, state),
  async setAdvertiserTrackingEnabled(isEnabled) {
    await Settings.setAdvertiserTrackingEnabled(isEnabled);
  },
};
