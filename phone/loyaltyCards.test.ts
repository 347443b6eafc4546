import { act, fireEvent, screen } from '@testing-library/react-native';
import { enterAsGuest, press } from './support/openApp';

test('a phone links a card with a one-time password', async () => {
  const app = await enterAsGuest();
  const { queryParamProxy } = await import('../src/services/navigation/queryParamProxy');
  const { PropertiesSlice } = await import('../src/state/collections');
  const { store } = await import('../src/state/store');
  await app.operate('PATCH', `players/${app.playerId}`, { card: { propertyId: 3 } });
  await act(async () => {
    store.dispatch(PropertiesSlice.actions.propertiesRequestDataSuccess({ userProperty: 3 }));
    queryParamProxy.setQueryParams({ m: 'LinkAccountForm' });
  });

  fireEvent.changeText(await screen.findByLabelText(/Number$/), '2345678901');
  fireEvent.changeText(screen.getByLabelText('Year'), '1990');
  for (const [list, row] of [
    ['Month', '05'],
    ['Day', '03'],
  ] as const) {
    await press(screen.getByLabelText(`${list}: ${list}`));
    await press(screen.findByText(row));
  }
  await press(screen.getByRole('button', { name: 'LINK' }));
  const code = await screen.findByLabelText('One Time Password');
  const [mail] = await app.operate<{ code: string }[]>('GET', 'mails');
  fireEvent.changeText(code, mail!.code);
  await press(screen.getByRole('button', { name: 'SUBMIT' }));
  await screen.findByText('Your card is linked. Welcome!');
  expect(app.complaints()).toEqual([]);
});
