/*
 * Signs a new guest in through Fastify's `inject`, which needs no open port, and returns the
 * guest's ids with two helpers that send further requests.
 */
import type { FastifyInstance } from 'fastify';

type Reply = Record<string, unknown> & {
  0: Record<string, unknown>;
  3: Record<string, string>;
  7: Record<string, number>;
  8: Record<string, { uuid?: string }>;
};

/** A guest on the server under test, who sends requests as the app does. */
export const testGuest = async (server: FastifyInstance) => {
  const login = await server.inject({ method: 'POST', url: '/v2/guestlogin/' });
  const { playerId, sessionId, restartToken } = login.json<Record<'playerId' | 'sessionId' | 'restartToken', string>>();
  // The presence of `fields` picks the method: even an empty object makes a POST. The default
  // token stays that of the first log-in, whatever a restart answers, so a test passes any other
  // token itself.
  const ask = async (url: string, fields?: Record<string, string>, token = sessionId) => {
    const reply = await server.inject({
      method: fields ? 'POST' : 'GET',
      url,
      headers: { authentication: token, 'content-type': 'application/x-www-form-urlencoded' },
      payload: fields && new URLSearchParams(fields).toString(),
    });
    return { status: reply.statusCode, body: reply.json<Reply>() };
  };
  const restart = (token = restartToken) => ask('/v2/restartsession/', { restarttoken: token });
  return { playerId, sessionId, restartToken, ask, restart };
};
