import { waitFor } from '@testing-library/react';
import { assetsPackageApi } from '../../services/assets/assetsPackageApi';
import { API_ROOT } from '../../services/http/hosts';
import { openTestRoad, type TestRoad } from '../../services/http/testRoad';
import { textsApi } from '../../services/texts/textsApi';
import { setFeatureFlags } from '../../state/featureFlags';
import { setPlayerId } from '../../state/playerInfo';
import { store } from '../../state/store';
import { eventsApi, postEvents } from './eventsApi';
import { eventsEntryMiddleware } from './eventsEntryMiddleware';

let road: TestRoad;
let playerId: string;
beforeEach(async () => {
  road = await openTestRoad(eventsApi, assetsPackageApi, textsApi);
  ({ playerId } = await road.signIn());
  store.dispatch(setPlayerId(playerId));
});
afterEach(() => road.close());

test.each([
  ['HTTP_REQUEST', '/done?a=1', [[`${API_ROOT()}/done?a=1`, true]]],
  ['HTTP_REQUEST', `${API_ROOT()}/done`, [[`${API_ROOT()}/done`, true]]],
  ['HTTP_REQUEST', 'https://other.example/done', [['https://other.example/done', false]]],
  ['HTTP_REQUEST', `${API_ROOT()}@other.example/done`, [[`${API_ROOT()}@other.example/done`, false]]],
  ['HTTP_REQUEST', '@other.example/done', [[`${API_ROOT()}/@other.example/done`, true]]],
  ['HTTP_REQUEST', undefined, []],
  ['NOTIFY_EVENTS_TUTORIAL_COMPLETED_REQUEST', '/done', []],
])('%s to %s shows the session to our own host only', async (action, url, posts) => {
  const sent = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('No connection.'));
  await store.dispatch(postEvents.initiate({ playerId, action, url }));
  const { token } = store.getState().token;
  expect(sent.mock.calls.map(([address, request]) => [address, JSON.stringify(request).includes(token)])).toEqual(
    posts,
  );
  expect(sent.mock.calls.filter(([, request]) => request?.body)).toEqual([]);
});

test.each([
  ['opens the event', true, 'ACTIVE', '3', true],
  ['says no with the flag off', false, 'ACTIVE', '3', false],
  ['says no during maintenance', true, 'MAINTENANCE', '3', false],
  ['says no without an id', true, 'ACTIVE', '', false],
])('a promotion %s', async (_what, enabled, status, eventId, opens) => {
  store.dispatch(setFeatureFlags({ fe_sweepstakes: { enabled } }));
  await road.operate('PUT', 'settings', { events: { status } });
  const [navigate, addNotification] = [jest.fn(), jest.fn()];
  await eventsEntryMiddleware({ navigation: { navigate }, notificationContext: { addNotification }, eventId } as never);
  expect(navigate.mock.calls).toEqual(opens ? [['EventsScreen', { ecid: '3' }]] : []);
  expect(addNotification).toHaveBeenCalledTimes(opens ? 0 : 1);
  expect(store.getState().layout.loadingLayer).toBe(false);
  await waitFor(() => expect('EVENTS_FEATURE' in store.getState().assetsPackage.assets).toBe(enabled));
});
