/** Resolves when the app has nothing else to do, or after `timeout` milliseconds. */
export const whenIdle = (timeout: number) =>
  new Promise((resolve) => {
    if (typeof requestIdleCallback === 'function') requestIdleCallback(resolve, { timeout });
    else setTimeout(resolve, 0);
  });
