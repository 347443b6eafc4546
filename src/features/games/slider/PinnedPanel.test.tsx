/*
 * Tests the panel through its rendered roles, with a real store and a test client that records
 * analytics events. The helpers fill the store with slides, move the fake clock and read which dot
 * is marked as current. The first test covers the timing of the slides, the second what a press on
 * a loyalty card banner opens and reports.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { NotificationProvider } from '#/components/notices/NotificationProvider';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { textsApi } from '#/services/texts/textsApi';
import { setLobbyNews } from '#/state/featureRecords';
import { isAccountLinked } from '#/state/playerInfo';
import { PinnedPanel } from './PinnedPanel';

let client: TestClient;
beforeEach(async () => {
  client = await openTestClient(textsApi);
  jest.useFakeTimers();
});
afterEach(async () => {
  // Real timers come back before the wait, so that a close that depends on a timer can finish.
  jest.useRealTimers();
  await client.close();
});

/**
 * Wrapped in `act`, so that the state set by a timer is rendered before the next expectation.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const dots = () => screen.queryAllByRole('button', { name: /^Slide/ });
/**
 * Gives -1 when no dot is current.
 */
const selected = () => dots().findIndex((dot) => dot.getAttribute('aria-current') === 'true');
/**
 * Each action becomes a slide of its own with a single banner.
 */
const show = (...actions: string[]) => {
  client.store.dispatch(setLobbyNews(actions.map((action) => [{ image: `${action}.png`, action }])));
  render(
    <Provider store={client.store}>
      <NotificationProvider>
        <PinnedPanel />
      </NotificationProvider>
    </Provider>,
  );
};

test('the slides take turns; a dot shows its own for the full time', () => {
  show('gotoStore', 'inboxMessage');
  expect(selected()).toBe(0);
  pass(5000);
  expect(selected()).toBe(1);
  pass(4900);
  // Pressed 100 ms before the slide would change. The slide is still there 4900 ms later, which
  // shows that picking the current slide restarts its time.
  fireEvent.click(dots()[1]!);
  pass(4900);
  expect(selected()).toBe(1);
  pass(100);
  expect(selected()).toBe(0);
  act(() => void client.store.dispatch(setLobbyNews([[{ image: 'one.png', action: '' }]])));
  expect(dots()).toEqual([]);
  expect(screen.getByRole('button', { name: 'News' })).toBeTruthy();
});

test.each([
  { linked: 'no', modal: 'LinkAccountScreen' },
  { linked: 'yes', modal: undefined },
])('the form for a loyalty card opens only without one: $linked', ({ linked, modal }) => {
  // Clears the parameter that the case before may have set by opening its form.
  queryParamProxy.setQueryParams({ m: undefined });
  client.store.dispatch(isAccountLinked(linked));
  show('linkLoyaltyCard');
  fireEvent.click(screen.getByRole('button', { name: 'Link a loyalty card' }));
  expect(queryParamProxy.findParam('m')).toBe(modal);
  expect(screen.queryAllByRole('alertdialog')).toHaveLength(modal ? 0 : 1);
  expect(client.events).toEqual([
    {
      type: 'UI_EVENT',
      payload: {
        action: 'PRESS',
        domain: 'PROMO_GRID',
        screen: 'LOBBY',
        payload: { slide: 1, banner: { id: 1, action: { type: 'linkLoyaltyCard' } }, campaign_id: undefined },
      },
    },
  ]);
});
