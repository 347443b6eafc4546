export type CrashReports = {
  /** Crashes from now on are reported with this player. */
  setUserId: (id: string) => void;
  /** Records a non-fatal SDK failure. Only its code and message are sent. */
  recordFailure: (kit: string, failure: unknown) => void;
};
