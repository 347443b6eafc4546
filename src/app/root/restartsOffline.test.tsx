/*
 * Starts the whole app offline with a session restart pending, reconnects it, and checks the store
 * for what the start should have loaded. Settings and state are prepared before the render, so the
 * first effects already see them.
 */
import { act, render, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { AppContainer } from '#/app/navigation/AppContainer';
import { queryApis } from '#/app/store/queryApis';
import { NotificationProvider } from '#/components/notices/NotificationProvider';
import { openTestClient } from '#/services/http/testClient';
import { setRestartSession, setRestartUnanswered } from '#/state/app';
import { setIsConnected } from '#/state/device';

jest.mock('#/platform/sound/speaker', () => ({
  speaker: { context: () => undefined, whenAwake() {}, hasTimeForLongSounds: async () => {} },
}));

// Alone in its file, like `startsOffline`.
test('what the start asks for comes after a session restart that had to wait for the connection', async () => {
  const client = await openTestClient(...queryApis);
  // 999.0.0 is meant to exceed the running version, so hasForceUpdate turning true shows that the
  // version check got its answer.
  const versions = [{ action: 'must', minVersion: '999.0.0', link: 'https://store.example' }];
  await client.operate('PUT', 'settings', { versions: { android: { versions } } });
  await client.signIn();
  for (const action of [setIsConnected(false), setRestartSession(true), setRestartUnanswered(true)])
    client.store.dispatch(action);
  render(
    <Provider store={client.store}>
      <NotificationProvider>
        <AppContainer onRouteChange={() => {}} />
      </NotificationProvider>
    </Provider>,
  );
  // Lets the offline start run out first; reconnecting then flips isConnected, which makes
  // useSessionRestart call restartAgain.
  await act(() => client.settled());
  act(() => void client.store.dispatch(setIsConnected(true)));
  // All four results must hold in the same state; toMatchObject ignores the other keys.
  await waitFor(() =>
    expect(client.store.getState()).toMatchObject({
      app: { restartSession: false, assetsUrls: { termsAndConditions: expect.any(String) } },
      load: { initTextsLoaded: true },
      update: { hasForceUpdate: true },
    }),
  );
  // The lobby is still loading, and a late failure would be reported after the test.
  await act(() => client.settled());
  await client.close();
});
