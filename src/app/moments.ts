import { useEffect } from 'react';

/**
 * The moments that players wait for after they have opened the app, each with its budget: so many times as long as an empty
 * app needs on the same machine. `npm run bench` reads the marks.
 */
export const SPANS = { startScreen: 3.7, lobby: 3.7 };

/** Notes in the device's own timeline when a moment comes. */
export const useMoment = (name: keyof typeof SPANS, hasCome: boolean) =>
  useEffect(() => {
    // Not every device keeps a timeline.
    if (hasCome) performance.mark?.(name);
  }, [name, hasCome]);
