/** What a link said, or the advertisement that led to the install. All values are texts. */
export type AttributionData = Record<string, string | undefined>;
type Callback = (attribution: { data?: AttributionData }) => void;

/** The AppsFlyer kit, as far as the app uses it. Nobody looks at the results of its calls. */
export type Attribution = {
  initSdk: (options: { devKey: string; isDebug: boolean; appId?: string }) => void;
  /** Returns what ends the callback. */
  onInstallConversionData: (callback: Callback) => () => void;
  onAppOpenAttribution: (callback: Callback) => () => void;
  logEvent: (name: string, values: Record<string, unknown>) => void;
  setCustomerUserId: (id: string) => void;
  getAppsFlyerUID: () => Promise<string>;
  /** Switches Apple's own ad attribution off. */
  disableSKAD: (isDisabled: boolean) => void;
  setConsentData: (consent: Consent) => void;
};

export type Consent =
  | { isGDPRUser: true; hasConsentForDataUsage: boolean; hasConsentForAdsPersonalization: boolean }
  | { isGDPRUser: false };
