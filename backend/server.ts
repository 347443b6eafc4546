import fastify, { type FastifyInstance } from 'fastify';
import type { ServerOptions } from './options';
import { servePages } from './routes/pages';
import { startRoutes } from './routes/start';

/** The local back-end: the app's peer, its pictures, the browser build and the console at one address. */
export const makeServer = async (options: ServerOptions = {}): Promise<FastifyInstance> => {
  const server = fastify({ forceCloseConnections: true });
  server.addContentTypeParser('application/x-www-form-urlencoded', { parseAs: 'string' }, (_request, body, done) =>
    done(null, Object.fromEntries(new URLSearchParams(String(body)))),
  );
  startRoutes(server);
  await servePages(server, options);
  return server;
};
