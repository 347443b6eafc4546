/*
 * Sends simulated requests to a fresh server in each test and judges the outcome by the refusal in
 * the reply or by what the console's API shows afterwards. Guests come from `testGuest`, whose
 * `ask` sends a request in that guest's session.
 */
import { HEADER } from '#/services/http/httpConstants';
import { Endpoints } from '#/shared/endpoints';
import type { Player } from '../player';
import { makeServer } from '../server';
import { testGuest } from '../testGuest';

let server: Awaited<ReturnType<typeof makeServer>>;
beforeEach(async () => {
  server = await makeServer();
});
afterEach(() => server.close());

test('no log-in is changed for a guest, and none to an address that is taken', async () => {
  const [ada, bob] = [await testGuest(server), await testGuest(server)];
  const refusal = async (path: string, fields: Record<string, string>) => (await bob.ask(path, fields)).body.error;
  await ada.ask(Endpoints.LINK_GUEST_ACCOUNT_EMAIL, { email: 'ada@example.com', password: 'secret-1' });

  expect(await refusal(Endpoints.UPDATE_PLAYER_PROFILE, { email: 'bob@example.com' })).toMatch(/no log-in/);
  expect(await refusal(Endpoints.CHANGE_PASSWORD, { newPassword: 'secret-2' })).toMatch(/no log-in/);
  // With a log-in of his own, Bob gets past the first refusal and reaches the check for a taken
  // address, which must ignore letter case.
  await bob.ask(Endpoints.LINK_GUEST_ACCOUNT_EMAIL, { email: 'bob@example.com', password: 'secret-1' });
  expect(await refusal(Endpoints.UPDATE_PLAYER_PROFILE, { email: 'ADA@example.com' })).toBe('Email already exists.');
});

test('a toggle request that is resent flips the setting once', async () => {
  const { playerId, sessionId } = await testGuest(server);
  const music = [];
  // The second "a" is a copy of the first request and gets its kept answer, while "b" is a new
  // request: the setting goes off, stays off and comes back on.
  for (const id of ['a', 'a', 'b']) {
    const headers = { [HEADER.TOKEN]: sessionId, [HEADER.REQUEST_ID]: id };
    await server.inject({ url: Endpoints.TOGGLE_MUSIC, headers });
    music.push((await server.inject(`/console/api/players/${playerId}`)).json<Player>().settings.music);
  }
  expect(music).toEqual([false, false, true]);
});

test('the help desk takes no request without an address', async () => {
  const payload = { request: { requester: {}, subject: 'Coins', comment: { body: 'Where?' } } };
  const reply = await server.inject({ method: 'POST', url: '/help/api/v2/requests.json', payload });
  // The empty mail list shows that nothing was sent before the refusal.
  expect([reply.statusCode, (await server.inject('/console/api/mails')).json()]).toEqual([422, []]);
});
