import type { FastifyInstance, FastifyRequest } from 'fastify';
import { requestRules } from '#/shared/endpoints';
import type { Backend } from './backend';
import { envelope } from './envelope';
import { type Answer, type CopyKey, copyKeyOf } from './keptAnswers';
import type { Player } from './player';
import { Refusal } from './refusal';
import { type TextFields, textFields } from './textFields';

declare module 'fastify' {
  interface FastifyRequest {
    /** The player of the request's session. */
    playerId: string | null;
    /** The session token that it came with, valid or not. */
    token: string;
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
  /**
   * The address at which the connection has reached this server. Links in mails use it: a request can claim to be for
   * any host.
   */
  home: string;
};
/** `player` is a mutable copy: it is saved when the handler returns, and discarded when it throws. */
export type PlayerCall = Call & { player: Player; token: string };

type Methods<In> = Record<'get' | 'post' | 'delete', (path: string, handler: (call: In) => unknown) => void>;

export const addressOf = (request: FastifyRequest) => `${request.protocol}://${request.host}`;

const homeOf = ({ socket: { localAddress = '127.0.0.1', localPort = 80 } }: FastifyRequest) => {
  const host = localAddress.replace(/^::ffff:/, '');
  return `http://${host.includes(':') ? `[${host}]` : host}:${localPort}`;
};

const callOf = (request: FastifyRequest): Call => ({
  get fields() {
    return textFields(request.body);
  },
  body: request.body,
  query: textFields(request.query),
  params: request.params as Call['params'],
  address: addressOf(request),
  home: homeOf(request),
});

const whoAsks = ({ playerId }: FastifyRequest) => {
  if (playerId === null) throw new Refusal('Your session has ended. Please sign in again.', 401);
  return playerId;
};

const answerOf = (body: unknown, status = 200): Answer => ({ status, body });
const refusalIn = (error: unknown) => {
  if (error instanceof Refusal) return error;
  throw error;
};

/**
 * The three ways to register a route. Handlers are synchronous, so nothing else changes the player meanwhile. A changing
 * request that arrives again is not done again: it gets the first answer.
 */
export const makeRouter = (server: FastifyInstance, backend: Backend) => {
  const { players, answers, inOneStep } = backend;

  type Handler<In> = (call: In) => unknown;
  const methodsFor = <In>(
    answerTo: (request: FastifyRequest, handler: Handler<In>, copyKey?: CopyKey) => Answer,
  ): Methods<In> => {
    const on = (method: 'GET' | 'POST' | 'DELETE') => (url: string, handler: Handler<In>) =>
      void server.route({
        method,
        url,
        async handler(request, reply) {
          const copyKey = copyKeyOf(request);
          const first = copyKey && answers.find(copyKey);
          const answer = first || inOneStep(() => answerTo(request, handler, copyKey));
          if (copyKey && !first) answers.add(copyKey, answer);
          return reply.code(answer.status).send(answer.body);
        },
      });
    return { get: on('GET'), post: on('POST'), delete: on('DELETE') };
  };

  /** For a player with a session. */
  const playerMethods = (
    accept: (player: Player, result: unknown) => Answer,
    refuse: (player: Player, refusal: Refusal) => Answer,
  ) =>
    methodsFor<PlayerCall>((request, handler, copyKey) => {
      const id = whoAsks(request);
      const change = (step: (player: Player) => Answer) =>
        players.change(id, step, (player, answer) => {
          // Saved in one write with the payment, so that a restart between two copies cannot pay twice.
          if (copyKey && requestRules(request.method, request.url).isPayment) answers.addTo(player, copyKey, answer);
        });
      try {
        return change((player) =>
          accept(player, handler(Object.assign(callOf(request), { player, token: request.token }))),
        );
      } catch (error) {
        const refusal = refusalIn(error);
        return change((player) => refuse(player, refusal));
      }
    });

  return {
    backend,
    /** Serves an HTML page. */
    page: (url: string, html: () => string) =>
      void server.get(url, (_request, reply) => reply.type('text/html; charset=utf-8').send(html())),
    /** Needs no session. The handler's result is the reply. */
    anyone: methodsFor<Call>((request, handler) => {
      try {
        return answerOf(handler(callOf(request)));
      } catch (error) {
        const { reply, status } = refusalIn(error);
        return answerOf(reply, status);
      }
    }),
    /** Needs a session. The handler's result is the reply. */
    service: playerMethods(
      (_player, result) => answerOf(result),
      (_player, { reply, status }) => answerOf(reply, status),
    ),
    /** Needs a session. The handler's result goes into the first slot of the envelope. */
    signedIn: playerMethods(
      (player, result) => answerOf(envelope(player, result)),
      // Callers look for a refusal either in the first slot or at the top level.
      (player, { reply }) => answerOf({ ...envelope(player, reply), ...reply }),
    ),
  };
};

export type Router = ReturnType<typeof makeRouter>;
