export type Connection = {
  isConnected: boolean;
  /** "wifi", "cellular", "none", "unknown" ... */
  type: string;
};

export type Connectivity = {
  now: () => Connection;
  /** Calls with the present connection at once and with every change. Returns what ends it. */
  subscribe: (listener: (connection: Connection) => void) => () => void;
};
