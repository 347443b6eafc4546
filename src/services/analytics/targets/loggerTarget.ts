import type { EventType } from '#/services/analytics/eventTypes';
import type { EventPayload } from '#/services/analytics/metricsFacade';

/** An analytics service's handlers by event type. Events without a handler are not sent to it. */
export type LoggerTarget = { [Type in EventType]?: (payload: EventPayload) => void };

/** Picks the named fields. Missing ones are included as undefined. */
export const pick = (payload: EventPayload, ...names: string[]): EventPayload =>
  Object.fromEntries(names.map((name) => [name, payload[name]]));
