import { device } from '../device';
import { outsideWorld } from '../simulator/outsideWorld';
import { recordCall } from '../simulator/recordCall';
import type { Attribution, AttributionData } from './types';

const record = (name: string, payload: object) => recordCall('appsflyer', name, payload);

export const attribution: Attribution = {
  initSdk: (options) => record('initSdk', options),
  onInstallConversionData: (callback) =>
    outsideWorld.on('install', (data) => callback({ data: data as AttributionData })),
  onAppOpenAttribution: (callback) => outsideWorld.on('link', (data) => callback({ data: data as AttributionData })),
  logEvent: (name, values) => record('logEvent', { name, ...values }),
  setCustomerUserId: (id) => record('setCustomerUserId', { id }),
  getAppsFlyerUID: async () => `simulated-${device.uid}`,
  disableSKAD: (isDisabled) => record('disableSKAD', { isDisabled }),
  setConsentData: (consent) => record('setConsentData', consent),
};
