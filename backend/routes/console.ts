/*
 * Lets an operator watch and steer the running backend over HTTP. A request first passes the hook
 * that turns strangers away, then the one that brings query and body into a uniform shape, and the
 * handlers rely on both. They keep no state of their own: they read and change the backend's
 * players, logs, settings, faults and sessions, and those that change something mostly reply with
 * the new state.
 */
import path from 'node:path';
import files from '@fastify/static';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Backend } from '../backend';
import { isOwnVisitor } from '../ownVisitors';
import type { Player } from '../player';
import { isFields } from '../records';
import { Refusal } from '../refusal';
import { shortened } from '../shortened';
import { flagsFor } from '../flags';
import { textFields } from '../textFields';

type Ask = {
  Querystring: { since?: string; playerId?: string; search?: string; count?: string };
  Params: { id: string };
  Body: Record<string, unknown>;
};

const API = '/console/api';
/** Without the kept answers, which are of no use to an operator. */
const shown = ({ lastAnswers: _answers, ...player }: Player) => player;
/**
 * Without `since`, or with text that is no number, the log is read from 0.
 */
const sinceOf = (query: Ask['Querystring']) => Number(query.since) || 0;
/**
 * Matches the loopback addresses: ::1, those starting with 127, and the same in their mapped form,
 * such as ::ffff:127.0.0.1.
 */
const isFromHere = ({ ip }: FastifyRequest) => /^(::1$|(::ffff:)?127\.)/.test(ip);
/** The referer may hold a sign-on code, and a cookie another program's session. */
const SECRET = /password|token|authentication|sessionid|credential|referer|cookie/i;
/**
 * Works on a copy, so the log itself keeps its values. A matching name loses its whole value at
 * any depth: `sessionId` becomes an empty string.
 */
const withoutSecrets = (log: object[]) =>
  JSON.parse(JSON.stringify(log, (name, value: unknown) => (SECRET.test(name) ? '' : value))) as object[];
/**
 * Anything but text or a number becomes empty, which the handlers treat as missing; the number 7
 * becomes "7".
 */
const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

/** The operator's console: an API for programs and a page for people. Its hooks hold for all routes of `server`. */
export const consoleRoutes = async (server: FastifyInstance, backend: Backend) => {
  const { players, sessions, requests, events, mails, faults } = backend;

  server.addHook('onRequest', async (request, reply) => {
    // In a frame of another site, a click that was meant for that site would land here.
    reply.header('x-frame-options', 'SAMEORIGIN');
    // Throwing in this early hook ends the request before its body is even parsed.
    if (!isOwnVisitor(request))
      throw new Refusal('The console answers only its own pages and programs on this machine.', 403);
  });

  // Runs after the body is parsed and before the handler, so it can replace both query and body.
  server.addHook('preValidation', async (request) => {
    request.query = textFields(request.query);
    if (request.method === 'GET') return;
    // Calls such as a reset may come without a body; an empty record lets the handlers read fields
    // from it all the same.
    if (request.body === undefined) request.body = {};
    if (!isFields(request.body)) throw new Refusal('Send a JSON record.', 400);
  });

  server.get<Ask>(`${API}/requests`, async (request) => {
    const log = requests.since(sinceOf(request.query));
    // With HOST=0.0.0.0 everybody in the network can read it.
    return isFromHere(request) ? log : withoutSecrets(log);
  });

  server.get<Ask>(`${API}/events`, async ({ query }) => events.since(sinceOf(query)));
  server.post<Ask>(`${API}/events`, async ({ body }) => {
    const [target, name] = [textOf(body.target), textOf(body.name)];
    if (!target || !name) throw new Refusal('Send a "target" and a "name".', 400);
    return events.add({ at: backend.now(), target, name, payload: shortened(body.payload) });
  });

  server.get<Ask>(`${API}/mails`, async ({ query }) => mails.since(sinceOf(query)));

  server.get<Ask>(`${API}/players`, async ({ query: { search = '', count } }) => {
    // An empty search is part of any text and so finds everybody.
    const words = search.trim().toLowerCase();
    const isFound = ({ id, name, email }: Player) =>
      [id, name, email].some((text) => text.toLowerCase().includes(words));
    // The cut comes after the filter, so `count` counts matches. A missing, zero or non-numeric
    // count becomes undefined, which keeps the whole list.
    return players
      .newestFirst()
      .filter(isFound)
      .slice(0, Number(count) || undefined)
      .map(shown);
  });
  server.get<Ask>(`${API}/players/:id`, async ({ params }) => shown(players.get(params.id)));
  server.patch<Ask>(`${API}/players/:id`, async ({ params, body }) => shown(players.edit(params.id, body)));

  server.post<Ask>(`${API}/commands`, async ({ body: { playerId, command } }) => {
    if (typeof command !== 'object' || command === null) throw new Refusal('Send a "command" record.', 400);
    return players.change(textOf(playerId), ({ commands }) => {
      // The command is spread after the generated `uuid`, so one that it brings along wins.
      commands.push({ uuid: crypto.randomUUID(), ...command });
      return { waiting: commands.length };
    });
  });

  server.get<Ask>(`${API}/flags`, async ({ query }) => flagsFor(backend, query.playerId));
  server.put<Ask>(`${API}/flags`, async ({ body: { playerId, flags } }) => {
    const id = textOf(playerId);
    // With a player id the flags are set for that player alone; without one they go into the
    // settings. The reply shows the flags that result for the same id.
    if (id) players.edit(id, { flags });
    else backend.changeSettings({ flags });
    return flagsFor(backend, id);
  });

  server.get(`${API}/settings`, async () => backend.settings);
  server.put<Ask>(`${API}/settings`, async ({ body }) => {
    backend.changeSettings(body);
    return backend.settings;
  });

  server.get(`${API}/faults`, async () => faults.list());
  server.post<Ask>(`${API}/faults`, async ({ body }) => {
    faults.add(body);
    return faults.list();
  });
  server.delete(`${API}/faults`, async () => {
    faults.clear();
    return faults.list();
  });

  server.get(`${API}/sessions`, async () => sessions.list());
  server.post<Ask>(`${API}/sessions/:id/expire`, async ({ params, body }) => {
    players.get(params.id);
    // Only the exact text "refuse" passes false here; an empty body passes true.
    sessions.expire(params.id, body?.restart !== 'refuse');
    return sessions.list();
  });

  server.post(`${API}/reset`, async () => {
    backend.reset();
    return { success: true };
  });

  // The plugin's additions to the reply object stay off, because they would clash with another
  // registration of it on the same server.
  await server.register(files, {
    root: path.join(__dirname, '../console'),
    prefix: '/console/',
    decorateReply: false,
    cacheControl: false,
  });
  // The closing slash matters: without it, relative links in the page would not resolve below
  // /console/.
  server.get('/console', (_request, reply) => reply.redirect('/console/'));
};
