import { openTestRoad } from '#/services/http/testRoad';
import { Endpoints } from '#/shared/endpoints';
import { setActiveConsumables } from '#/state/consumables';
import { refreshActiveConsumables } from './refreshActiveConsumables';

const PASSES = { vip_room_access: { seconds_until_expiry: 60 } };

test.each([
  [{ body: { 0: null } }, {}, 0],
  [{ body: [false] }, {}, 0],
  [{ body: { 0: '' } }, {}, 0],
  [{ body: { 0: { success: false } } }, PASSES, 1],
  [{ status: 500 }, PASSES, 1],
])('after the answer %j the player has the passes %j', async (answer, passes, errors) => {
  const road = await openTestRoad();
  await road.signIn();
  road.store.dispatch(setActiveConsumables(PASSES));
  await road.operate('POST', 'faults', { path: Endpoints.GET_ACTIVE_CONSUMABLES, ...answer });
  await refreshActiveConsumables();
  expect(road.store.getState().consumables.active).toEqual(passes);
  expect(road.errors()).toHaveLength(errors);
  await road.close();
});
