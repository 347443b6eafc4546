import { AppEventsLogger, Settings } from 'react-native-fbsdk-next';
import type { Facebook } from './types';

export const facebook: Facebook = {
  logEvent: (name, parameters) => AppEventsLogger.logEvent(name, parameters),
  logPurchase: (amount, currency, parameters) => AppEventsLogger.logPurchase(amount, currency, parameters),
  setDataProcessingOptions: (options, country, state) => Settings.setDataProcessingOptions(options, country, state),
  async setAdvertiserTrackingEnabled(isEnabled) {
    await Settings.setAdvertiserTrackingEnabled(isEnabled);
  },
};
