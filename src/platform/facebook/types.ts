export type FacebookParameters = Record<string, unknown>;

export type Facebook = {
  /** The kit does not start by itself, so that it does nothing before the tracking question. */
  initializeSDK: () => void;
  logEvent: (name: string, parameters: FacebookParameters) => void;
  logPurchase: (amount: number, currency: string, parameters: FacebookParameters) => void;
  /** `['LDU'], 0, 0`: limited use of data, with the country and state that the service finds itself. */
  setDataProcessingOptions: (options: string[], country: number, state: number) => void;
  setAdvertiserTrackingEnabled: (isEnabled: boolean) => Promise<void>;
};
