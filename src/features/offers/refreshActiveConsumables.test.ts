/*
 * Runs refreshActiveConsumables against a test client whose server answers are replaced by faults,
 * and checks the passes left in the store and the number of reported errors.
 */
import { openTestClient } from '#/services/http/testClient';
import { Endpoints } from '#/shared/endpoints';
import { setActiveConsumables } from '#/state/consumables';
import { refreshActiveConsumables } from './refreshActiveConsumables';

const PASSES = { vip_room_access: { seconds_until_expiry: 60 } };

// A falsy result under key 0 is a valid answer meaning no passes, so the store is emptied without
// an error. A refusal or a status 500 says nothing about the passes: they stay, and one error is
// reported.
test.each([
  [{ body: { 0: null } }, {}, 0],
  [{ body: [false] }, {}, 0],
  [{ body: { 0: '' } }, {}, 0],
  [{ body: { 0: { success: false } } }, PASSES, 1],
  [{ status: 500 }, PASSES, 1],
])('after the answer %j the player has the passes %j', async (answer, passes, errors) => {
  const client = await openTestClient();
  await client.signIn();
  // Stored beforehand, so that an emptied store can be told from an untouched one.
  client.store.dispatch(setActiveConsumables(PASSES));
  await client.operate('POST', 'faults', { path: Endpoints.GET_ACTIVE_CONSUMABLES, ...answer });
  await refreshActiveConsumables();
  expect(client.store.getState().consumables.active).toEqual(passes);
  expect(client.errors()).toHaveLength(errors);
  await client.close();
});

test('a late reply does not take back a pass that was extended meanwhile', async () => {
  const client = await openTestClient();
  await client.signIn();
  const answer = (fault: object) =>
    client.operate('POST', 'faults', { path: Endpoints.GET_ACTIVE_CONSUMABLES, ...fault });
  await answer({ body: { 0: {} }, delayMs: 200 });
  await answer({ body: { 0: PASSES } });
  // The first call takes number 1 and the slow, empty answer; the second takes number 2 and is
  // stored first. When the slow one arrives, 1 > 2 is false and it is dropped.
  await Promise.all([refreshActiveConsumables(), refreshActiveConsumables()]);
  expect(client.store.getState().consumables.active).toEqual(PASSES);
  await client.close();
});
