import path from 'node:path';
import files from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import { addressOf } from '../router';
import type { ServerOptions } from '../options';
import { PICTURE_FOLDERS, PICTURES_PATH } from '../pictures';
import { Refusal } from '../refusal';
import { serveIcons } from './icons';

/** A proxied Metro socket would not recover from a restart of this server, so the page connects to Metro directly. */
const straightToMetro = (metro: string) => `
globalThis.WebSocket = new Proxy(WebSocket, {
  construct: (Socket, [address, ...rest]) =>
    new Socket(String(address).replace(/^ws:..[^/]+(?=.(hot|message)\\b)/, ${JSON.stringify(new URL(metro).origin.replace('http', 'ws'))}), ...rest),
});`;

/** The settings that the browser build reads before it starts. */
const pageSettings = (address: string, { metro, device }: ServerOptions) => {
  const help = `${address}/help`;
  const buildConfig = {
    API_ROOT: address,
    CDN_ROOT: `${address}${PICTURES_PATH}`,
    HELP_LINK: help,
    ZENDESK_URL: help,
    APP_STORE_LOCATION: `${address}/store/ios`,
    GOOGLE_PLAY_STORE_LOCATION: `${address}/store/android`,
    ADDRESS_LOOKUP_ROOT: address,
    NETENT_INCLUSION_SCRIPT: `${address}/games/netent.js`,
  };
  return `globalThis.pageSettings = ${JSON.stringify({ device, buildConfig })};${metro ? straightToMetro(metro) : ''}\n`;
};

const WAITING =
  '<!doctype html><meta http-equiv="refresh" content="1"><title>One moment</title>Metro is not ready yet.';

/** Proxies requests to Metro, with their bodies unparsed. */
const handOn = async (server: FastifyInstance, { metro }: { metro: string }) => {
  server.removeAllContentTypeParsers();
  await server.register(import('@fastify/http-proxy'), {
    upstream: metro,
    replyOptions: { onError: (reply) => void reply.code(503).type('text/html').send(WAITING) },
  });
};

/** Built files have a content hash in their name. */
const HASHED = /[.-][0-9a-f]{32}(@\dx)?\.\w+$/;
const setHeaders = (reply: { setHeader(name: string, value: string): void }, file: string) => {
  reply.setHeader('cache-control', HASHED.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache');
  // Otherwise a site that has opened the app in a window can send it another player's code during a sign-on.
  if (file.endsWith('.html')) reply.setHeader('cross-origin-opener-policy', 'same-origin-allow-popups');
};

/** The pictures, and the browser build from its folder or from Metro. */
export const servePages = async (server: FastifyInstance, options: ServerOptions) => {
  const { pages, metro } = options;
  const nothingHere = async () => {
    throw new Refusal('There is nothing at this address.', 404);
  };
  // An unknown call gets a 404, not the app's page.
  server.get('/v2/*', nothingHere);

  server.get('/page-settings.js', (request, reply) =>
    reply
      .type('text/javascript')
      .header('cache-control', 'no-store')
      .send(pageSettings(addressOf(request), options)),
  );
  serveIcons(server);
  await server.register(files, {
    root: PICTURE_FOLDERS,
    prefix: `${PICTURES_PATH}/`,
    cacheControl: false,
    setHeaders,
  });

  if (!pages || metro) server.setNotFoundHandler(nothingHere);
  if (metro) await server.register(handOn, { metro });
  else if (pages) {
    const root = path.resolve(pages);
    await server.register(files, { root, decorateReply: false, cacheControl: false, setHeaders });
    server.setNotFoundHandler((request, reply) => {
      const isVisit = request.method === 'GET' && request.headers.accept?.includes('text/html') === true;
      if (!isVisit || path.extname(request.url.split('?')[0]!)) return nothingHere();
      return reply.header('cache-control', 'no-cache').sendFile('index.html', root);
    });
  }
};
