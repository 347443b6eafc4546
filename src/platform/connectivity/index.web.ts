/*
 * Reports the browser's online flag as a connection, first to each new subscriber and then on
 * every `online` or `offline` event.
 */
import type { Connection, Connectivity } from './types';

/**
 * Any line counts as wifi here, whatever its real kind.
 */
const now = (): Connection => ({
  isConnected: navigator.onLine,
  type: navigator.onLine ? 'wifi' : 'none',
});

export const connectivity: Connectivity = {
  now,
  subscribe(listener) {
    const report = () => listener(now());
    window.addEventListener('online', report);
    window.addEventListener('offline', report);
    report();
    return () => {
      window.removeEventListener('online', report);
      window.removeEventListener('offline', report);
    };
  },
};
