import { describeFailure } from './describeFailure';
import { EVENT_TYPES } from './eventTypes';
import { type EventPayload, MetricsFacade } from './metricsFacade';

/** Sends `FRONTEND_ERROR` with a code of `FrontendErrorCodes`, where the failure has one. */
export const reportFailure = (code: number | undefined, failure: unknown, more?: EventPayload) =>
  MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, {
    ...more,
    error: describeFailure(failure),
    ...(code !== undefined && { code }),
  });
