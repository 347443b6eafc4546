/*
 * Tests how remote flag texts become the flags in the store. Dive's answer is mocked for one call
 * at a time, the flags are then read from the store, and failures are told apart by their error
 * codes. The loader remembers the last player id in its module, even from one test to the next, so
 * the ids used here matter.
 */
import { dive } from '#/platform/dive';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { FLAG_DEFAULT_VALUES } from '#/shared/featureFlags';
import { hasFeature } from './hasFeature';
import { loadFeatureFlags } from './loadFeatureFlags';

let client: TestClient;
const ask = jest.spyOn(dive, 'GetRemoteConfig');
const load = (playerId: string, texts: Record<string, string>) => {
  ask.mockResolvedValueOnce(texts);
  return loadFeatureFlags(playerId);
};
const flags = () => client.store.getState().featureFlags.enabledFeatures;
const codes = () => client.errors().map((error) => error?.code);

beforeEach(async () => {
  client = await openTestClient();
});
afterEach(() => client.close());

test('what comes replaces a flag whole, and what says nothing leaves it', async () => {
  await load('1', {
    fe_social: '{"enabled":true}',
    fe_missions: 'true',
    fe_animation: '0',
    fe_reward_center: 'false',
    fe_timeouts: '{"/v2/initgame/":{"GET":1}}',
    fe_sneak_peek: '{oops',
    fe_unknown: '{"enabled":true}',
  });
  // The text 'true' does replace the flag, but a bare true has no enabled member and so counts as
  // off. A key outside the known list is never read.
  expect(['fe_social', 'fe_missions', 'fe_animation', 'fe_unknown'].map(hasFeature)).toEqual([
    true,
    false,
    false,
    false,
  ]);
  expect(flags().fe_timeouts).toEqual({ '/v2/initgame/': { GET: 1 } });
  expect(flags().fe_reward_center).toEqual({ enabled: false });
  // Only the broken JSON of fe_sneak_peek is reported. It does not keep the other flags from being
  // read.
  expect(codes()).toEqual([23]);
});

test('no player has the features of the one before', async () => {
  await load('1', { fe_social: '{"enabled":true}', fe_sneak_peek: '{"enabled":true}' });
  // The same player again, so nothing is reset, and false leaves the flag from the first load on.
  await load('1', { fe_social: 'false' });
  expect(hasFeature('fe_social')).toBe(true);
  ask.mockRejectedValueOnce(new Error('away'));
  // The reset comes before the request, so player 2 has the defaults even though the request
  // fails.
  await loadFeatureFlags('2');
  expect(flags()).toEqual(FLAG_DEFAULT_VALUES);
  expect(codes()).toEqual([19]);
});

test("an answer that comes late is not the next player's", async () => {
  let answer = (_texts: Record<string, string>) => {};
  ask.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const first = loadFeatureFlags('3');
  await load('4', {});
  // Player 4 is the current one by now, so this answer for player 3 is discarded.
  answer({ fe_social: '{"enabled":true}' });
  await first;
  expect(hasFeature('fe_social')).toBe(false);
});
