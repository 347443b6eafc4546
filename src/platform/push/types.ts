/** What a remote push carries for the app. */
export type PushEvent = { deeplink?: unknown; body?: unknown };

export type Push = {
  /** The push that started the app, if one did. */
  getInitialEvent: () => Promise<PushEvent | undefined>;
  /** Calls the listener for each push received while the app runs, with its event or only its link. */
  subscribe: (listener: (event: unknown) => void) => () => void;
};
