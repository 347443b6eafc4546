/*
 * Walks one notice slot through a lost connection, the notice of a failed request and the
 * reconnection. The small Screen component runs the hook and has a button that adds the competing
 * notice.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { errorNotice } from '#/components/notices/errorNotice';
import { NotificationProvider } from '#/components/notices/NotificationProvider';
import { useNotification } from '#/components/notices/useNotification';
import { openTestClient } from '#/services/http/testClient';
import { textsApi } from '#/services/texts/textsApi';
import { urlsApi } from '#/services/urls/urlsApi';
import { TestIds } from '#/shared/testIds';
import { setIsConnected } from '#/state/device';
import { useConnection } from './useConnection';

const Screen = () => {
  useConnection();
  const { addNotification } = useNotification();
  return <button onClick={() => addNotification(errorNotice())}>Fail</button>;
};

test('the lost connection is still told after the notice of a request that failed with it', async () => {
  const client = await openTestClient(urlsApi, textsApi);
  render(
    <Provider store={client.store}>
      <NotificationProvider>
        <Screen />
      </NotificationProvider>
    </Provider>,
  );
  // The async callback lets act flush promise work that the effects start.
  const setConnected = (isConnected: boolean) =>
    act(async () => void client.store.dispatch(setIsConnected(isConnected)));
  // Undefined when no dialog is open, since queryByRole returns null instead of throwing.
  const title = () => screen.queryByRole('alertdialog')?.getAttribute('aria-label');

  await setConnected(false);
  expect(title()).toBe('Connection Lost');
  fireEvent.click(screen.getByText('Fail'));
  expect(title()).not.toBe('Connection Lost');
  // Closing the notice sets notification to null, so the hook's second effect adds the connection
  // notice again while isConnected is still false.
  fireEvent.click(screen.getByTestId(TestIds.NOTIFICATION_MODAL_CONFIRM_BUTTON));
  expect(title()).toBe('Connection Lost');
  await setConnected(true);
  expect(title()).toBeUndefined();
  await client.close();
});
