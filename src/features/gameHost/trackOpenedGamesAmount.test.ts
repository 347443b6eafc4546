import { openTestRoad, type TestRoad } from '#/services/http/testRoad';
import { setAppsflyerGamesOpenedAmountConfig, setGamesOpenedAmount } from '#/state/playerInfo';
import { trackOpenedGamesAmount } from './trackOpenedGamesAmount';

let road: TestRoad;
beforeEach(async () => {
  road = await openTestRoad();
});
afterEach(() => road.close());

test.each([
  ['10 when nothing is configured', undefined, 9, true],
  ['the configured count', 3, 2, true],
  ['the configured count as a string', '3', 2, true],
  ['no count before it', 3, 1, false],
  ['no count after it', 3, 3, false],
])('the event is sent at %s', (_when, configured, before, isSent) => {
  if (configured) road.store.dispatch(setAppsflyerGamesOpenedAmountConfig(configured));
  road.store.dispatch(setGamesOpenedAmount(before));
  trackOpenedGamesAmount('7');
  const payload = { gameId: '7', gamesOpenedAmount: before + 1, level: 1 };
  expect(road.events).toMatchObject(isSent ? [{ type: 'GAMES_OPENED_AMOUNT', payload }] : []);
  expect(road.store.getState().playerInfo.gamesOpenedAmount).toBe(before + 1);
});
