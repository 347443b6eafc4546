/*
 * Starts the app with failing requests and a store marked offline, then restores both and waits
 * for the forced update. The late check comes from useUpdateNotice, which runs one when the app
 * turns reachable and no version check has been answered.
 */
import { act, render, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { AppContainer } from '#/app/navigation/AppContainer';
import { queryApis } from '#/app/store/queryApis';
import { NotificationProvider } from '#/components/notices/NotificationProvider';
import { openTestClient } from '#/services/http/testClient';
import { setIsConnected } from '#/state/device';

jest.mock('#/platform/sound/speaker', () => ({
  speaker: { context: () => undefined, whenAwake() {}, hasTimeForLongSounds: async () => {} },
}));

// Alone in its file: the app remembers for its whole run that a check was answered.
test('an app that starts offline checks its version when it comes online', async () => {
  const client = await openTestClient(...queryApis);
  const versions = [{ action: 'must', minVersion: '999.0.0', link: 'https://store.example' }];
  await client.operate('PUT', 'settings', { versions: { android: { versions } } });
  const reach = globalThis.fetch;
  const offline = jest.fn().mockRejectedValue(new Error('No connection.'));
  globalThis.fetch = offline;
  client.store.dispatch(setIsConnected(false));
  render(
    <Provider store={client.store}>
      <NotificationProvider>
        <AppContainer onRouteChange={() => {}} />
      </NotificationProvider>
    </Provider>,
  );
  // Without this wait the restored fetch might answer the very first request, and the offline
  // start would go untested.
  await waitFor(() => expect(offline).toHaveBeenCalled());
  // Restored before the dispatch, because going online sends requests at once.
  globalThis.fetch = reach;
  act(() => void client.store.dispatch(setIsConnected(true)));
  await waitFor(() => expect(client.store.getState().update.hasForceUpdate).toBe(true));
  await client.close();
});
