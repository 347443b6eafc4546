/*
 * Runs the app-event refresh against a test client and checks what reaches the store. Each test
 * sets the endpoint's answer first and then calls the refresh, either through the helper that also
 * awaits it or directly when the test must act while it is pending.
 */
import { waitFor } from '@testing-library/react';
import { replyCache } from '#/services/http/replyCache';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';
import { isLTOPurchase } from '#/state/purchases';
import { AppInterface } from './appInterface';

let client: TestClient;
const state = () => client.store.getState();
const answer = (result: object) =>
  client.operate('POST', 'faults', { path: Endpoints.UPDATE_APP_EVENT_INFO, body: { 0: result } });
const refresh = async (result: object) => {
  // Without this, a second refresh in the same test could get the first reply from the cache
  // instead of the new answer.
  replyCache.clear();
  await answer(result);
  await AppInterface.updateAppEvents();
};

beforeEach(async () => {
  client = await openTestClient();
  await client.signIn();
  // A minimal navigator: it reports Home as the current route and ignores navigation.
  const getState = () => ({ routes: [{ routeName: Routes.Home }] });
  NavigationService.setTopLevelNavigator({ navigate() {}, goBack() {}, getState });
});
afterEach(() => {
  // Comes before closing, so that the client does not shut down under the fake timers of the offer
  // test.
  jest.useRealTimers();
  return client.close();
});

test('unread messages are counted; an empty list leaves the count', async () => {
  const read = { title: 'Hi', message_read: 'yes' };
  // "A" has no `message_read` and 3 says "no", so both count. 1 is read and 2 is empty, which
  // leaves two.
  await refresh({ messages: { messages: { 0: { title: 'A' }, 1: read, 2: {}, 3: { message_read: 'no' } } } });
  expect(state().notifications.unreadMessagesCount).toBe(2);
  await refresh({ messages: { messages: {} } });
  expect(state().notifications.unreadMessagesCount).toBe(2);
});

test('news are shown one after another', async () => {
  // Integer keys are iterated in ascending order, so 0 comes first although it is written second.
  await answer({ welcomeItems: { 1: { image: 'second' }, 0: { image: 'first' } } });
  // Not awaited yet, because the promise settles only after the loop below has closed both popups.
  const done = AppInterface.updateAppEvents();
  for (const image of ['first', 'second']) {
    await waitFor(() => expect(queryParamProxy.findParam('m')).toBeTruthy());
    expect(state().promotions.welcomeNews).toMatchObject({ image });
    // Clearing the parameter stands for the player closing the popup, which lets the next item
    // appear.
    queryParamProxy.setQueryParams({ m: undefined });
  }
  await done;
});

test("a new offer is not ended by the old one's time, nor by its own while it is being bought", async () => {
  const offer = (name: string, timeLeftInSeconds: number) => ({
    limited_time_offer: { itemname: name, timeLeftInSeconds },
  });
  const shown = () => state().consumables.ltoOffer?.name;
  // The functions left real let promises and the request go on while the offer's timers stand
  // still.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask', 'performance'] });
  await refresh(offer('A', 600));
  await refresh(offer('B', 3600));
  // 600 seconds is the whole time of A, while B still has 3000 seconds left.
  jest.advanceTimersByTime(600_000);
  expect(shown()).toBe('B');
  client.store.dispatch(isLTOPurchase(true));
  // Now 3600 seconds have passed, which is B's own end, but the purchase flag keeps it on show.
  jest.advanceTimersByTime(3_000_000);
  expect(shown()).toBe('B');
  client.store.dispatch(isLTOPurchase(false));
  await refresh(offer('C', 5));
  jest.advanceTimersByTime(5000);
  expect(shown()).toBeUndefined();
});

test('a refusal is reported and changes nothing', async () => {
  await client.operate('POST', 'faults', {
    path: Endpoints.UPDATE_APP_EVENT_INFO,
    body: { success: false, error: 'No.' },
  });
  const before = state();
  await expect(AppInterface.updateAppEvents()).rejects.toThrow('[Update-App-events-response] No.');
  // `toBe` compares references, so it also fails if a reducer merely builds an equal new state.
  expect(state()).toBe(before);
  expect(client.errors().map((error) => error?.code)).toEqual([24]);
});
