import { screen, waitFor, within } from '@testing-library/react-native';
import { store } from './support/kits';
import { enterAsGuest, press } from './support/openApp';
import { undrawable } from './support/undrawable';

test("a guest buys coins through the phone's store, and looks at the passes", async () => {
  const app = await enterAsGuest();
  const { openShop } = await import('#/services/navigation/openShop');
  void openShop({});
  await press(screen.findByLabelText('VIP'));
  await screen.findByTestId('vip-vip-free');
  await press(screen.findByLabelText('Coins'));
  await press(within(await screen.findByTestId('coin-row-coins_1')).getByRole('button'));

  await waitFor(() => expect(store.requests).toMatchObject([{ sku: 'coins_1' }]));
  const { token } = await app.operate<{ token: string }>('POST', 'store/phone/buy', { sku: 'coins_1' });
  store.pay(token).report();

  // A separate native modal, which the testing library treats as hidden next to the shop's modal frame.
  await screen.findByText('Success!', { includeHiddenElements: true });
  await waitFor(() => expect(store.unfinished()).toEqual([]));
  expect(await app.operate('GET', `players/${app.playerId}`)).toMatchObject({ coins: 600_000 });
  expect(undrawable()).toEqual([]);
  expect(app.complaints()).toEqual([]);
});
