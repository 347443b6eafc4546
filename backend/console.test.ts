/** @jest-environment node */
import { request } from 'node:http';
import type { FastifyInstance } from 'fastify';
import { makeServer } from './server';
import { testGuest } from './testGuest';

/**
 * A new server for each test, since many expectations rest on what it holds at the start: request
 * ids are counted from 1, and the lists of players and requests must be empty.
 */
let server: FastifyInstance;
beforeEach(async () => {
  server = await makeServer();
});
afterEach(() => server.close());

/**
 * Only the value of the Host header. `inject` opens no port, and the one test that does listen
 * takes another port and still sends this header.
 */
const HOST = '127.0.0.1:4000';

// Each row has a caller, the headers that give it away, and the status that both a read and a
// write must get.
test.each([
  ['a program', { host: HOST }, 200],
  ['its own page', { host: HOST, origin: `http://${HOST}`, 'sec-fetch-site': 'same-origin' }, 200],
  ['a phone in the same network', { host: '192.168.1.5:4000' }, 200],
  ['another site', { host: HOST, origin: 'https://example.com' }, 403],
  ['another page on this machine', { host: HOST, origin: 'http://127.0.0.1:8081' }, 403],
  ['a page without an origin', { host: HOST, origin: 'null' }, 403],
  ['a script tag of another site', { host: HOST, 'sec-fetch-site': 'cross-site', 'sec-fetch-mode': 'no-cors' }, 403],
  ['a site whose name leads to this machine', { host: 'example.com:4000' }, 403],
  [
    'a site that visits the call itself',
    { host: HOST, 'sec-fetch-site': 'cross-site', 'sec-fetch-mode': 'navigate' },
    403,
  ],
])('the console answers %s with the right status', async (_who, headers, status) => {
  // Both are tried because a foreign page does harm with a write even where it cannot read the
  // answer.
  const read = await server.inject({ url: '/console/api/requests', headers });
  const write = await server.inject({ method: 'POST', url: '/console/api/reset', headers });
  expect([read.statusCode, write.statusCode]).toEqual([status, status]);
});

test('no spelling of an address leads a foreign page into the console', async () => {
  // The player and the waiting message give the state something to lose, should one of the calls
  // below get through.
  await testGuest(server);
  await server.inject({ method: 'POST', url: '/console/api/devices/messages', payload: { kind: 'link' } });
  const calls = ['players', 'settings', 'events', 'faults', 'devices', 'purchases'];
  // A snapshot by way of the console's own lists, taken before and after the foreign calls.
  const state = () =>
    Promise.all(calls.map(async (call) => (await server.inject(`/console/api/${call}`)).json<object>()));
  const before = await state();

  // Port 0 lets the system choose a free one, so the test does not collide with a running
  // back-end.
  const port = Number(new URL(await server.listen({ host: '127.0.0.1', port: 0 })).port);
  // Not by `inject`, which would tidy the address up.
  const statusOf = (method: string, path: string, headers: object) =>
    new Promise<number>((resolve, reject) => {
      // `path` goes out as it is written, and without a shared agent each request has its own
      // connection.
      const sent = request({ port, method, path, headers: { ...headers }, agent: false }, (reply) => {
        resolve(reply.statusCode!);
        // The status is all that counts. Dropping the rest frees the connection, which could
        // otherwise hold up the closing of the server.
        reply.destroy();
      });
      sent.on('error', reject).end();
    });
  const answered: string[] = [];
  // Eight spellings, two sets of foreign headers and five calls make 80 requests. `%63` is an
  // encoded "c", so the second start decodes to `/console/api`; `%2563` decodes to `%63` and would
  // become "c" only if it were decoded twice.
  for (const start of [
    '/console/api',
    '/%63onsole/api',
    '/%63%6F%6e%73%6f%6C%65/%61pi',
    'http://127.0.0.1:4000/console/api',
    'HTTP://localhost/%63onsole/api',
    '//console/api',
    '/x/../console/api',
    '/%2563onsole/api',
  ])
    for (const headers of [{ host: 'example.com:4000' }, { host: HOST, origin: 'http://127.0.0.1:8081' }])
      for (const call of [
        'GET requests',
        'GET devices/phone/messages',
        'POST reset',
        'POST faults',
        'POST store/phone/buy',
      ]) {
        // 'POST reset' becomes the method POST and the path `reset`, which is then added to each
        // start.
        const [method, path] = call.split(' ') as [string, string];
        const status = await statusOf(method, `${start}/${path}`, headers);
        // A spelling that leads nowhere may well end in a 404, so any status from 400 on counts as
        // refused. The calls that got through are collected by name, so that a failure tells which
        // spelling did it.
        if (status < 400) answered.push(`${method} ${start}/${path}`);
      }
  // To such an address a browser does not say which site asks.
  const unnamed = await statusOf('GET', '/console/api/devices/phone/messages', { host: '0.0.0.0:4000' });
  expect([answered, unnamed]).toEqual([[], 403]);
  // A status alone does not prove that nothing happened: a call could do its work and then answer
  // with an error.
  expect(await state()).toEqual(before);
});

// These are the headers with which the API above answers 403. The page itself must open, or links
// to it would be dead.
test('a link on another site may lead to the console page', async () => {
  const headers = { host: HOST, 'sec-fetch-site': 'cross-site', 'sec-fetch-mode': 'navigate' };
  const page = await server.inject({ url: '/console/', headers });
  // SAMEORIGIN keeps browsers from showing the page in a frame of another site, where clicks on it
  // could be lured.
  expect([page.statusCode, page.headers['x-frame-options']]).toEqual([200, 'SAMEORIGIN']);
});

test("the app's requests are listed with their fields and player, pictures and the console's own are not", async () => {
  const { ask, playerId } = await testGuest(server);
  // Asked for between the sign-in and the app's request. Had the picture been listed, the request
  // below would have id 3 instead of 2.
  await server.inject('/cdn/app/images/games/1x1/1.png');
  await ask('/v2/initapp/?a=1', { uid: 'u 1' });
  // `since=1` leaves out the entry with id 1, the guest's sign-in.
  const seen = (await server.inject('/console/api/requests?since=1')).json<object[]>();
  expect(seen).toEqual([
    expect.objectContaining({
      id: 2,
      method: 'POST',
      path: '/v2/initapp/',
      query: { a: '1' },
      status: 200,
      playerId,
      body: { uid: 'u 1' },
    }),
  ]);
});

test('passwords and session tokens are listed only on this machine', async () => {
  // The secrets are spread over bodies, an address in a header and a cookie. They share the word
  // "secret", so one search at the end finds any of them.
  const { ask } = await testGuest(server);
  await ask('/v2/login/', { email: 'ada@test.example', password: 'secret1', id_token: 'secret2' });
  await ask('/v2/restartsession/', { Authentication: 'secret3', restarttoken: 'secret4' });
  const referer = 'http://127.0.0.1/sso-callback?code=secret5';
  await server.inject({ url: '/v2/getUrls', headers: { referer, cookie: 'session=secret6' } });
  // `remoteAddress` is the caller's address as the server sees it, so each call reads the same log
  // from another machine.
  const log = async (remoteAddress: string) =>
    (await server.inject({ url: '/console/api/requests', remoteAddress })).json<{ body: object; headers: object }[]>();
  // The second address is the first in its IPv6-mapped form, which a socket that serves both
  // protocols reports. It must count as this machine too.
  const [here, mapped, away] = await Promise.all(['127.0.0.1', '::ffff:127.0.0.1', '192.168.1.7'].map(log));
  expect(mapped).toEqual(here);
  // The first entry is the guest's sign-in, of which nothing is expected here.
  expect(here).toMatchObject([
    {},
    { body: { password: 'secret1' } },
    { body: { restarttoken: 'secret4' } },
    { headers: { referer } },
  ]);
  // Elsewhere the entries stay in the list and keep their harmless fields, such as the e-mail
  // address; the password is blanked.
  expect(away).toMatchObject([
    {},
    { body: { email: 'ada@test.example', password: '' } },
    { path: '/v2/restartsession/' },
    { path: '/v2/getUrls' },
  ]);
  // The session token is made by the server and does not contain "secret", so it is taken from the
  // local list and searched for by itself.
  const token = (here![1]!.headers as { authentication: string }).authentication;
  // Makes sure that there is a token to look for.
  expect(token).not.toBe('');
  for (const secret of ['secret', token]) expect(JSON.stringify(away)).not.toContain(secret);
});

/**
 * Valid JSON of 20,000 arrays within each other, so a refusal is not about its syntax.
 */
const DEEP = '['.repeat(20_000) + ']'.repeat(20_000);
/**
 * Sends the text as it is, under a JSON content type, which allows for empty bodies and ones that
 * are no object.
 */
const post = (url: string, payload: string, method: 'POST' | 'PUT' = 'POST') =>
  server.inject({ method, url, payload, headers: { 'content-type': 'application/json' } });

test.each<['POST' | 'PUT', string]>([
  ['POST', 'events'],
  ['POST', 'commands'],
  ['PUT', 'flags'],
  ['POST', 'devices/messages'],
])('%s %s refuses an empty or odd body with a reason', async (method, call) => {
  for (const body of ['', 'null', '[]', '5', DEEP]) {
    const reply = await post(`/console/api/${call}`, body, method);
    // The start of the body is compared with itself only to name the failing case without printing
    // 40,000 brackets.
    expect([body.slice(0, 9), reply.statusCode, reply.json()]).toEqual([
      body.slice(0, 9),
      400,
      { success: false, error: expect.any(String) },
    ]);
  }
});

test('a repeated parameter is refused', async () => {
  // Parsing gives a list for a name that occurs twice, where the call expects one text.
  expect((await server.inject('/console/api/players?search=a&search=b')).statusCode).toBe(400);
});

const LONG = 'x'.repeat(1_000_000);

// The last value is what the list must show. The 50,000 members come to about 300,000 characters
// of JSON and are kept as the beginning of that text, no longer as an array, while 8,000
// characters stay whole.
test.each<[string, object, unknown]>([
  [
    'a long text',
    { photo: LONG, name: 'Ada' },
    { photo: expect.stringMatching(/^x+\.\.\. \(1000000 char/), name: 'Ada' },
  ],
  ['many members', Array.from({ length: 50_000 }, () => 'abc'), expect.stringMatching(/^\["abc","abc",/)],
  ['a usual length', { data: LONG.slice(0, 8000) }, { data: LONG.slice(0, 8000) }],
])('of a body with %s the list keeps what a person reads', async (_length, body, kept) => {
  await post('/v2/login/', JSON.stringify(body));
  const list = await server.inject('/console/api/requests');
  expect(list.json()).toMatchObject([{ body: kept }]);
  // The bound leaves room for the 8,000 characters that must survive, but not for either of the
  // large bodies.
  expect(list.body.length).toBeLessThan(20_000);
});

test('a request that is nested too deeply is refused and listed', async () => {
  expect((await post('/v2/login/', DEEP)).statusCode).toBe(400);
  // The body could not be used, yet the entry is there with its status, so a refused request can
  // still be looked up.
  expect((await server.inject('/console/api/requests')).json()).toMatchObject([{ path: '/v2/login/', status: 400 }]);
});

test.each([{ path: 5 }, { times: 'x' }, { status: 99_999 }])(
  'the fault %j is refused, and harms no request',
  async (fault) => {
    expect((await post('/console/api/faults', JSON.stringify(fault))).statusCode).toBe(400);
    // An ordinary sign-in right after the refusal shows that no part of the fault was stored. Its
    // empty body is fine here, unlike in the console's calls.
    expect((await post('/v2/guestlogin/', '')).statusCode).toBe(200);
  },
);

test('players are found by a part of their id, name or address, and counted', async () => {
  // The guests are made one after the other, as each is awaited within the array. The order
  // expected below relies on that.
  const guests = [await testGuest(server), await testGuest(server), await testGuest(server)].map(
    ({ playerId }) => playerId,
  );
  await server.inject({
    method: 'PATCH',
    url: `/console/api/players/${guests[1]}`,
    payload: { email: 'Ada@mail.example' },
  });
  const find = async (query: string) =>
    (await server.inject(`/console/api/players?${query}`)).json<{ id: string }[]>().map(({ id }) => id);
  expect(await find('')).toEqual(guests.toReversed());
  expect(await find('count=2')).toEqual([guests[2], guests[1]]);
  expect(await find('search=ada@')).toEqual([guests[1]]);
  expect(await find(`search=${guests[0]}&count=5`)).toEqual([guests[0]]);
});

test('a player can be edited by field, but not into something that is no player', async () => {
  const { playerId } = await testGuest(server);
  const edit = async (payload: object) => {
    const reply = await server.inject({ method: 'PATCH', url: `/console/api/players/${playerId}`, payload });
    return [reply.statusCode, reply.json<{ coins?: number; settings?: object }>()] as const;
  };
  const [, edited] = await edit({ coins: 5, settings: { music: false } });
  // Only `music` was sent, and `soundEffects` is still there: the settings are merged, not
  // replaced.
  expect(edited).toMatchObject({ id: playerId, coins: 5, settings: { music: false, soundEffects: true } });
  // A number as text is not converted, and a misspelt name is refused instead of being stored.
  expect((await edit({ coins: '5' }))[0]).toBe(400);
  expect((await edit({ coinz: 5 }))[0]).toBe(400);
  // An `id` in the edit does not change the player, who is answered as before. A null brings a
  // field back to its default, here 100,000 coins.
  expect((await edit({ id: '1' }))[1]).toMatchObject({ id: playerId, coins: 5 });
  expect((await edit({ coins: null }))[1].coins).toBe(100_000);
});

test('flags for one player lie over those for all', async () => {
  const { playerId } = await testGuest(server);
  const put = (payload: object) => server.inject({ method: 'PUT', url: '/console/api/flags', payload });
  await put({ flags: { fe_social: { enabled: true }, fe_missions: { enabled: true } } });
  await put({ playerId, flags: { fe_social: { enabled: false } } });
  const flags = async (query: string) => (await server.inject(`/console/api/flags${query}`)).json<object>();
  expect(await flags('')).toMatchObject({ fe_social: { enabled: true } });
  // The player's own record wins for `fe_social`; `fe_missions`, which the player lacks, comes
  // from the flags for all.
  expect(await flags(`?playerId=${playerId}`)).toMatchObject({
    fe_social: { enabled: false },
    fe_missions: { enabled: true },
  });
});

test('a reset forgets players, sessions and settings', async () => {
  const { ask } = await testGuest(server);
  await server.inject({ method: 'PUT', url: '/console/api/settings', payload: { texts: { SPIN: 'GO' } } });
  await server.inject({ method: 'POST', url: '/console/api/reset' });
  // The old token is refused because its session went with the reset.
  expect((await ask('/v2/getplayerprofile/')).status).toBe(401);
  expect((await ask('/v2/texts?lang=en')).body).not.toHaveProperty('SPIN');
  expect((await server.inject('/console/api/players')).json()).toEqual([]);
});
