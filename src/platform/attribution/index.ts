/*
 * Passes attribution calls on to the AppsFlyer SDK and hides its callbacks from the app. A failed
 * start goes to the crash reports, the results of events and of the customer id are dropped, and
 * the request for the AppsFlyer id becomes a promise.
 */
import appsFlyer, { AppsFlyerConsent } from 'react-native-appsflyer';
import { crashReports } from '#/platform/crashReports';
import type { Attribution } from './types';

const ignored = () => {};

export const attribution: Attribution = {
  initSdk: (options) =>
    appsFlyer.initSdk({ ...options, onInstallConversionDataListener: true }, ignored, (error) =>
      crashReports.recordFailure('AppsFlyer', error),
    ),
  onInstallConversionData: appsFlyer.onInstallConversionData,
  onAppOpenAttribution: appsFlyer.onAppOpenAttribution,
  // By its promise: the kit may answer twice, and on iOS a callback's second call ends the app.
  logEvent: (name, values) => void appsFlyer.logEvent(name, values).catch(ignored),
  setCustomerUserId: (id) => appsFlyer.setCustomerUserId(id, ignored),
  getAppsFlyerUID: () =>
    new Promise((resolve, reject) => {
      appsFlyer.getAppsFlyerUID((error: Error | null, uid) => (error ? reject(error) : resolve(uid)));
    }),
  disableSKAD: (isDisabled) => appsFlyer.disableSKAD(isDisabled),
  // The two consent answers exist only for GDPR users; the check narrows the union before they are
  // read.
  setConsentData: (consent) =>
    appsFlyer.setConsentData(
      consent.isGDPRUser
        ? new AppsFlyerConsent(true, consent.hasConsentForDataUsage, consent.hasConsentForAdsPersonalization)
        : new AppsFlyerConsent(false),
    ),
};
