import { useSyncExternalStore } from 'react';

let isRunning = false;
const listeners = new Set<() => void>();

const setRunning = (now: boolean) => {
  isRunning = now;
  for (const listener of listeners) listener();
};
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** A sign-in is under way: whatever else the player presses to get in does nothing. */
export const isSigningIn = () => isRunning;

/** The same for a screen that shows it, whoever has started the sign-in. */
export const useIsSigningIn = () => useSyncExternalStore(subscribe, isSigningIn);

/** Runs one sign-in at a time, whichever door it is. A press meanwhile is lost, or it would make a second account. */
export const signInOnce = async <Result>(signIn: () => Promise<Result>) => {
  if (isRunning) return undefined;
  setRunning(true);
  try {
    return await signIn();
  } finally {
    setRunning(false);
  }
};
