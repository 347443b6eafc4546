import type { EventType } from '../eventTypes';
import type { EventPayload } from '../metricsFacade';

/** What one outside service is told, by event. It never hears of events that are not in its table. */
export type LoggerTarget = { [Type in EventType]?: (payload: EventPayload) => void };

/** The named fields. One that is missing travels on as missing. */
export const pick = (payload: EventPayload, ...names: string[]): EventPayload =>
  Object.fromEntries(names.map((name) => [name, payload[name]]));
