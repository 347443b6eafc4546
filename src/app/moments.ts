import { useEffect } from 'react';
import { startUp } from '#/shared/startUp';

/**
 * Start-up milestones with their budgets, as multiples of an empty app's start time on the same machine. `npm run
 * bench` reads the marks.
 */
export const SPANS = { startScreen: 2.9, lobby: 3.5 };

/** Sets a performance mark when the milestone is reached, and releases the work deferred by `startUp`. */
export const useMoment = (name: keyof typeof SPANS, hasCome: boolean) =>
  useEffect(() => {
    if (!hasCome) return;
    // Not every engine has `performance.mark`.
    performance.mark?.(name);
    startUp.end();
  }, [name, hasCome]);
