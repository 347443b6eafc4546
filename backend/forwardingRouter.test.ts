/** @jest-environment node */
import { makeServer } from './server';

// `operator` listens on a real port because calls are handed on with `fetch`, while `pages` is
// only reached through `inject`.
test('with another back-end, the calls of the app are its own, byte for byte', async () => {
  const operator = await makeServer();
  const apiRoot = await operator.listen({ host: '127.0.0.1', port: 0 });
  const pages = await makeServer({ apiRoot });
  const seen = async () => (await operator.inject('/console/api/requests')).json<{ path: string; body: unknown }[]>();

  const guest = (await pages.inject({ method: 'POST', url: '/v2/guestlogin/' })).json<{ sessionId: string }>();
  const fields = { 'content-type': 'application/x-www-form-urlencoded', authentication: guest.sessionId, origin: 'a' };
  const sent = {
    method: 'POST',
    url: '/v2/updatePlayerProfile/?a=1',
    headers: fields,
    payload: 'name=A%20b%2Bc',
  } as const;
  expect((await pages.inject(sent)).statusCode).toBe(200);
  // The encoded payload shows that the body is decoded just once: `%2B` arrives as a plus sign,
  // which a second decoding would turn into a space.
  expect((await seen()).at(-1)).toMatchObject({
    path: '/v2/updatePlayerProfile/',
    query: { a: '1' },
    body: { name: 'A b+c' },
    headers: { authentication: guest.sessionId },
  });
  // The forwarding routes check no session, so this status is the operator's own, passed back.
  expect((await pages.inject('/v2/getgamerooms')).statusCode).toBe(401);

  // With its port closed, the next call fails to connect.
  await operator.close();
  expect((await pages.inject('/v2/getUrls')).json()).toMatchObject({ error: `Nothing answers at ${apiRoot}.` });
  await pages.close();
});

test('a server that is named as its own back-end says so', async () => {
  const server = await makeServer({ apiRoot: 'http://127.0.0.1:1' });
  // The `via` header is refused before any connection is tried, so nothing has to listen at the
  // root.
  const handedOn = await server.inject({ url: '/v2/getUrls', headers: { via: '1.1 browser-build' } });
  expect(handedOn.json()).toMatchObject({ error: expect.stringContaining('itself') });
  await server.close();
});
