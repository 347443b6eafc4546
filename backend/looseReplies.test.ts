/** @jest-environment node */
import { Endpoints } from '#/shared/endpoints';
import { loosened } from './looseReplies';
import { makeServer } from './server';
import { testGuest } from './testGuest';

// In the second case slot 3 holds an empty record, which first becomes an empty list and then
// null. Slot 2 is absent and also becomes null, because the highest name, 3, sets the length to 4.
test.each([
  ['numbers are texts, at any depth', { level: 3, xp: [1.5] }, { level: '3', xp: ['1.5'] }],
  ['records of slots are lists, with null in empty slots', { 0: 'a', 1: '', 3: {} }, ['a', null, null, null]],
  ['other records stay records', { 12: 'a', name: {} }, { 12: 'a', name: [] }],
])('%s', (_rule, reply, expected) => expect(loosened(reply)).toEqual(expected));

test("with the setting the app's calls are answered so, except where the app checks their form", async () => {
  const server = await makeServer();
  const { ask, playerId } = await testGuest(server);
  await server.inject({ method: 'PUT', url: '/console/api/settings', payload: { looseReplies: true } });
  const passes = (await ask(Endpoints.GET_ACTIVE_CONSUMABLES)).body;
  expect([Array.isArray(passes), passes[0], passes[3]]).toEqual([true, null, ['100000', '0', '0']]);
  const missions = (await ask(`${Endpoints.MISSIONS_PLAYER}/${playerId}`)).body;
  // The id is still a number although the setting is on, because the schema of this endpoint fixes
  // its type.
  expect(missions).toMatchObject({
    missionsFeatureState: { missionsFeature: { missionsFeatureId: expect.any(Number) } },
  });
  // Calls of the console keep their form: coins arrive as a number, not as text.
  const player = (await server.inject(`/console/api/players/${playerId}`)).json<object>();
  expect(player).toMatchObject({ coins: 100_000 });
  await server.close();
});
