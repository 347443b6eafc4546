/** @jest-environment node */
import type { FastifyInstance } from 'fastify';
import { makeServer } from '../server';
import { testGuest } from '../testGuest';

let server: FastifyInstance;
beforeEach(async () => {
  server = await makeServer();
});
afterEach(() => server.close());

test('the timed bonus pays once, tells who comes too early how long it takes, and pays again after that time', async () => {
  const { ask } = await testGuest(server);
  const claim = async () => {
    const { body } = await ask('/v2/claimTimedBonus/');
    // The reply is the envelope: slot 0 holds the claim's result, and slot 3 starts with the coins
    // as text.
    return { ...body[0], coins: body[3][0] };
  };
  // Sets the offset from the real time and does not add to the one before, so 60,000 below means
  // 60 seconds after the first claim, not 80.
  const wait = (clockOffsetMs: number) =>
    server.inject({ method: 'PUT', url: '/console/api/settings', payload: { clockOffsetMs } });
  await server.inject({
    method: 'PUT',
    url: '/console/api/settings',
    payload: { timedBonus: { coins: 500, everySeconds: 60 } },
  });

  expect(await claim()).toMatchObject({ success: true, rewardAmount: 500, timeLeft: 60, coins: '100500' });
  await wait(20_000);
  const early = await claim();
  expect(early).toMatchObject({ success: false, coins: '100500' });
  // Of the 60 seconds, 20 have passed.
  expect(early).toHaveProperty('timeLeft', 40);
  await wait(60_000);
  // A claim at the very moment the wait ends counts as ready.
  expect(await claim()).toMatchObject({ success: true, timeLeft: 60, coins: '101000' });
});
