/*
 * Buys coins again and again through a simulated phone store, with the payment, the report and the
 * error arriving in different orders. For each paid purchase the server issues a token, the store
 * takes the money under that token, and the app must credit the coins and finish the sale.
 * Requests and coins add up over the whole test, so each expected number depends on the purchases
 * before it.
 */
import { act, screen, waitFor, within } from '@testing-library/react-native';
import { store } from './support/kits';
import { enterAsGuest, press, whenGone } from './support/openApp';
import { undrawable } from './support/undrawable';

/** The store's dialogs are separate native modals, which the testing library treats as hidden next to the shop's frame. */
const findInStore = async (text: string | RegExp) =>
  (await screen.findAllByText(text, { includeHiddenElements: true })).at(-1)!;

test("a guest buys coins through the phone's store, and looks at the passes", async () => {
  const app = await enterAsGuest();
  const { openShop } = await import('#/services/navigation/openShop');
  void openShop({});
  await press(screen.findByLabelText('VIP'));
  await screen.findByTestId('vip-vip-free');
  await press(screen.findByLabelText('Coins'));
  await press(within(await screen.findByTestId('coin-row-coins_1')).getByRole('button'));

  // The store pays for its latest request, so the request must have arrived before the payment is
  // made below.
  await waitFor(() => expect(store.requests).toMatchObject([{ sku: 'coins_1' }]));
  const { token } = await app.operate<{ token: string }>('POST', 'store/phone/buy', { sku: 'coins_1' });
  store.pay(token).report();

  await findInStore('Success!');
  // A sale leaves this list only when the app has finished it with the store.
  await waitFor(() => expect(store.unfinished()).toEqual([]));
  expect(await app.operate('GET', `players/${app.playerId}`)).toMatchObject({ coins: 600_000 });

  await press(findInStore('DONE'));
  // Waits for the closed shop to leave the screen, as the next search could otherwise find a row
  // of the old one.
  await whenGone('coin-row-coins_1');
  void openShop({});
  // The store takes the money, but reports an error.
  await press(within(await screen.findByTestId('coin-row-coins_2')).getByRole('button'));
  await waitFor(() => expect(store.requests).toHaveLength(2));
  const second = await app.operate<{ token: string }>('POST', 'store/phone/buy', { sku: 'coins_2' });
  // No report is sent, so the app hears only of the error and has to find the paid sale in the
  // store's list by itself.
  store.pay(second.token);
  store.fail();
  await findInStore(/could not be processed/);
  await findInStore('Success!');
  // Now 600,000 and the 1,100,000 of the second pack. The third pack below adds 2,400,000, which
  // makes 4,100,000.
  expect(await app.operate('GET', `players/${app.playerId}`)).toMatchObject({ coins: 1_700_000 });

  await press(findInStore('DONE'));
  await whenGone('coin-row-coins_1');
  void openShop({});
  // It reports a cancelled buy, and takes the money a moment later.
  await press(within(await screen.findByTestId('coin-row-coins_3')).getByRole('button'));
  await waitFor(() => expect(store.requests).toHaveLength(3));
  store.fail('user-cancelled');
  // The failure has to be on the screen before the money is taken, so that the late payment is
  // seen to turn it into a success.
  await findInStore(/could not be processed/);
  const third = await app.operate<{ token: string }>('POST', 'store/phone/buy', { sku: 'coins_3' });
  store.pay(third.token).report();
  await findInStore('Success!');
  expect(await app.operate('GET', `players/${app.playerId}`)).toMatchObject({ coins: 4_100_000 });
  expect(undrawable()).toEqual([]);

  await press(findInStore('DONE'));
  await whenGone('coin-row-coins_1');
  void openShop({});
  await press(within(await screen.findByTestId('coin-row-coins_1')).getByRole('button'));
  await waitFor(() => expect(store.requests).toHaveLength(4));
  store.fail('user-cancelled');
  const isHidden = { includeHiddenElements: true };
  const failure = await screen.findByTestId('purchase-result', isHidden);
  await press(within(failure).getByTestId('modal-close-button', isHidden));
  const { queryParamProxy } = await import('#/services/navigation/queryParamProxy');
  await act(async () => queryParamProxy.setQueryParams({ m: undefined }));
  await press(screen.findByLabelText(/^Missions/));
  await press(screen.findByLabelText('How missions work'));
  // Paid while a help page is open: an iPhone opens no window beside it.
  const fourth = await app.operate<{ token: string }>('POST', 'store/phone/buy', { sku: 'coins_1' });
  // The latest request is still the cancelled one for the same pack, so this payment carries the
  // right product.
  store.pay(fourth.token).report();
  await waitFor(() => expect(store.unfinished()).toEqual([]));
  // Android shows the result over the help page, and it must be closed to reach the page. On an
  // iPhone there is nothing to close.
  if (process.env.EXPO_OS === 'android') await press(findInStore('DONE'));
  await press(screen.findByLabelText('Close'));
  void openShop({});
  await press(within(await screen.findByTestId('coin-row-coins_1')).getByRole('button'));
  // The store is left without an answer, so the spinner stays. Its appearance shows that the
  // payment made during the help page does not block a new purchase.
  await screen.findByTestId('purchase-spinner', isHidden);
  expect(app.complaints()).toEqual([]);
});
