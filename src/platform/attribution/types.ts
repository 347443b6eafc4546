/** Parameters of a link, or of the advertisement that led to the install. */
export type AttributionData = Record<string, string | undefined>;
type Callback = (attribution: { data?: AttributionData }) => void;

/** The part of the AppsFlyer SDK that the app uses. The results of its calls are ignored. */
export type Attribution = {
  initSdk: (options: { devKey: string; isDebug: boolean; appId?: string }) => void;
  /** Returns an unsubscribe function. */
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
