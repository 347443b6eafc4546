import path from 'node:path';
import proxy from '@fastify/http-proxy';
import files from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import type { ServerOptions } from '../options';

const PICTURES = path.join(__dirname, '../pictures');

/** Metro's socket breaks for good when this server restarts, so the page talks to Metro itself. */
const straightToMetro = (metro: string) => `
globalThis.WebSocket = new Proxy(WebSocket, {
  construct: (Socket, [address, ...rest]) =>
    new Socket(String(address).replace(/^ws:..[^/]+(?=.(hot|message)\\b)/, ${JSON.stringify(metro.replace(/^http/, 'ws').replace(/\/$/, ''))}), ...rest),
});`;

/** The browser build (from its folder, or from Metro), what it must know before it starts, and the pictures. */
export const servePages = async (server: FastifyInstance, { pages, metro, device }: ServerOptions) => {
  server.get('/page-settings.js', (request, reply) => {
    const address = `${request.protocol}://${request.host}`;
    const help = `${address}/help`;
    const texts = { API_ROOT: address, CDN_ROOT: `${address}/cdn`, HELP_LINK: help, ZENDESK_URL: help };
    return reply
      .type('text/javascript')
      .header('cache-control', 'no-store')
      .send(`globalThis.pageSettings = ${JSON.stringify({ device, texts })};${metro ? straightToMetro(metro) : ''}\n`);
  });

  await server.register(files, { root: PICTURES, prefix: '/cdn/', wildcard: true });

  if (metro) {
    await server.register(proxy, { upstream: metro });
    return;
  }
  if (!pages) return;
  await server.register(files, {
    root: path.resolve(pages),
    decorateReply: false,
    wildcard: true,
    cacheControl: false,
    setHeaders: (reply, file) => {
      // Names of built files carry a hash of what they hold.
      const isHashed = /[.-][0-9a-f]{32}\.\w+$/.test(file);
      reply.setHeader('cache-control', isHashed ? 'public, max-age=31536000, immutable' : 'no-cache');
    },
  });
  server.setNotFoundHandler((request, reply) => {
    const isVisit = request.method === 'GET' && request.headers.accept?.includes('text/html');
    if (isVisit) return reply.header('cache-control', 'no-cache').sendFile('index.html', path.resolve(pages));
    return reply.code(404).send({ success: false, error: 'There is nothing at this address.' });
  });
};
