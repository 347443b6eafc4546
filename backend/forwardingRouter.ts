/*
 * Answers calls by sending them to another back-end and relaying its reply. Each route first saves
 * the raw body, before Fastify parses it, and the handler then sends those bytes with the same
 * method and URL. Every kind of route shares the same registration, so no session is checked here.
 */
import { Readable } from 'node:stream';
import { buffer } from 'node:stream/consumers';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import type { Backend } from './backend';
import type { Router } from './router';
import { Refusal } from './refusal';

/** Headers that belong to this connection, and those that only a browser adds. */
const NOT_HANDED_ON =
  /^(host|connection|content-length|transfer-encoding|accept-encoding|origin|referer|cookie|sec-.*)$/;

const headersOf = ({ headers }: FastifyRequest) =>
  Object.entries({ ...headers, via: '1.1 browser-build' }).flatMap(([name, value]) =>
    NOT_HANDED_ON.test(name) || value === undefined ? [] : [[name, String(value)] as [string, string]],
  );

/** A router that hands every call on to another back-end, byte for byte, as if it came from a phone. */
export const forwardingRouter = (root: string, server: FastifyInstance, backend: Backend): Router => {
  // Weak keys let a body be freed together with its request.
  const bodies = new WeakMap<FastifyRequest, Uint8Array<ArrayBuffer>>();

  const handOn = async (request: FastifyRequest, reply: FastifyReply) => {
    const { method, url, headers } = request;
    // Every call handed on carries `via`, so one that comes back here stops at once instead of
    // circling.
    if (headers.via) throw new Refusal(`API_ROOT names this server itself: ${root}.`, 508);
    // `fetch` throws when a GET has a body.
    const body = method === 'GET' ? undefined : bodies.get(request);
    // An error status such as 404 does not make `fetch` reject, so it is relayed like any other
    // reply.
    const answer = await fetch(root + url, { method, headers: headersOf(request), body, redirect: 'manual' }).catch(
      () => {
        throw new Refusal(`Nothing answers at ${root}.`, 502);
      },
    );
    // `fetch` has already decompressed the body, so the reply's original encoding and length
    // headers would no longer fit.
    for (const name of ['content-type', 'date']) {
      const value = answer.headers.get(name);
      if (value) reply.header(name, value);
    }
    return reply.code(answer.status).send(Buffer.from(await answer.arrayBuffer()));
  };

  const on = (method: 'GET' | 'POST' | 'DELETE') => (url: string) =>
    void server.route({
      method,
      url,
      async preParsing(request, _reply, payload) {
        const body = new Uint8Array(await buffer(payload));
        bodies.set(request, body);
        // Reading the payload used it up, so the parser gets a new stream of the same bytes.
        return Readable.from([Buffer.from(body)], { objectMode: false });
      },
      handler: handOn,
    });
  const methods = { get: on('GET'), post: on('POST'), delete: on('DELETE') };
  return { backend, page: methods.get, anyone: methods, service: methods, signedIn: methods };
};
