export type CrashReports = {
  /** Crashes from now on are reported with this player. */
  setUserId: (id: string) => void;
  /** A kit has failed without ending the app. Only the failure's code and message are told. */
  recordFailure: (kit: string, failure: unknown) => void;
};
