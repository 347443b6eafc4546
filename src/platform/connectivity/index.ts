import { addEventListener, configure } from '@react-native-community/netinfo';
import type { Connection, Connectivity } from './types';

// The phone knows whether it has a network; else the library would ask a host of its own choice every minute.
configure({ reachabilityShouldRun: () => false });

let last: Connection = { isConnected: true, type: 'unknown' };
const listeners = new Set<(connection: Connection) => void>();

addEventListener(({ isConnected, type }) => {
  last = { isConnected: isConnected !== false, type };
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
