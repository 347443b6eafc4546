export type BackKey = {
  /**
   * Listeners are called newest first, until one returns true to consume the press. Returns an unsubscribe function.
   */
  subscribe: (listener: () => boolean) => () => void;
};
