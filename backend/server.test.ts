/** @jest-environment node */
import { request } from 'node:http';
import { networkInterfaces } from 'node:os';
import { Validator } from '@cfworker/json-schema';
import type { FastifyInstance } from 'fastify';
import { getSchema } from '#/services/http/replySchemas';
import { Endpoints } from '#/shared/endpoints';
import { makeServer } from './server';
import { testGuest } from './testGuest';

let server: FastifyInstance;
beforeEach(async () => {
  // Each test gets a back-end of its own. Tests that count players or list requests rely on
  // starting with none.
  server = await makeServer();
});
afterEach(() => server.close());

const edit = (id: string, payload: object) =>
  server.inject({ method: 'PATCH', url: `/console/api/players/${id}`, payload });
const operator = (method: 'PUT' | 'POST', url: string, payload: object) =>
  server.inject({ method, url: `/console/api/${url}`, payload });

/**
 * Defaults for the table below: the whole body is checked, and nothing is added to the endpoint. A
 * row overrides them where the schema describes only a part of the reply, or where the path ends
 * with the player's id.
 */
const whole = (body: object) => body;
const ofPlayer = (id: string) => `/${id}`;
test.each([
  { endpoint: Endpoints.GET_FB_APP_ID },
  { endpoint: Endpoints.TERMS_AND_CONDITIONS },
  { endpoint: Endpoints.PROGRESSIVE_JACKPOTS },
  { endpoint: Endpoints.PROPERTIES, part: (body: Record<0, object>) => body[0] },
  { endpoint: Endpoints.GET_GAME_ROOMS },
  { endpoint: Endpoints.MISSIONS_PLAYER, rest: ofPlayer },
  { endpoint: Endpoints.EVENTS_PLAYER, rest: ofPlayer },
  { endpoint: Endpoints.FRIENDS_INVITE },
])('the reply of $endpoint has the form that the app checks', async ({ endpoint, rest = () => '', part = whole }) => {
  const { ask, playerId } = await testGuest(server);
  const { status, body } = await ask(endpoint + rest(playerId));
  expect(status).toBe(200);
  // The `false` stops the validator from ending at the first mismatch. Comparing the errors with
  // an empty list, not just a flag, makes a failed test print all that is wrong with the reply.
  expect(new Validator(getSchema(endpoint, 'GET')!, '7', false).validate(part(body)).errors).toEqual([]);
});

test('calls for players are refused without a session, with an unknown and with an ended one', async () => {
  const { ask, playerId } = await testGuest(server);
  expect((await ask('/v2/getplayerprofile/', undefined, '')).status).toBe(401);
  expect((await ask('/missions/player/1', undefined, 'made-up')).status).toBe(401);
  expect((await ask('/v2/getplayerprofile/')).status).toBe(200);
  // With "allow" the session loses only its request token; its restart token would still work. The
  // next call must be refused all the same.
  await operator('POST', `sessions/${playerId}/expire`, { restart: 'allow' });
  expect((await ask('/v2/getplayerprofile/')).body).toMatchObject({ success: false, error: expect.any(String) });
});

test('a restart goes on with the same player under new tokens and kills the old ones', async () => {
  const { ask, restart, playerId, sessionId } = await testGuest(server);
  const { body } = await restart();
  // Relies on the order of the reply's values: request token, restart token, player id.
  const [token, restartToken, id] = Object.values(body) as unknown as string[];
  expect(id).toBe(playerId);
  expect(token).not.toBe(sessionId);
  expect((await ask('/v2/getplayerprofile/')).status).toBe(401);
  expect((await ask('/v2/getplayerprofile/', undefined, token)).body[0].playerId).toBe(playerId);
  // This must come after the call with the new token. Until a new session is first used, the
  // restart token that made it stays valid, so without that call the old one would still be
  // accepted here.
  expect((await restart()).status).toBe(401);
  expect((await restart(restartToken)).status).toBe(200);
});

test('a restart whose reply is lost can be repeated: the same player, the same coins', async () => {
  const { ask, restart, playerId } = await testGuest(server);
  await edit(playerId, { coins: 777_000 });
  // The work is done and only the reply is cut, twice. Each lost restart replaces the session by
  // one that remembers the same former restart token, so the third call with that token still
  // finds the newest session.
  await operator('POST', 'faults', { path: Endpoints.RESTART_SESSION, drop: 'reply', times: 2 });
  // The cut call may reject; `allSettled` lets the test go on either way.
  await Promise.allSettled([restart()]);
  await Promise.allSettled([restart()]);
  const [token] = Object.values((await restart()).body) as unknown as string[];
  expect((await ask('/v2/getplayerprofile/', undefined, token)).body).toMatchObject({
    0: { playerId },
    3: { 0: '777000' },
  });
});

// Values of the wrong type must end in a 400 and not in a failure inside a handler. A name that is
// repeated in a query, as in `t=a&t=b`, arrives as a list instead of a text.
test.each<['GET' | 'POST', string, object?]>([
  ['POST', Endpoints.LOGIN, { email: null }],
  ['POST', Endpoints.CREATE_USER, { email: ['a'], password: {} }],
  ['POST', Endpoints.RESTART_SESSION, { restarttoken: {} }],
  ['POST', Endpoints.SUBMIT_BONUSABLE_LINK, { blink_id: [] }],
  ['POST', '/games/spin', { key: null }],
  ['POST', '/sign-on', { email: null }],
  ['POST', '/new-password?i=1&t=a&t=b', { password: 'my-secret' }],
  ['GET', `${Endpoints.ASSETS}/packages?packageIds=a&packageIds=b`, undefined],
])('%s %s with %j is refused for its shape', async (method, url, payload) => {
  const { sessionId } = await testGuest(server);
  // The valid session is sent along so that no route can refuse with 401 before it looks at the
  // shape.
  expect((await server.inject({ method, url, payload, headers: { authentication: sessionId } })).statusCode).toBe(400);
});

test("the console lists the jackpots call, but not what a game's page asks", async () => {
  const { ask } = await testGuest(server);
  await ask(Endpoints.PROGRESSIVE_JACKPOTS);
  // The key is unknown, so this call is refused, but it did reach the server. The list must hold
  // just the guest login made by `testGuest` and the jackpots call, in this order.
  await ask('/games/purse', { key: 'none' });
  const listed = (await server.inject('/console/api/requests')).json<{ path: string }[]>();
  expect(listed.map(({ path }) => path)).toEqual([Endpoints.GUEST_LOGIN, Endpoints.PROGRESSIVE_JACKPOTS]);
});

/** The loopback address, or better one that other devices in the network can reach. */
const ownAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .findLast((own) => own?.family === 'IPv4')!.address;

test('a mailed link leads to where the request came in, whatever host it named', async () => {
  const { ask } = await testGuest(server);
  const payload = { email: 'ada@example.com', password: 'secret-1' };
  // Gives the guest an email address first; without an account under it there would be nobody to
  // mail.
  await ask(Endpoints.LINK_GUEST_ACCOUNT_EMAIL, payload);
  // Needs a real connection, because an injected request does not arrive at any network address.
  // Port 0 lets the system choose a free one.
  const { port } = new URL(await server.listen({ port: 0, host: '0.0.0.0' }));
  const home = `http://${ownAddress()}:${port}`;
  // Both headers name a foreign host. The link must still be built from the address and port that
  // the connection reached.
  const headers = { 'content-type': 'application/json', host: 'evil.example', 'x-forwarded-host': 'evil.example' };
  await new Promise((done) => {
    const send = { method: 'POST', agent: false, headers };
    request(home + Endpoints.FORGOT_PASSWORD, send, (reply) => done(reply.resume())).end(JSON.stringify(payload));
  });
  const [mail] = (await server.inject('/console/api/mails')).json<{ text: string }[]>();
  expect(mail!.text).toContain(`${home}/new-password?`);
});

test('an ended session can be restarted only where the operator allows it', async () => {
  const { restart, playerId } = await testGuest(server);
  // Unlike "allow", "refuse" takes the restart token away too, so the exchange finds no session
  // and answers 401.
  await operator('POST', `sessions/${playerId}/expire`, { restart: 'refuse' });
  expect((await restart()).status).toBe(401);
});

test('every reply tells the balances and the progress as they are then, also a refusal', async () => {
  const { ask, playerId } = await testGuest(server);
  await edit(playerId, { coins: 1234, loyalty: 7, xp: 400 });
  // `toString` is a name that every plain object inherits. A careless lookup among the bonus links
  // would find that function and take it for a link. In the reply, key 3 holds the balances as
  // texts, with coins under 0 and loyalty under 2, and key 7 holds the progress.
  const { body } = await ask('/v2/submitbonusablelink/', { blink_id: 'toString', blink_hash: '' });
  expect(body).toMatchObject({ success: false, 0: { success: false }, 3: { 0: '1234', 2: '7' }, 7: { xp: 400 } });
});

test('a bonus link pays once, and only with its own hash', async () => {
  const { ask, playerId } = await testGuest(server);
  await edit(playerId, { coins: 100 });
  await operator('PUT', 'settings', { bonusLinks: { 9: { hash: 'h', currency: 'coins', amount: 50 } } });
  const submit = async (hash: string) => {
    const { body } = await ask('/v2/submitbonusablelink/', { blink_id: '9', blink_hash: hash });
    return [body[0].success, body[3][0]];
  };
  // From 100 coins, the wrong hash leaves 100, the right one adds 50 to make 150, and the second
  // try with the right one is refused and leaves 150. The wrong try must not use the link up.
  expect(await submit('wrong')).toEqual([false, '100']);
  expect(await submit('h')).toEqual([true, '150']);
  expect(await submit('h')).toEqual([false, '150']);
});

test('levels rise by XP alone, once, and open their games', async () => {
  const { ask, playerId } = await testGuest(server);
  const isOpen = async (at: number) => {
    const rooms = (await ask('/v2/getgamerooms')).body[0] as { slots: { games: Record<string, string>[] }[] };
    // Looks at one game in the first group of the first room. Its entry under key 4 is the text
    // "true" or "false", not a boolean.
    return rooms.slots[0]!.games[at]![4];
  };
  expect((await ask('/v2/levelup/')).body).toMatchObject({ 0: { 1: { c: 0 } }, 3: { 0: '100000' }, 7: { level: 1 } });
  expect(await isOpen(2)).toBe('false');
  // Raises the XP only. The level and its coins follow with the next call of `levelup`: 100,000 +
  // 25,000 = 125,000.
  await edit(playerId, { xp: 3000 });
  const { body } = await ask('/v2/levelup/');
  expect(body).toMatchObject({
    0: { 0: 3000, 1: { currentLevel: 3, c: 25_000 } },
    3: { 0: '125000' },
    7: { level: 3 },
  });
  // The same XP again must not pay the 25,000 a second time.
  expect((await ask('/v2/levelup/')).body[3][0]).toBe('125000');
  expect(await isOpen(2)).toBe('true');
});

test('a server command comes with the next reply and no other', async () => {
  const { ask, playerId } = await testGuest(server);
  await operator('POST', 'commands', { playerId, command: { actionType: 'DISPLAY_TOOLTIP', uuid: 'a' } });
  // Key 8 carries the waiting commands, numbered from 0. Delivery removes them, so the second
  // reply has an empty object there.
  expect((await ask('/v2/getplayerprofile/')).body[8]).toEqual({ 0: { actionType: 'DISPLAY_TOOLTIP', uuid: 'a' } });
  expect((await ask('/v2/getplayerprofile/')).body[8]).toEqual({});
});

test("nobody reads another player's missions", async () => {
  const { ask } = await testGuest(server);
  const other = await testGuest(server);
  // The other player exists, and the same path answers 200 for one's own id, so the 404 comes from
  // asking for somebody else's.
  expect((await ask(`/missions/player/${other.playerId}`)).status).toBe(404);
});

test('news come with each start, and on the way back to the lobby only when they are new', async () => {
  const { ask } = await testGuest(server);
  const newsOf = async (url: string, fields?: Record<string, string>) =>
    Object.values((await ask(url, fields)).body[0].welcomeItems as object).map(({ image }) => image);
  await operator('PUT', 'settings', { news: [{ image: 'a.png' }] });
  expect(await newsOf('/v2/initapp/', {})).toEqual(['a.png']);
  // The start has already delivered a.png, so nothing is new. Once b.png is added, this call
  // brings b.png alone, while another start brings both again.
  expect(await newsOf('/v2/getCampaignData/')).toEqual([]);
  await operator('PUT', 'settings', { news: [{ image: 'a.png' }, { image: 'b.png' }] });
  expect(await newsOf('/v2/getCampaignData/')).toEqual(['b.png']);
  expect(await newsOf('/v2/initapp/', {})).toEqual(['a.png', 'b.png']);
});

describe('faults', () => {
  test('answer as often as asked, for the path and what lies below it', async () => {
    const { ask } = await testGuest(server);
    await operator('POST', 'faults', {
      method: 'GET',
      path: '/assets',
      times: 2,
      status: 503,
      body: { error: 'gone' },
    });
    const asked = [
      await ask('/assets/packages'),
      await ask('/v2/getUrls'),
      await ask('/assets/x'),
      await ask('/assets/packages'),
    ];
    // The first and third calls use up the two faults. `/v2/getUrls` lies outside the path and
    // uses up none, and the fourth call is answered normally again.
    expect(asked.map(({ status }) => status)).toEqual([503, 200, 503, 200]);
    expect(asked[0]!.body).toEqual({ error: 'gone' });
  });

  test('cut the line before or after the work', async () => {
    // Listens on a real port, since a cut line shows as Node's "socket hang up" only on a real
    // connection.
    const address = await server.listen({ port: 0, host: '127.0.0.1' });
    const headers = { 'content-type': 'application/x-www-form-urlencoded' };
    const login = () =>
      new Promise((resolve, reject) => {
        request(`${address}/v2/guestlogin/`, { method: 'POST', agent: false, headers }, (reply) => {
          resolve(reply.statusCode);
          reply.resume();
        })
          .on('error', reject)
          .end('platform=android');
      });
    const players = async () => (await server.inject('/console/api/players')).json<object[]>().length;
    // `true` cuts before the work, so no player is made; 'reply' cuts after it, so one player
    // exists although the caller saw the same error. Without `times` a fault strikes once, which
    // is why the last login succeeds.
    await operator('POST', 'faults', { path: '/v2/guestlogin/', drop: true });
    await expect(login()).rejects.toThrow('socket hang up');
    expect(await players()).toBe(0);
    await operator('POST', 'faults', { path: '/v2/guestlogin/', drop: 'reply' });
    await expect(login()).rejects.toThrow('socket hang up');
    expect(await players()).toBe(1);
    expect(await login()).toBe(200);
  });
});

test('the page learns the address under which it was asked for', async () => {
  // The port appears only in the host header, so here, unlike in mailed links, the header decides.
  // `no-store` keeps a browser from reusing settings that were made for another address.
  const { body, headers } = await server.inject({ url: '/page-settings.js', headers: { host: '127.0.0.1:5123' } });
  expect(headers['cache-control']).toBe('no-store');
  expect(body).toContain('"API_ROOT":"http://127.0.0.1:5123"');
});
