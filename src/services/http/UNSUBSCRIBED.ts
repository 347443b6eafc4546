/**
 * Options for a query that nobody subscribes to. Without `retainFor`, the cache entry of an earlier call can expire while
 * the request runs, and its reply is then dropped.
 */
export const UNSUBSCRIBED = { subscribe: false, retainFor: 1 } as const;
