/*
 * Lets the first load of the flags fail, then drops and restores the connection so that the hook
 * loads them again.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { hasFeature } from '#/services/featureFlags/hasFeature';
import { openTestClient } from '#/services/http/testClient';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { setIsConnected } from '#/state/device';
import { setPlayerId } from '#/state/playerInfo';
import { useFeatureFlagsLoad } from './useFeatureFlagsLoad';

test('feature flags that were lost with the connection come with the next one', async () => {
  const client = await openTestClient();
  const hasMissions = () => hasFeature(FeatureFlagKeys.FE_MISSIONS);
  const { playerId } = await client.signIn();
  // The hook loads nothing without both a player id and a token.
  client.store.dispatch(setPlayerId(playerId));
  const reach = globalThis.fetch;
  globalThis.fetch = () => Promise.reject(new Error('No connection.'));
  renderHook(useFeatureFlagsLoad, {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={client.store}>{children}</Provider>,
  });
  // Waits for the failed load, so that the flags seen later must come from a second one.
  await waitFor(() => expect(client.errors()).toHaveLength(1));
  // Going offline first is what changes isReachable; if that stayed true, the effect would not run
  // again.
  act(() => void client.store.dispatch(setIsConnected(false)));
  globalThis.fetch = reach;
  expect(hasMissions()).toBe(false);
  act(() => void client.store.dispatch(setIsConnected(true)));
  await waitFor(() => expect(hasMissions()).toBe(true));
  await client.close();
});
