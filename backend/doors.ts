import type { FastifyInstance, FastifyRequest } from 'fastify';
import { HEADER } from '../src/services/http/httpConstants';
import type { Backend } from './backend';
import { envelope } from './envelope';
import type { Player } from './player';
import { Refusal } from './refusal';
import { type TextFields, textFields } from './textFields';

declare module 'fastify' {
  interface FastifyRequest {
    /** The player of the request's session. */
    playerId: string | null;
  }
}

export type Call = {
  /** The body's fields. Reading them refuses a body with anything but strings, numbers and booleans. */
  fields: TextFields;
  /** The raw body, for a handler that takes nested JSON or a file and validates it itself. */
  body: unknown;
  query: TextFields;
  params: Readonly<Record<string, string>>;
  /** This server's origin as the app sees it: "http://127.0.0.1:4000". */
  address: string;
  /** The id that the app gives each request. A request that the network layer resends keeps it. */
  requestId?: string;
};
/** `player` is a mutable copy: it is saved when the handler returns, and discarded when it throws. */
export type PlayerCall = Call & { player: Player };

type Door<In> = Record<'get' | 'post' | 'delete', (path: string, handler: (call: In) => unknown) => void>;

export const addressOf = (request: FastifyRequest) => `${request.protocol}://${request.host}`;

const callOf = (request: FastifyRequest): Call => ({
  get fields() {
    return textFields(request.body);
  },
  body: request.body,
  query: textFields(request.query),
  params: request.params as Call['params'],
  address: addressOf(request),
  requestId: request.headers[HEADER.REQUEST_ID.toLowerCase()] as string | undefined,
});

const whoAsks = ({ playerId }: FastifyRequest) => {
  if (playerId === null) throw new Refusal('Your session has ended. Please sign in again.', 401);
  return playerId;
};

/** The three ways to register a route. Handlers are synchronous, so nothing else changes the player meanwhile. */
export const openDoors = (server: FastifyInstance, backend: Backend) => {
  const door = <In>(answer: (request: FastifyRequest, handler: (call: In) => unknown) => unknown): Door<In> => {
    const on = (method: 'GET' | 'POST' | 'DELETE') => (url: string, handler: (call: In) => unknown) =>
      void server.route({ method, url, handler: async (request) => answer(request, handler) });
    return { get: on('GET'), post: on('POST'), delete: on('DELETE') };
  };

  return {
    backend,
    /** Serves an HTML page. */
    page: (url: string, html: () => string) =>
      void server.get(url, (_request, reply) => reply.type('text/html; charset=utf-8').send(html())),
    /** Needs no session. The handler's result is the reply. */
    anyone: door<Call>((request, handler) => handler(callOf(request))),
    /** Needs a session. The handler's result is the reply. */
    service: door<PlayerCall>((request, handler) =>
      backend.players.change(whoAsks(request), (player) => handler(Object.assign(callOf(request), { player }))),
    ),
    /** Needs a session. The handler's result goes into the first slot of the envelope. */
    signedIn: door<PlayerCall>((request, handler) => {
      const id = whoAsks(request);
      let result: unknown;
      let refusal = {};
      try {
        result = backend.players.change(id, (player) => handler(Object.assign(callOf(request), { player })));
      } catch (error) {
        if (!(error instanceof Refusal)) throw error;
        // Callers look for a refusal either in the first slot or at the top level.
        result = refusal = error.reply;
      }
      return backend.players.change(id, (player) => ({ ...envelope(player, result), ...refusal }));
    }),
  };
};

export type Doors = ReturnType<typeof openDoors>;
