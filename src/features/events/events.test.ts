/*
 * Checks the events feature through a test client and the shared store: which address a notice
 * goes to and whether the session token travels with it, when a promotion opens the events screen,
 * and whether the loaded asset package covers the card pictures. Before each test a client is
 * opened and a player signed in. The player's id must be in the store, because the entry
 * middleware reads it there instead of taking it as an argument.
 */
import { waitFor } from '@testing-library/react';
import { assetsPackageApi } from '#/services/assets/assetsPackageApi';
import { API_ROOT } from '#/services/http/hosts';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { textsApi } from '#/services/texts/textsApi';
import type { EventItem } from '#/shared/eventRecords';
import { DEFAULT_EVENTS_PACKAGE, EVENTS_CARD_TYPE } from '#/shared/EventsConstants';
import { selectAssetsOfPackage } from '#/state/assetsPackage';
import { setFeatureFlags } from '#/state/featureFlags';
import { setPlayerId } from '#/state/playerInfo';
import { store } from '#/state/store';
import { generateEventsCardDataRendering } from './card/generateEventsCardDataRendering';
import { eventsApi, getEvents, postEvents } from './eventsApi';
import { eventsEntryMiddleware } from './eventsEntryMiddleware';

let client: TestClient;
let playerId: string;
beforeEach(async () => {
  client = await openTestClient(eventsApi, assetsPackageApi, textsApi);
  ({ playerId } = await client.signIn());
  store.dispatch(setPlayerId(playerId));
});
afterEach(() => client.close());

test.each([
  ['HTTP_REQUEST', '/done?a=1', [[`${API_ROOT()}/done?a=1`, true]]],
  ['HTTP_REQUEST', `${API_ROOT()}/done`, [[`${API_ROOT()}/done`, true]]],
  ['HTTP_REQUEST', 'https://other.example/done', [['https://other.example/done', false]]],
  ['HTTP_REQUEST', `${API_ROOT()}@other.example/done`, [[`${API_ROOT()}@other.example/done`, false]]],
  ['HTTP_REQUEST', '@other.example/done', [[`${API_ROOT()}/@other.example/done`, true]]],
  ['HTTP_REQUEST', undefined, []],
  ['NOTIFY_EVENTS_TUTORIAL_COMPLETED_REQUEST', '/done', []],
])('%s to %s shows the session to our own host only', async (action, url, posts) => {
  // The mock rejects every request, so nothing reaches a network, yet the calls are still
  // recorded.
  const sent = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('No connection.'));
  await store.dispatch(postEvents.initiate({ playerId, action, url }));
  const { token } = store.getState().token;
  expect(sent.mock.calls.map(([address, request]) => [address, JSON.stringify(request).includes(token)])).toEqual(
    posts,
  );
  // The `baseURL` and `raw` that a foreign address puts under `body` are options for the HTTP
  // layer and must not go out as a payload.
  expect(sent.mock.calls.filter(([, request]) => request?.body)).toEqual([]);
});

test.each([
  ['opens the event', true, 'ACTIVE', '3', true],
  ['says no with the flag off', false, 'ACTIVE', '3', false],
  ['says no during maintenance', true, 'MAINTENANCE', '3', false],
  ['says no without an id', true, 'ACTIVE', '', false],
])('a promotion %s', async (_what, enabled, status, eventId, opens) => {
  store.dispatch(setFeatureFlags({ fe_sweepstakes: { enabled } }));
  await client.operate('PUT', 'settings', { events: { status } });
  const [navigate, addNotification] = [jest.fn(), jest.fn()];
  await eventsEntryMiddleware({ navigation: { navigate }, notificationContext: { addNotification }, eventId } as never);
  // `toEqual` ignores undefined properties, so the modal parameter, passed as undefined, needs no
  // mention here.
  expect(navigate.mock.calls).toEqual(opens ? [['EventsScreen', { ecid: '3' }]] : []);
  expect(addNotification).toHaveBeenCalledTimes(opens ? 0 : 1);
  expect(store.getState().layout.loadingLayer).toBe(false);
  // The packages are requested after the events reply and the middleware does not wait for them,
  // hence the polling. With the flag off no request is made.
  await waitFor(() => expect('EVENTS_FEATURE' in store.getState().assetsPackage.assets).toBe(enabled));
});

test('the package has every picture that a card of any type and state asks for', async () => {
  const request = store.dispatch(getEvents.initiate({ playerId, requestAssetsData: true }));
  const loaded = () => selectAssetsOfPackage(store.getState(), 'EVENTS_FEATURE', DEFAULT_EVENTS_PACKAGE);
  await waitFor(() => expect(loaded().EVENTS_BACKGROUND).toBeDefined(), { timeout: 15_000 });
  request.unsubscribe();

  const asked = new Set<string>();
  // Records each asset key that is read. `add` returns the set, a truthy value, so every picture
  // seems to be present.
  const spy = new Proxy({}, { get: (_target, key: string) => asked.add(key) });
  for (const cardType of Object.values(EVENTS_CARD_TYPE))
    for (const isMainEvent of [true, false])
      for (const eventGameplayStatus of ['RUNNING', 'EXPIRED'])
        for (const totalEntriesAvailable of [10, null])
          generateEventsCardDataRendering(
            { cardType, isMainEvent, eventGameplayStatus, totalEntriesAvailable } as EventItem,
            spy,
          );
  // Proves that the spy recorded something; with an empty set the next check would pass without
  // testing anything.
  expect(asked).toContain('EVENTS_MAIN_RIBBON_CROWN_SHADOW');
  expect([...asked].filter((key) => !(key in loaded()))).toEqual([]);
});
