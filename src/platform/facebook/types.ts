export type FacebookParameters = Record<string, unknown>;

export type Facebook = {
  /** Auto-initialisation is off, so that the SDK does nothing before the tracking prompt. */
  initializeSDK: () => void;
  logEvent: (name: string, parameters: FacebookParameters) => void;
  logPurchase: (amount: number, currency: string, parameters: FacebookParameters) => void;
  /** For iOS only. `['LDU']` means Limited Data Use, with country and state detected by Facebook. */
  setDataProcessingOptions: (options: string[]) => Promise<void>;
  setAdvertiserTrackingEnabled: (isEnabled: boolean) => Promise<void>;
};
