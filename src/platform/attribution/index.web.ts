/*
 * Plays the attribution SDK in the browser. Outgoing calls are recorded under `appsflyer`, while
 * install and link data come in as events of the simulator's `outsideWorld`. An invite in the
 * page's own address is one more source, handed over when the app subscribes to links.
 */
import { device } from '#/platform/device';
import { pageAddress } from '#/platform/pageAddress';
import { outsideWorld } from '#/platform/simulator/outsideWorld';
import { recordCall } from '#/platform/simulator/recordCall';
import { QueryParams } from '#/shared/queryParams';
import type { Attribution, AttributionData } from './types';

const record = (name: string, payload: object) => recordCall('appsflyer', name, payload);

/** A friend's invite link is a URL of this page. Read at load, because the app rewrites the URL later. */
const invite = pageAddress.read()?.[QueryParams.PARAM_INVITE_LINK];

export const attribution: Attribution = {
  initSdk: (options) => record('initSdk', options),
  onInstallConversionData: (callback) =>
    outsideWorld.on('install', (data) => callback({ data: data as AttributionData })),
  onAppOpenAttribution: (callback) => {
    // Runs before the subscription returns, so the callback must not rely on the unsubscribe
    // function yet. Each new subscriber gets the invite again.
    if (invite) callback({ data: { [QueryParams.PARAM_INVITE_LINK]: invite } });
    return outsideWorld.on('link', (data) => callback({ data: data as AttributionData }));
  },
  logEvent: (name, values) => record('logEvent', { name, ...values }),
  setCustomerUserId: (id) => record('setCustomerUserId', { id }),
  getAppsFlyerUID: async () => `simulated-${device.uid}`,
  disableSKAD: (isDisabled) => record('disableSKAD', { isDisabled }),
  setConsentData: (consent) => record('setConsentData', consent),
};
