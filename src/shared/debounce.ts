/** Leading edge only: a call acts when none came in the `quietMs` before it. Every dropped call starts that time anew. */
export const leadingDebounce = (quietMs: number) => {
  let last = -Infinity;
  return (action: () => void) => {
    const now = performance.now();
    const isFirst = now - last >= quietMs;
    last = now;
    if (isFirst) action();
  };
};
