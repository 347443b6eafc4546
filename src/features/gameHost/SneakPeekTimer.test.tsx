/*
 * Checks the countdown from its first text to its end, and that the favourites are requested again
 * only when a countdown was shown.
 */
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { Endpoints } from '#/shared/endpoints';
import { setFeatureFlags } from '#/state/featureFlags';
import { SneakPeekTimer } from './SneakPeekTimer';

let client: TestClient;
beforeEach(async () => {
  client = await openTestClient();
  // The clock stands 2 seconds before the end date 1800000002, which gives the expected 00:00:02.
  jest.useFakeTimers({ now: 1_800_000_000_000 });
});
afterEach(async () => {
  jest.useRealTimers();
  queryParamProxy.setQueryParams({ sped: undefined });
  await client.close();
});

test.each([
  ['says how long a game may be tried, then reads the favourites again', true, '1800000002', '00:00:02'],
  ['shows nothing for other games', true, undefined, ''],
  ['shows nothing where there are no sneak peeks', false, '1800000002', ''],
])('%s', async (_what, enabled, sped, time) => {
  client.store.dispatch(setFeatureFlags({ fe_sneak_peek: { enabled } }));
  queryParamProxy.setQueryParams({ sped });
  const { container } = render(
    <Provider store={client.store}>
      <SneakPeekTimer />
    </Provider>,
  );
  expect(container.textContent?.slice(0, 8)).toBe(time);
  // Three seconds pass the end by one, so the badge must have gone.
  act(() => jest.advanceTimersByTime(3000));
  expect(container.textContent).toBe('');
  // The real clock has to return before the client is awaited, as a frozen one would hold up
  // anything that waits for a timer.
  jest.useRealTimers();
  await client.settled();
  const requests = await client.requests();
  expect(requests.filter(({ path }) => path === Endpoints.GET_FAV_GAMES)).toHaveLength(time ? 1 : 0);
});
