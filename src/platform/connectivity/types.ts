export type Connection = {
  isConnected: boolean;
  /** "wifi", "cellular", "none", "unknown" ... */
  type: string;
};

export type Connectivity = {
  now: () => Connection;
  /** Calls the listener at once and on every change. Returns an unsubscribe function. */
  subscribe: (listener: (connection: Connection) => void) => () => void;
};
