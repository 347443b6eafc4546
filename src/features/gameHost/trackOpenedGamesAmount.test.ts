/*
 * Checks that opening a game raises the stored count by one, and that the event goes out only when
 * the new count equals the configured one. Each case seeds the count before the call: 9 becomes
 * 10, which matches the default.
 */
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { setAppsflyerGamesOpenedAmountConfig, setGamesOpenedAmount } from '#/state/playerInfo';
import { trackOpenedGamesAmount } from './trackOpenedGamesAmount';

let client: TestClient;
beforeEach(async () => {
  client = await openTestClient();
});
afterEach(() => client.close());

test.each([
  ['10 when nothing is configured', undefined, 9, true],
  ['the configured count', 3, 2, true],
  ['the configured count as a string', '3', 2, true],
  ['no count before it', 3, 1, false],
  ['no count after it', 3, 3, false],
])('the event is sent at %s', (_when, configured, before, isSent) => {
  // Skipped for undefined, so that the first case tests the fallback.
  if (configured) client.store.dispatch(setAppsflyerGamesOpenedAmountConfig(configured));
  client.store.dispatch(setGamesOpenedAmount(before));
  trackOpenedGamesAmount('7');
  const payload = { gameId: '7', gamesOpenedAmount: before + 1, level: 1 };
  // An expected empty array also checks the length, so a stray event fails the test.
  expect(client.events).toMatchObject(isSent ? [{ type: 'GAMES_OPENED_AMOUNT', payload }] : []);
  expect(client.store.getState().playerInfo.gamesOpenedAmount).toBe(before + 1);
});
