import { useEffect } from 'react';
import { startUp } from '../shared/startUp';

/**
 * The moments that players wait for after they have opened the app, each with its budget: so many times as long as an empty
 * app needs on the same machine. `npm run bench` reads the marks.
 */
export const SPANS = { startScreen: 2.9, lobby: 3.5 };

/** Marks the moment in the device's performance timeline, and lets the work go on that waited for a first screen. */
export const useMoment = (name: keyof typeof SPANS, hasCome: boolean) =>
  useEffect(() => {
    if (!hasCome) return;
    // Not every device has a timeline.
    performance.mark?.(name);
    startUp.end();
  }, [name, hasCome]);
