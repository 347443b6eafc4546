import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { AppEventBus, EVENT_EMITTER_TYPE } from '#/shared/appEventBus';
import { BuildConfig } from '#/shared/buildConfig';
import { Endpoints, requestRules } from '#/shared/endpoints';
import { serverClock } from '#/shared/serverClock';
import { sessionToken, watchSession } from '#/state/currentSession';
import { watchPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { fetchReply } from './fetchReply';
import { handleInterceptors } from './handleInterceptors';
import { API_ROOT, joinAddress } from './hosts';
import { HEADER, HTTP_STATUS } from './httpConstants';
import { httpHandlers } from './httpHandlers';
import { replyCache } from './replyCache';
import { getRequestData, type RequestData } from './requestData';
import { isRefusal, RequestFailure } from './requestFailure';
import { saveMetrics } from './saveMetrics';
import { countPayingRequest } from './watchPayment';

export type HttpOptions = RequestData & {
  headers?: Record<string, string>;
  /** Milliseconds; a minute when absent. */
  timeout?: number;
  /** `maxAge` in milliseconds. */
  cache?: { ignoreCache?: boolean; maxAge?: number };
  /** A server other than the app's back-end. */
  baseURL?: string;
};
type Method = 'get' | 'put' | 'post' | 'patch' | 'delete';

/** The default timeout. A dead connection raises no error, so without one the caller would wait for ever. */
const USUAL_LIMIT_MS = 60_000;
/** Binary uploads have no default timeout, since they may take long. */
const limitOf = ({ timeout, isBinary }: HttpOptions) => timeout ?? (isBinary ? undefined : USUAL_LIMIT_MS);

const readBody = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

const standardHeaders = (token: string) => ({
  [HEADER.TOKEN]: token,
  [HEADER.SESSION_ID]: token,
  [HEADER.REQUEST_ID]: MetricsFacade.generateUUID(),
  [HEADER.LANGUAGE]: BuildConfig.LANGUAGE ?? '',
});

/** Builds a failure with the server's own message, if any, which may be shown to the player. */
const toFailure = (status: number, body: unknown) => {
  const { message, error } = (body ?? {}) as { message?: unknown; error?: unknown };
  const words = [message, error].find((text) => typeof text === 'string' && text !== '');
  const kind = status >= HTTP_STATUS.INTERNAL_SERVER_ERROR ? 'server' : 'refused';
  return new RequestFailure(kind, (words as string | undefined) ?? `The server answered ${status}.`, status, body);
};

const isSessionRefused = ({ status }: RequestFailure) =>
  status === HTTP_STATUS.UNAUTHORIZED || status === HTTP_STATUS.FORBIDDEN;

let requestCount = 0;

/** Sends a request and applies the reply's side effects. Returns the reply's text, or throws a `RequestFailure`. */
const exchange = async (path: string, method: Method, options: HttpOptions) => {
  const { raw, baseURL } = options;
  const { onlyReads, isPayment, isResent, keepsSession, trackedWithout } = requestRules(method, path);
  const isSameSession = watchSession();
  const isStillHere = watchPlayer();
  const sentAt = Date.now();
  const base = baseURL ?? API_ROOT();
  const body = getRequestData(options);
  const headers: Record<string, string> = { ...options.headers, ...(!raw && standardHeaders(sessionToken())) };
  if (typeof body === 'string' && !raw) headers['Content-Type'] = 'application/x-www-form-urlencoded';

  const sent = { base, path, headers, trackedWithout };
  /** A reply from another server, or for a session that has ended, must not change the app's state. */
  const isForThisSession = () => baseURL === undefined && isSameSession();
  const order = { number: (requestCount += 1), isRead: onlyReads };
  const endPayment = isPayment ? countPayingRequest(path) : undefined;
  let needsBalances = isPayment;
  saveMetrics.REQUEST_SENT(sent);
  try {
    // With its cache, a browser would hold a GET back for as long as another one for the same address is open.
    const wire = { method: method.toUpperCase(), headers, body, timeout: limitOf(options), cache: 'no-store' as const };
    const { status, text, date } = await fetchReply(joinAddress(base, path), wire);
    const reply = readBody(text);
    if (status < 200 || status > 299) throw toFailure(status, reply);
    // Any other reply may come from another server's clock, or out of a cache with an old date.
    if (baseURL === undefined && method === 'post' && typeof reply === 'object') serverClock.learn(date);
    saveMetrics.RESPONSE_RECEIVED(sent, status, reply);
    if (isForThisSession() && handleInterceptors(reply, order)) needsBalances = false;
    return text;
  } catch (error) {
    const failure = error as RequestFailure;
    if (isResent) needsBalances = false;
    if (isSessionRefused(failure) && !keepsSession && isForThisSession()) httpHandlers.restartSession(sentAt);
    if (failure.status !== HTTP_STATUS.NOT_FOUND) saveMetrics.REQUEST_CATCH(sent, failure.data);
    throw failure;
  } finally {
    endPayment?.();
    // The server may have paid although its reply was lost, came for an ended session, or has no envelope.
    if (needsBalances && isStillHere() && sessionToken())
      AppEventBus.emit(EVENT_EMITTER_TYPE.BALANCES_UNKNOWN, undefined);
  }
};

/** Every request of the app goes through here. Returns the reply's body, or throws a `RequestFailure`. */
export const httpRequest = async (path: string, method: Method, options: HttpOptions = {}): Promise<unknown> => {
  if (store.getState().app.restartSession && path !== Endpoints.RESTART_SESSION)
    throw new RequestFailure('offline', 'The session is being restarted.');

  if (!requestRules(method, path).isCached)
    return readBody(await exchange(path, method, options).finally(replyCache.clear));

  const { cache, baseURL = '' } = options;
  const key = [sessionToken(), baseURL, path].join(' ');
  const known = cache?.ignoreCache ? undefined : replyCache.find(key, cache?.maxAge);
  if (known !== undefined) return readBody(known);
  const keep = replyCache.reserve(key);
  const text = await exchange(path, method, options);
  const reply = readBody(text);
  if (!isRefusal(reply)) keep(text);
  return reply;
};
