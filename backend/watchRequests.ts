import type { Socket } from 'node:net';
import { setTimeout } from 'node:timers/promises';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { AppRequest, Backend } from './backend';
import { shortened } from './shortened';

/** Routes that are not the app's API calls: files, the demo games' own traffic and the console. */
const NO_CALLS = /^\/($|\*|cdn\/|games\/(?!progressiveJackpots)|console|dive\/|sign-on|new-password|page-settings\.js)/;
export const isCall = ({ routeOptions }: FastifyRequest) => !NO_CALLS.test(routeOptions.url ?? '');
const isConsole = ({ routeOptions }: FastifyRequest) => routeOptions.url?.startsWith('/console') === true;

/** Destroying a fully read request leaves its socket open, so that is destroyed too. Tests have no real socket. */
const cutLine = ({ raw }: FastifyRequest) => {
  raw.destroy();
  (raw.socket as Partial<Socket>).destroy?.();
};

const TOKEN_HEADERS = ['authentication', 'x-nwq-sessionid'];

/** Identifies each request's player, logs the app's calls for the console, and applies the injected faults. */
export const watchRequests = (server: FastifyInstance, backend: Backend) => {
  const written = new WeakMap<FastifyRequest, AppRequest>();
  const losesReply = new WeakSet<FastifyRequest>();

  server.decorateRequest('playerId', null);
  server.decorateRequest('token', '');

  server.addHook('onRequest', async (request) => {
    const token = TOKEN_HEADERS.map((name) => request.headers[name]).find(
      (value) => typeof value === 'string' && value,
    );
    request.token = String(token ?? '');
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
    if (entry) entry.body = shortened(Buffer.isBuffer(request.body) ? { bytes: request.body.length } : request.body);

    const fault = isConsole(request) ? undefined : backend.faults.take(request.method, request.url);
    if (!fault) return;
    // Unreferenced, so that a delayed request does not keep the process alive.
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
    if (entry) {
      entry.status = reply.statusCode;
      // The app compares its device's clock with this header, so both this and the times in replies need one clock.
      reply.header('date', new Date(backend.now()).toUTCString());
    }
    if (losesReply.has(request)) cutLine(request);
  });
};
