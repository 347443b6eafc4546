/*
 * Checks that useUrls repeats a failed request when the app returns to the foreground, and stops
 * once the addresses are stored.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { openTestClient } from '#/services/http/testClient';
import { Endpoints } from '#/shared/endpoints';
import { urlsApi } from './urlsApi';
import { useUrls } from './useUrls';

test('URLs that did not come are asked for at each return to the app, until they are there', async () => {
  const client = await openTestClient(urlsApi);
  // Waits for the requests to finish, so that the next step sees their outcome.
  const returnToApp = () =>
    act(async () => {
      document.dispatchEvent(new Event('visibilitychange'));
      await client.settled();
    });
  // The two failures use up the request on mounting and the one on the first return.
  await client.operate('POST', 'faults', { path: Endpoints.GET_URLS, status: 500, times: 2 });
  renderHook(useUrls, {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={client.store}>{children}</Provider>,
  });
  await act(() => client.settled());
  await returnToApp();
  expect(client.store.getState().app.assetsUrls).toEqual({});
  await returnToApp();
  await waitFor(() => expect(client.store.getState().app.assetsUrls).toHaveProperty('termsAndConditions'));
  await returnToApp();
  // Three requests: on mounting and on two returns. The third return adds none.
  expect(await client.requests()).toHaveLength(3);
  await client.close();
});
