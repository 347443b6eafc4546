/*
 * Records Facebook calls with the simulator under one target name instead of passing them to an
 * SDK.
 */
import { recordCall } from '#/platform/simulator/recordCall';
import type { Facebook } from './types';

const TARGET = 'facebook';

export const facebook: Facebook = {
  initializeSDK: () => recordCall(TARGET, 'initializeSDK', {}),
  logEvent: (name, parameters) => recordCall(TARGET, 'logEvent', { name, ...parameters }),
  logPurchase: (amount, currency, parameters) => recordCall(TARGET, 'logPurchase', { amount, currency, ...parameters }),
  // Asynchronous like the phone version, so callers can await it in the same way.
  async setDataProcessingOptions(options) {
    recordCall(TARGET, 'setDataProcessingOptions', { options });
  },
  async setAdvertiserTrackingEnabled(isEnabled) {
    recordCall(TARGET, 'setAdvertiserTrackingEnabled', { isEnabled });
  },
};
