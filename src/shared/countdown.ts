import { named } from './named';
import { MAX_INT } from './numberFormat';
import { serverClock } from './serverClock';

/** Kinds of countdown. Each has its own format and its own threshold for urgency. */
export const counterTypes = named(['MISSION_CARD', 'MISSION_GRAND_CARD', 'EVENTS', 'SNEAK_PEEK']);
export type CounterType = keyof typeof counterTypes;

/** Minimum polling interval: the server may still list something that has just ended. */
const SHORTEST_POLLING_MS = 30_000;

/** Converts a server timestamp, in seconds, to milliseconds of the device's clock. */
export const normalizeTimestamp = (end: number) => serverClock.toDeviceTime(end * 1000);

/** Whether a server timestamp is in the future. */
export const validateTimestamp = (end: number) => normalizeTimestamp(end) > Date.now();

/** The polling interval that refetches at the earliest end time; 0 (no polling) if there is none. */
export const getTimestamp = (earliestEnd: number) => {
  if (!Number.isFinite(earliestEnd)) return 0;
  const left = normalizeTimestamp(earliestEnd) - Date.now();
  return Math.min(Math.max(left, SHORTEST_POLLING_MS), MAX_INT);
};
