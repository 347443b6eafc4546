import { gamesApi } from '#/features/games/public';
import { openTestRoad } from '#/services/http/testRoad';
import { Endpoints } from '#/shared/endpoints';
import { setXpRequired } from '#/state/progression';
import { LevelUpInterface } from './levelUpInterface';

test('a refused call is no level-up', async () => {
  const road = await openTestRoad(gamesApi);
  await road.signIn();
  road.store.dispatch(setXpRequired(1000));
  const celebrate = jest.fn();
  LevelUpInterface.on('LEVEL_UP', celebrate);
  await road.operate('POST', 'faults', {
    path: Endpoints.LEVEL_UP,
    body: { 0: { success: false, error: 'Not now.' } },
  });
  expect(await LevelUpInterface.tryLevelUp()).toBe(false);
  expect(road.store.getState().xpInfo.xpRequired).toBe(1000);
  expect(celebrate).not.toHaveBeenCalled();
  await road.close();
});
