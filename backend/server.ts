/*
 * Puts the whole back-end together on one Fastify server, with one `backend` that the routes
 * share. A request's body is parsed by `readBodies`, its route runs, and whatever is thrown on the
 * way becomes a JSON reply in the error handler. Parsers and hooks are added before the console's
 * scope is registered, because a scope inherits what its parent has at that moment. With `apiRoot`
 * set, the app's own routes go to a different router, while the rest stays as it is.
 */
import fastify, { type FastifyInstance } from 'fastify';
import { openBackend } from './backend';
import { makeRouter } from './router';
import { forwardingRouter } from './forwardingRouter';
import { loosenReplies } from './looseReplies';
import type { ServerOptions } from './options';
import { PICTURES_PATH } from './pictures';
import { Refusal } from './refusal';
import { accountRoutes } from './routes/account';
import { addressRoutes } from './routes/addresses';
import { serveAnalytics } from './routes/analytics';
import { assetRoutes } from './routes/assets';
import { serveBarcodes } from './routes/barcodes';
import { bonusRoutes } from './routes/bonuses';
import { commandRoutes } from './routes/commands';
import { cardRoutes } from './routes/cards';
import { consoleRoutes } from './routes/console';
import { dailyWheelRoutes } from './routes/dailyWheel';
import { deviceRoutes } from './routes/devices';
import { eventRoutes } from './routes/events';
import { favouriteRoutes } from './routes/favourites';
import { friendRoutes } from './routes/friends';
import { serveGameFiles } from './routes/gameFiles';
import { serveGames } from './routes/gamePages';
import { gameRoutes } from './routes/games';
import { guestLinkRoutes } from './routes/guestLinks';
import { guestRoutes } from './routes/guests';
import { helpDesk } from './routes/helpDesk';
import { identityRoutes } from './routes/identity';
import { inboxRoutes } from './routes/inbox';
import { initGameRoutes } from './routes/initGame';
import { legalRoutes } from './routes/legal';
import { levelRoutes } from './routes/levels';
import { lobbyRoutes } from './routes/lobby';
import { loginRoutes } from './routes/logins';
import { missionRoutes } from './routes/missions';
import { oneTimePasswordRoutes } from './routes/oneTimePasswords';
import { servePages } from './routes/pages';
import { passwordPages, passwordRoutes } from './routes/passwords';
import { propertyRoutes } from './routes/property';
import { rewardRoutes } from './routes/rewards';
import { shopRoutes } from './routes/shop';
import { signOnRoutes } from './routes/signOn';
import { signOnLinkRoutes } from './routes/signOnLinks';
import { signOnPages } from './routes/signOnPages';
import { signUpRoutes } from './routes/signUps';
import { spinRoutes } from './routes/spins';
import { startRoutes } from './routes/start';
import { storePages } from './routes/storePages';
import { videoRoutes } from './routes/videos';
import { storeRoutes } from './routes/store';
import { watchRequests } from './watchRequests';

/** What answers the calls of the app, in an own back-end too. */
export const ROUTES = [
  startRoutes,
  legalRoutes,
  guestRoutes,
  loginRoutes,
  signUpRoutes,
  signOnRoutes,
  passwordRoutes,
  oneTimePasswordRoutes,
  guestLinkRoutes,
  lobbyRoutes,
  commandRoutes,
  accountRoutes,
  propertyRoutes,
  cardRoutes,
  identityRoutes,
  signOnLinkRoutes,
  rewardRoutes,
  levelRoutes,
  gameRoutes,
  favouriteRoutes,
  initGameRoutes,
  spinRoutes,
  shopRoutes,
  bonusRoutes,
  dailyWheelRoutes,
  videoRoutes,
  missionRoutes,
  eventRoutes,
  inboxRoutes,
  friendRoutes,
  assetRoutes,
];
/** What stands for others than the operator: the stores' pages and the address service. */
const OUTSIDE = [storePages, addressRoutes];

/**
 * The greatest number of levels below the body itself at which a value may lie.
 */
const DEEPEST = 100;

/** "JSON.parse" reads any depth, but "JSON.stringify" runs out of stack: the log of requests could not be sent. */
const isTooDeep = (body: unknown) => {
  // Goes down level by level in a loop, since a recursive check could itself run out of stack. For
  // `{"a":1}` the layers are the object, then 1, then nothing, so the answer is false. A value 100
  // levels down still passes; one at 101 does not. An undefined body, as after a parse error, ends
  // the loop at once.
  let layer = [body];
  for (let depth = 0; layer.length > 0; depth += 1) {
    if (depth > DEEPEST) return true;
    layer = layer.flatMap((value) => (typeof value === 'object' && value !== null ? Object.values(value) : []));
  }
  return false;
};

const readBodies = (server: FastifyInstance) => {
  // Keeps Fastify's own protection: JSON with a `__proto__` key is an error, while a `constructor`
  // key is let through unchanged.
  const readJson = server.getDefaultJsonParser('error', 'ignore');
  server.removeContentTypeParser('application/json');
  // An empty body counts as `{}`, where Fastify's default parser would answer 400. This serves
  // clients that announce JSON but send nothing.
  server.addContentTypeParser<string>('application/json', { parseAs: 'string' }, (request, body, done) =>
    body === ''
      ? done(null, {})
      : readJson(request, body, (error, read) =>
          isTooDeep(read) ? done(new Refusal('This JSON is nested too deeply.', 400)) : done(error, read),
        ),
  );
  // All values arrive as texts, and of a repeated name the last one wins: `a=1&a=2` gives `{ a:
  // '2' }`.
  server.addContentTypeParser('application/x-www-form-urlencoded', { parseAs: 'string' }, (_request, body, done) =>
    done(null, Object.fromEntries(new URLSearchParams(String(body)))),
  );
  // Takes the types that have no parser of their own and hands over the raw bytes. Without it
  // Fastify would refuse them with 415.
  server.addContentTypeParser('*', { parseAs: 'buffer' }, (_request, body, done) => done(null, body));
};

/** The local back-end: the API, the pictures, the browser build and the console at one address. */
export const makeServer = async (options: ServerOptions = {}): Promise<FastifyInstance> => {
  // Closing the server also ends connections that are kept alive, which `close()` could otherwise
  // wait for. Bodies may have 20 MiB instead of Fastify's default of 1 MiB.
  const server = fastify({ forceCloseConnections: true, bodyLimit: 20 * 1024 * 1024 });
  const backend = openBackend(options);

  readBodies(server);
  server.setErrorHandler((error, _request, reply) => {
    if (error instanceof Refusal) return reply.code(error.status).send(error.reply);
    // Fastify's own errors carry a status, such as 413 for a body over the limit. An error without
    // one is unexpected: it counts as 500 and is logged.
    const { statusCode = 500, message } = error as Error & { statusCode?: number };
    if (statusCode >= 500) console.error(error);
    return reply.code(statusCode).send({ success: false, error: message });
  });
  watchRequests(server, backend);
  loosenReplies(server, backend);
  // Public files. A browser build that another server delivers reads the texts among them.
  server.addHook('onRequest', async ({ routeOptions }, reply) => {
    // `routeOptions.url` is the pattern of the matched route, not the address as requested. It is
    // undefined when no route matches, and then the header is left out.
    if (routeOptions.url?.startsWith(`${PICTURES_PATH}/`)) reply.header('access-control-allow-origin', '*');
  });

  const router = makeRouter(server, backend);
  // Only the routes in `ROUTES` change hands with `apiRoot`. Those in `OUTSIDE` get the local
  // router in both cases.
  const operator = options.apiRoot ? forwardingRouter(options.apiRoot, server, backend) : router;
  for (const routes of ROUTES) routes(operator);
  for (const routes of OUTSIDE) routes(router);
  // In a scope of their own, so that the console's guard belongs to these routes, however their address is spelled.
  await server.register(async (scope) => {
    await consoleRoutes(scope, backend);
    deviceRoutes(scope, backend);
    storeRoutes(scope, backend);
  });
  // These pages and files are given the server itself and not `operator`, so they are registered
  // here with or without `apiRoot`.
  signOnPages(server, backend);
  passwordPages(server, backend);
  helpDesk(server, backend);
  serveAnalytics(server, backend);
  serveBarcodes(server);
  serveGameFiles(server);
  await serveGames(server);
  await servePages(server, options);
  return server;
};
