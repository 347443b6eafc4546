import { NativeModules } from 'react-native';
import { AppEventsLogger, Settings } from 'react-native-fbsdk-next';
import type { Facebook, FacebookParameters } from './types';

/** The SDK's types allow only strings and numbers; missing values are not sent. */
const known = (parameters: FacebookParameters) => parameters as Record<string, string | number>;

export const facebook: Facebook = {
  initializeSDK: () => Settings.initializeSDK(),
  logEvent: (name, parameters) => AppEventsLogger.logEvent(name, known(parameters)),
  logPurchase: (amount, currency, parameters) => AppEventsLogger.logPurchase(amount, currency, known(parameters)),
  /** Not through `Settings`, which adds country and state: iOS then refuses the call. */
  async setDataProcessingOptions(options) {
    NativeModules.FBSettings.setDataProcessingOptions(options);
  },
  async setAdvertiserTrackingEnabled(isEnabled) {
    await Settings.setAdvertiserTrackingEnabled(isEnabled);
  },
};
