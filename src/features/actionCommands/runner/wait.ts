/**
 * Resolves after `ms` milliseconds; the timer can't be cancelled from outside.
 */
export const wait = (ms: number) => new Promise<void>((resolve) => void setTimeout(resolve, ms));
