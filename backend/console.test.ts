/** @jest-environment node */
import type { FastifyInstance } from 'fastify';
import { makeServer } from './server';
import { testGuest } from './testGuest';

let server: FastifyInstance;
beforeEach(async () => {
  server = await makeServer();
});
afterEach(() => server.close());

const HOST = '127.0.0.1:4000';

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
  const read = await server.inject({ url: '/console/api/requests', headers });
  const write = await server.inject({ method: 'POST', url: '/console/api/reset', headers });
  expect([read.statusCode, write.statusCode]).toEqual([status, status]);
});

test('a link on another site may lead to the console page', async () => {
  const headers = { host: HOST, 'sec-fetch-site': 'cross-site', 'sec-fetch-mode': 'navigate' };
  expect((await server.inject({ url: '/console/', headers })).statusCode).toBe(200);
});

test("the app's requests are listed with their fields and player, pictures and the console's own are not", async () => {
  const { ask, playerId } = await testGuest(server);
  await server.inject('/cdn/app/images/games/1x1/1.png');
  await ask('/v2/initapp/?a=1', { uid: 'u 1' });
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

test('a player can be edited by field, but not into something that is no player', async () => {
  const { playerId } = await testGuest(server);
  const edit = async (payload: object) => {
    const reply = await server.inject({ method: 'PATCH', url: `/console/api/players/${playerId}`, payload });
    return [reply.statusCode, reply.json<{ coins?: number; settings?: object }>()] as const;
  };
  const [, edited] = await edit({ coins: 5, settings: { music: false } });
  expect(edited).toMatchObject({ id: playerId, coins: 5, settings: { music: false, soundEffects: true } });
  expect((await edit({ coins: '5' }))[0]).toBe(400);
  expect((await edit({ coinz: 5 }))[0]).toBe(400);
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
  expect(await flags(`?playerId=${playerId}`)).toMatchObject({
    fe_social: { enabled: false },
    fe_missions: { enabled: true },
  });
});

test('a reset forgets players, sessions and settings', async () => {
  const { ask } = await testGuest(server);
  await server.inject({ method: 'PUT', url: '/console/api/settings', payload: { texts: { SPIN: 'GO' } } });
  await server.inject({ method: 'POST', url: '/console/api/reset' });
  expect((await ask('/v2/getplayerprofile/')).status).toBe(401);
  expect((await ask('/v2/texts?lang=en')).body).not.toHaveProperty('SPIN');
  expect((await server.inject('/console/api/players')).json()).toEqual([]);
});
