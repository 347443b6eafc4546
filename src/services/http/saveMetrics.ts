/*
 * Reports the stages of an HTTP call as analytics events: sent, answered, failed. The caller
 * passes the same kind of `Sent` record to each stage, and the request id in its headers links the
 * events. Sending and answers depend on `ENABLE_API_TRACKING` and on the request's own list,
 * failures on `DIVE_ERROR_HANDLING` alone.
 */
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { safeJson } from '#/services/analytics/safeJson';
import { NavigationService } from '#/services/navigation/navigationService';
import { getActiveRouteName } from '#/services/navigation/navState';
import { BuildConfig } from '#/shared/buildConfig';
import { BOOLEANS } from '#/shared/constants';
import { store } from '#/state/store';
import { HEADER } from './httpConstants';

type Sent = {
  base: string;
  path: string;
  headers: Record<string, string>;
  /** Absent for a request that is not tracked. */
  trackedWithout?: readonly (string | number)[];
};

/**
 * The list is both a switch and a filter: an empty one still tracks the request but names no keys
 * to omit from the reply, while undefined turns tracking off.
 */
const isTracked = ({ trackedWithout }: Sent) =>
  BuildConfig.ENABLE_API_TRACKING === BOOLEANS.TRUE && trackedWithout !== undefined;

/** Analytics events about the tracked requests, without tokens and e-mail addresses. */
export const saveMetrics = {
  REQUEST_SENT(sent: Sent) {
    if (!isTracked(sent)) return;
    const { base, path, headers } = sent;
    MetricsFacade.sendEvent(EVENT_TYPES.REQUEST_SENT, {
      requestId: headers[HEADER.REQUEST_ID],
      headers: safeJson(headers, [HEADER.TOKEN, HEADER.SESSION_ID]),
      uri: base + path,
    });
  },

  RESPONSE_RECEIVED(sent: Sent, status: number, body: unknown) {
    if (!isTracked(sent)) return;
    MetricsFacade.sendEvent(EVENT_TYPES.RESPONSE_RECEIVED, {
      requestId: sent.headers[HEADER.REQUEST_ID],
      status,
      body: safeJson(body, sent.trackedWithout),
    });
  },

  // Takes only the path and the id from what was sent, so neither headers nor fields are reported.
  // A text body is passed on unchanged; other bodies go through `safeJson`, with an empty string
  // if that yields nothing.
  REQUEST_CATCH({ path, headers }: Sent, body: unknown) {
    if (BuildConfig.DIVE_ERROR_HANDLING !== BOOLEANS.YES) return;
    MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, {
      requestId: headers[HEADER.REQUEST_ID],
      url: path,
      currentScreen: getActiveRouteName(NavigationService.getCurrentRoute()),
      openedModal: store.getState().modal.modal,
      error: typeof body === 'string' ? body : (safeJson(body) ?? ''),
      code: FrontendErrorCodes.REQUEST_HELPER_API_REQUEST_CATCH,
    });
  },
};
