/*
 * Checks that a level-up the server refuses leaves no trace: the call resolves to false, the
 * stored XP threshold stays as it was, and listeners hear nothing.
 */
import { gamesApi } from '#/features/games/public';
import { openTestClient } from '#/services/http/testClient';
import { Endpoints } from '#/shared/endpoints';
import { setXpRequired } from '#/state/progression';
import { LevelUpInterface } from './levelUpInterface';

test('a refused call is no level-up', async () => {
  const client = await openTestClient(gamesApi);
  await client.signIn();
  // A known threshold, so that the last check can tell an untouched value from a rewritten one.
  client.store.dispatch(setXpRequired(1000));
  const celebrate = jest.fn();
  LevelUpInterface.on('LEVEL_UP', celebrate);
  await client.operate('POST', 'faults', {
    path: Endpoints.LEVEL_UP,
    body: { 0: { success: false, error: 'Not now.' } },
  });
  expect(await LevelUpInterface.tryLevelUp()).toBe(false);
  expect(client.store.getState().xpInfo.xpRequired).toBe(1000);
  expect(celebrate).not.toHaveBeenCalled();
  await client.close();
});
