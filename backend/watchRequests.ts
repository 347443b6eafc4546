import type { Socket } from 'node:net';
import { setTimeout } from 'node:timers/promises';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { AppRequest, Backend } from './backend';

/** Files, the demo games' own traffic and the console are none of the app's calls. */
const NO_CALLS = /^\/($|\*|cdn\/|games\/(?!progressiveJackpots)|console|dive\/|sign-on|new-password|page-settings\.js)/;
const isCall = ({ routeOptions }: FastifyRequest) => !NO_CALLS.test(routeOptions.url ?? '');
const isConsole = ({ url }: FastifyRequest) => /^\/console\b/.test(url);

/** A request that has been read to its end does not take its line with it. In tests there is no line, only the request. */
const cutLine = ({ raw }: FastifyRequest) => {
  raw.destroy();
  (raw.socket as Partial<Socket>).destroy?.();
};

const TOKEN_HEADERS = ['authentication', 'x-nwq-sessionid'];

/** Knows each request's player, writes the app's calls down for the console, and lets them fail where that is asked for. */
export const watchRequests = (server: FastifyInstance, backend: Backend) => {
  const written = new WeakMap<FastifyRequest, AppRequest>();
  const losesReply = new WeakSet<FastifyRequest>();

  server.decorateRequest('playerId', null);

  server.addHook('onRequest', async (request) => {
    const token = TOKEN_HEADERS.map((name) => request.headers[name]).find(
      (value) => typeof value === 'string' && value,
    );
    const playerId = token && backend.sessions.playerOf(String(token));
    request.playerId = playerId && backend.players.has(playerId) ? playerId : null;
    if (!isCall(request)) return;
    const entry = backend.requests.add({
      at: backend.now(),
      method: request.method,
      path: request.url.split('?')[0]!,
      query: request.query,
      headers: request.headers,
      body: null,
      status: null,
      playerId: request.playerId,
    });
    written.set(request, entry);
  });

  server.addHook('preHandler', async (request, reply) => {
    const entry = written.get(request);
    if (entry) entry.body = Buffer.isBuffer(request.body) ? { bytes: request.body.length } : (request.body ?? null);

    const fault = isConsole(request) ? undefined : backend.faults.take(request.method, request.url);
    if (!fault) return;
    // A request that hangs does not keep the server from ending.
    if (fault.delayMs) await setTimeout(fault.delayMs, undefined, { ref: false });
    if (fault.drop === 'reply') losesReply.add(request);
    else if (fault.drop) {
      reply.hijack();
      cutLine(request);
    } else if (fault.status || fault.body !== null) {
      const body = fault.body ?? { success: false, error: 'This answer was asked for on the console.' };
      await reply.code(fault.status || 200).send(body);
    }
  });

  server.addHook('onSend', async (request, reply) => {
    const entry = written.get(request);
    if (entry) entry.status = reply.statusCode;
    if (losesReply.has(request)) cutLine(request);
  });
};
