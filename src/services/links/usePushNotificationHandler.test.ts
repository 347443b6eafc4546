/*
 * Renders the hook with a faked push service and checks three effects of a push: queued messages,
 * an opened shop and a refetch of the campaigns. `start` mounts the hook and returns the callback
 * that it subscribed, which a test then calls as the service would. The setup signs a player in,
 * because without a token a push that has no link does nothing.
 */
import { renderHook } from '@testing-library/react';
import { makeStore } from '#/app/store/store';
import { push } from '#/platform/push';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { BuildConfig } from '#/shared/buildConfig';
import { setToken } from '#/state/session';
import { store } from '#/state/store';
import { usePushNotificationHandler } from './usePushNotificationHandler';

const PREFIX = BuildConfig.APPSFLYER_PATH_PREFIX;
/**
 * One function for all renders: the hook's effect depends on it, and a new one each time would
 * subscribe again.
 */
const refresh = jest.fn(async () => {});

const start = async (startingPush?: object) => {
  const subscribe = jest.spyOn(push, 'subscribe').mockReturnValue(() => {});
  jest.spyOn(push, 'getInitialEvent').mockResolvedValue(startingPush);
  renderHook(() => usePushNotificationHandler(refresh));
  // Lets the hook finish reading the starting push, which it does asynchronously, before anything
  // is checked.
  await new Promise(setImmediate);
  return subscribe.mock.lastCall![0];
};
/**
 * A promo message has a `code` and a bonus message an `id`, so one list shows both kinds.
 */
const seen = () => ({
  waiting: store.getState().pendingMessages.map(({ code, id }) => code ?? id),
  shop: queryParamProxy.findParam('m', 'closed'),
  refreshed: refresh.mock.calls.length,
});

beforeEach(() => {
  makeStore();
  refresh.mockClear();
  queryParamProxy.setQueryParams({ m: undefined });
  store.dispatch(setToken('session'));
});

// Half a bonus link has this app's prefix, so it counts as a link: it is ignored without a
// refetch. A link with another prefix counts as no link and does refetch.
test.each([
  [
    'a promo link',
    { deeplink: `promo/${PREFIX}/SPRING25` },
    { waiting: ['SPRING25'], shop: 'ShopScreen', refreshed: 0 },
  ],
  ['the bare link', `bonus/${PREFIX}/77/ab12`, { waiting: ['77'], shop: 'ShopScreen', refreshed: 0 }],
  ['half a bonus link', { deeplink: `bonus/${PREFIX}/77` }, { waiting: [], shop: 'closed', refreshed: 0 }],
  ["another app's link", { deeplink: 'promo/other/SPRING25' }, { waiting: [], shop: 'closed', refreshed: 1 }],
  ['no link', {}, { waiting: [], shop: 'closed', refreshed: 1 }],
])('a push with %s while the app runs', async (_what, event, expected) => {
  const receive = await start();
  receive(event);
  expect(seen()).toEqual(expected);
});

test('the push that started the app leaves the shop closed', async () => {
  await start({ body: `promo/${PREFIX}/SPRING25` });
  expect(seen()).toEqual({ waiting: ['SPRING25'], shop: 'closed', refreshed: 0 });
});

test('without a session, or when the refresh fails, nothing happens', async () => {
  const receive = await start();
  // Only the next call fails. The hook has to swallow that rejection.
  refresh.mockRejectedValueOnce(new Error('offline'));
  receive({});
  await new Promise(setImmediate);
  store.dispatch(setToken(''));
  receive({});
  // The one call is that of the first push. The second came without a token.
  expect(refresh).toHaveBeenCalledTimes(1);
});
