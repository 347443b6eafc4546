export type CrashReports = {
  /** Crashes from now on are reported with this player. */
  setUserId: (id: string) => void;
};
