import { connectivity } from '#/platform/connectivity';

const waiting = new Set<() => void>();
let isWatching = false;

/** Runs the callback once when the device is online again. Adding the same callback twice has no effect. */
export const addOnlineConnectionListener = (callback: () => void) => {
  waiting.add(callback);
  if (isWatching) return;
  isWatching = true;
  connectivity.subscribe(({ isConnected }) => {
    if (!isConnected) return;
    const callbacks = [...waiting];
    waiting.clear();
    for (const run of callbacks) run();
  });
};
