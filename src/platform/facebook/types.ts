export type FacebookParameters = Record<string, unknown>;

export type Facebook = {
  /** Called once the tracking question is answered. On iOS the SDK has been started before, at the app's launch. */
  initializeSDK: () => void;
  logEvent: (name: string, parameters: FacebookParameters) => void;
  logPurchase: (amount: number, currency: string, parameters: FacebookParameters) => void;
  /** For iOS only. `['LDU']` means Limited Data Use, with country and state detected by Facebook. */
  setDataProcessingOptions: (options: string[]) => Promise<void>;
  setAdvertiserTrackingEnabled: (isEnabled: boolean) => Promise<void>;
};
