/** The device's back key. */
export type BackKey = {
  /**
   * Asks the newest listener first, then older ones, until one answers true: it has taken the press. Returns what ends
   * the listening.
   */
  subscribe: (listener: () => boolean) => () => void;
};
