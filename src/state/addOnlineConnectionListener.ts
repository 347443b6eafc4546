import { store } from './store';

const waiting = new Set<() => void>();
let stop: (() => void) | undefined;

/** Calls back once, when the app is online again. Registered several times meanwhile, it is still called once. */
export const addOnlineConnectionListener = (callback: () => void) => {
  waiting.add(callback);
  stop ??= store.subscribe(() => {
    if (!store.getState().device.isConnected) return;
    stop?.();
    stop = undefined;
    const callbacks = [...waiting];
    waiting.clear();
    for (const call of callbacks) call();
  });
};
