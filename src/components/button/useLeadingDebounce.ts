import { useState } from 'react';

const leadingDebounce = (quietMs: number) => {
  let last = -Infinity;
  return (action: () => void) => {
    const now = performance.now();
    const isFirst = now - last >= quietMs;
    last = now;
    if (isFirst) action();
  };
};

/** Returns a function that runs an action, unless it was called in the last `quietMs`. Dropped calls count too. */
export const useLeadingDebounce = (quietMs: number) => useState(() => leadingDebounce(quietMs))[0];
