import { addEventListener, configure, NetInfoStateType } from '@react-native-community/netinfo';
import type { Connection, Connectivity } from './types';

// Use only the system's network state; otherwise the library would ping a third-party host every minute.
configure({ reachabilityShouldRun: () => false });

let last: Connection = { isConnected: true, type: 'unknown' };
const listeners = new Set<(connection: Connection) => void>();

addEventListener(({ isConnected, type }) => {
  // Android does not know yet when the app starts, and cannot name every kind of line. Without a line it says "none".
  last = { isConnected: isConnected || type === NetInfoStateType.unknown, type };
  for (const listener of listeners) listener(last);
});

export const connectivity: Connectivity = {
  now: () => last,
  subscribe(listener) {
    listeners.add(listener);
    listener(last);
    return () => void listeners.delete(listener);
  },
};
