import { combineReducers, configureStore, type Middleware, type Reducer } from '@reduxjs/toolkit';
import type { InjectOptions } from 'fastify';
import { EVENT_TYPES, type EventType } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { setToken, setRestart } from '#/state/session';
import { slices } from '#/state/slices';
import { bindStore } from '#/state/store';
import { makeServer } from '../../../backend/server';
import { replyCache } from './replyCache';

type QueryApi = { reducerPath: string; reducer: Reducer; middleware: Middleware };
type Seen = { path: string; method: string; headers: Record<string, string>; body: unknown; status: number };
type Login = { playerId: string; sessionId: string; restartToken: string };

/** How many turns of the event loop a reply may take until it has been handled. */
const QUIET_TURNS = 20;

/** For tests: connects a fresh store and the HTTP client to the real back-end, in process and without a port. */
export const openTestClient = async (...apis: QueryApi[]) => {
  const server = await makeServer({ testUsers: true });
  const store = configureStore({
    reducer: combineReducers({ ...slices, ...Object.fromEntries(apis.map((api) => [api.reducerPath, api.reducer])) }),
    middleware: (getDefault) =>
      getDefault({ serializableCheck: false, immutableCheck: false }).concat(apis.map((api) => api.middleware)),
  });
  bindStore(store as never);
  replyCache.clear();

  const ask = (method: 'GET' | 'POST' | 'PUT' | 'PATCH', url: string, payload?: object) =>
    server.inject({ method, url, payload });
  // A test that wants the server's own commands turns them on again.
  await ask('PUT', '/console/api/settings', { ownCommands: false });
  let underWay = 0;
  const reach = async (address: string, { method, headers, body, signal }: RequestInit = {}) => {
    const { pathname, search } = new URL(address);
    underWay += 1;
    const answer = server
      .inject({ method, url: pathname + search, headers, payload: body } as InjectOptions)
      .finally(() => (underWay -= 1));
    const limit = new Promise<never>((_resolve, reject) => {
      signal?.addEventListener('abort', () => reject(new Error('aborted')));
    });
    const reply = await Promise.race([answer, limit]);
    const status = reply.statusCode;
    return {
      status,
      ok: status < 300,
      headers: new Headers({ date: String(reply.headers.date) }),
      text: async () => reply.payload,
      json: async () => reply.json<unknown>(),
    };
  };
  globalThis.fetch = reach as typeof fetch;

  const events: { type: EventType; payload?: Record<string, unknown> }[] = [];
  MetricsFacade.sendEvent = (type, payload) => void events.push({ type, payload });

  return {
    store,
    events,
    errors: () => events.filter(({ type }) => type === EVENT_TYPES.FRONTEND_ERROR).map(({ payload }) => payload),
    /** The app's requests that reached the back-end. */
    requests: async () => (await ask('GET', '/console/api/requests')).json<Seen[]>(),
    /** Calls the back-end's console API. */
    operate: (method: 'GET' | 'POST' | 'PUT' | 'PATCH', call: string, payload?: object) =>
      ask(method, `/console/api/${call}`, payload),
    /** Resolves when every request has been answered and handled, those that an answer has caused included. */
    async settled() {
      for (let quietTurns = 0; quietTurns < QUIET_TURNS; quietTurns = underWay === 0 ? quietTurns + 1 : 0)
        await new Promise((resolve) => setTimeout(resolve, 1));
    },
    async signIn() {
      const login = (await ask('POST', '/v2/guestlogin/')).json<Login>();
      store.dispatch(setToken(login.sessionId));
      store.dispatch(setRestart(login.restartToken));
      return login;
    },
    close: () => server.close(),
  };
};

export type TestClient = Awaited<ReturnType<typeof openTestClient>>;
