/*
 * Feeds attribution data to the two handlers and watches the stored affiliate id, the pending
 * messages and the popup parameters. The spy on setQueryParams lets calls through, so the handlers
 * find the popup that a test has opened. Fake timers drive the repeat window and the shop's
 * pauses.
 */
import { makeStore } from '#/app/store/store';
import { keyValue } from '#/platform/keyValue';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { setToken } from '#/state/session';
import { store } from '#/state/store';
import { onAppOpenAttribution, onInstallAttribution } from './attributionLinks';

const waiting = () => store.getState().pendingMessages;
const opened = jest.spyOn(queryParamProxy, 'setQueryParams');

beforeEach(async () => {
  jest.useFakeTimers();
  makeStore();
  await keyValue.removeItem('aff_id');
  queryParamProxy.setQueryParams({ m: undefined });
  opened.mockClear();
});

test.each([
  ['true', 'partner'],
  ['false', null],
  ['no JSON', null],
  [undefined, null],
])('an install with is_first_launch %s', async (is_first_launch, kept) => {
  onInstallAttribution({ is_first_launch, aff_id: 'partner' });
  // The handler does not return the promise of its storage write, so pending promises get to run
  // here before the read.
  await jest.advanceTimersByTimeAsync(0);
  expect(await keyValue.getItem('aff_id')).toBe(kept);
});

test('the first affiliate stays, and its link brings nothing else', async () => {
  await keyValue.setItem('aff_id', 'first');
  onAppOpenAttribution({ aff_id: 'second', promo_code: 'SPRING25', inviteLinkId: '4' });
  await jest.advanceTimersByTimeAsync(0);
  expect(await keyValue.getItem('aff_id')).toBe('first');
  expect([waiting(), store.getState().playerInfo.inviteLink]).toEqual([[], null]);
});

test('a promo link that is reported several times opens the shop once', () => {
  // The calls come at 0, 1999, 2000 and 7000 ms. The second falls within the repeat window; the
  // last two come after it, but the code still waits in the store.
  for (const pause of [0, 1999, 1, 5000]) {
    jest.advanceTimersByTime(pause);
    onAppOpenAttribution({ promo_code: 'SPRING25' });
  }
  expect(waiting()).toEqual([{ type: 'PROMO_LINK', code: 'SPRING25', active: false }]);
  expect(opened.mock.calls).toEqual([[{ m: 'ShopScreen', deep_link_trigger: true }]]);
});

test('an open shop closes first', async () => {
  queryParamProxy.setQueryParams({ m: 'ShopScreen' });
  opened.mockClear();
  onAppOpenAttribution({ promo_code: 'SUMMER' });
  await jest.advanceTimersByTimeAsync(2999);
  expect(opened).not.toHaveBeenCalled();
  // The shop closes at 3000 ms and reopens at 4500. The async form is needed because the second
  // timer is set only once the first pause has resolved.
  await jest.advanceTimersByTimeAsync(1 + 1500);
  expect(opened.mock.calls).toEqual([[{ m: undefined }], [{ m: 'ShopScreen', deep_link_trigger: true }]]);
});

test('while the link waits for the shop, it closes no other popup and opens nothing for the next player', async () => {
  queryParamProxy.setQueryParams({ m: 'ShopScreen' });
  onAppOpenAttribution({ promo_code: 'AUTUMN' });
  queryParamProxy.setQueryParams({ m: undefined });
  queryParamProxy.setQueryParams({ m: 'Settings' });
  store.dispatch(setToken('another'));
  opened.mockClear();
  // At 3000 ms Settings is open instead of the shop and must stay; at 4500 the changed token stops
  // the reopening.
  await jest.advanceTimersByTimeAsync(3000 + 1500);
  expect(opened).not.toHaveBeenCalled();
});

test('a bonus link needs both of its parts', () => {
  onAppOpenAttribution({ blink_id: '77' });
  onAppOpenAttribution({ blink_hash: 'ab12' });
  expect(waiting()).toEqual([]);
  onAppOpenAttribution({ blink_id: '77', blink_hash: 'ab12' });
  expect(waiting()).toEqual([{ type: 'BONUS_LINK', id: '77', hash: 'ab12' }]);
  expect(opened).not.toHaveBeenCalled();
});
