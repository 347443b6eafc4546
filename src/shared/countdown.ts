import { named } from './named';
import { MAX_INT } from './numberFormat';

/** Kinds of countdown: what the time left looks like, and when it is in danger. */
export const counterTypes = named(['MISSION_CARD', 'MISSION_GRAND_CARD', 'EVENTS', 'SNEAK_PEEK']);
export type CounterType = keyof typeof counterTypes;

/** An end that has just passed may still be listed: the next look at the server must not come at once. */
const SHORTEST_POLLING_MS = 30_000;

/** The instant, in milliseconds, of an end that the server gives in seconds. */
export const normalizeTimestamp = (end: number) => end * 1000;

/** Whether that end is still to come. */
export const validateTimestamp = (end: number) => normalizeTimestamp(end) > Date.now();

/** How often to ask the server again so as to see the earliest end; 0 is never, for a list without any. */
export const getTimestamp = (earliestEnd: number) => {
  if (!Number.isFinite(earliestEnd)) return 0;
  const left = normalizeTimestamp(earliestEnd) - Date.now();
  return Math.min(Math.max(left, SHORTEST_POLLING_MS), MAX_INT);
};
