/*
 * Checks which calls of `httpRequest` leave analytics events and that no secret gets into them.
 * The test client collects the events in a list instead of sending them. Both switches in
 * `BuildConfig` are turned on before each test and put back afterwards, since that object is
 * shared.
 */
import { BuildConfig } from '#/shared/buildConfig';
import { Endpoints } from '#/shared/endpoints';
import { httpRequest } from './httpRequest';
import { openTestClient, type TestClient } from './testClient';

let client: TestClient;
/**
 * A copy, because `Object.assign` changes `BuildConfig` itself; a mere reference would restore
 * nothing.
 */
const before = { ...BuildConfig };
beforeEach(async () => {
  client = await openTestClient();
  Object.assign(BuildConfig, { ENABLE_API_TRACKING: 'true', DIVE_ERROR_HANDLING: 'yes' });
});
afterEach(async () => {
  Object.assign(BuildConfig, before);
  await client.close();
});

test('a sign-in is tracked without a token or address, other calls are not', async () => {
  // This sign-in goes straight to the server, past `httpRequest`, and so adds no event.
  const { playerId, sessionId, restartToken } = await client.signIn();
  // Puts an address into the restart reply, so that there is something to leave out.
  await client.operate('PATCH', `players/${playerId}`, { email: 'ada@example.com' });
  const login = (await httpRequest(Endpoints.GUEST_LOGIN, 'post', { data: {} })) as Record<string, string>;
  const data = { Authentication: sessionId, restarttoken: restartToken };
  const restart = (await httpRequest(Endpoints.RESTART_SESSION, 'post', { data })) as Record<string, string>;
  await httpRequest(Endpoints.GET_URLS, 'get');

  const told = JSON.stringify(client.events);
  // Three calls give two pairs: the one for `GET_URLS` is not tracked.
  expect(client.events.map(({ type }) => type)).toEqual([
    'REQUEST_SENT',
    'RESPONSE_RECEIVED',
    'REQUEST_SENT',
    'RESPONSE_RECEIVED',
  ]);
  expect(client.events[1]?.payload).toMatchObject({ status: 200, body: expect.stringContaining(login.playerId!) });
  expect(JSON.parse(String(client.events[0]?.payload?.headers))).toMatchObject({
    'Accept-Language': 'en',
    'X-NWQ-requestId': client.events[0]?.payload?.requestId,
  });
  // The caller still gets the address in slot 7; only the event's copy lacks it.
  expect(restart).toMatchObject({ 7: 'ada@example.com' });
  const tokens = [sessionId, restartToken, login.sessionId, login.restartToken, restart[0], restart[1]];
  for (const secret of [...tokens, 'ada@example.com']) expect(told).not.toContain(secret);
});

test('a failed request is reported with the answer, never with what was sent; a 404 is no fault', async () => {
  const fail = async (status: number) => {
    await client.operate('POST', 'faults', { path: '/a', status, body: { error: 'Broken.', sessionId: 'token' } });
    await httpRequest('/a', 'post', { data: { password: 'secret' } }).catch(() => {});
  };
  await fail(404);
  await fail(500);
  // The whole list is compared, so the 404 must have left nothing. `sessionId` is gone from the
  // error although `REQUEST_CATCH` names no keys to omit.
  expect(client.errors()).toEqual([
    {
      code: 2,
      url: '/a',
      error: '{"error":"Broken."}',
      requestId: expect.any(String),
      currentScreen: undefined,
      openedModal: null,
    },
  ]);
});
