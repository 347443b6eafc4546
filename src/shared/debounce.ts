/** A leading-edge debounce: a call runs only if there was none in the last `quietMs`. Dropped calls reset the timer. */
export const leadingDebounce = (quietMs: number) => {
  let last = -Infinity;
  return (action: () => void) => {
    const now = performance.now();
    const isFirst = now - last >= quietMs;
    last = now;
    if (isFirst) action();
  };
};
