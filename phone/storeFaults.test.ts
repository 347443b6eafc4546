/*
 * Puts faults into a simulated phone store and checks what the buyer sees, which error codes the
 * app reports, and whether sales are finished. One app is started for all tests, and the store's
 * faults, its requests and the reported codes carry over from one test to the next. Each test
 * therefore takes back the faults that would disturb the next one, and the order of the tests
 * matters.
 */
import { act, waitFor } from '@testing-library/react-native';
import { store } from './support/kits';
import { enterAsGuest } from './support/openApp';

const isIos = process.env.EXPO_OS === 'ios';
const FAILURE = 'Sorry, your transaction could not be processed.';

let app: Awaited<ReturnType<typeof enterAsGuest>>;
let startPurchase: typeof import('#/features/shop/purchase/startPurchase').startPurchase;
let loadProducts: typeof import('#/features/shop/purchase/startPurchase').loadProducts;
let context: typeof import('#/features/shop/purchase/purchaseContext');

beforeAll(async () => {
  app = await enterAsGuest();
  ({ startPurchase, loadProducts } = await import('#/features/shop/purchase/startPurchase'));
  context = await import('#/features/shop/purchase/purchaseContext');
});
// The last result would otherwise still be shown when the next test begins.
beforeEach(() => act(() => context.closeResult()));

const shown = () => {
  const { buy, isItemPurchased, purchaseErrorMsg } = context.getPurchaseContext();
  // The spinner comes first, so a test that waits for 'success' or an error text cannot pass while
  // a purchase is still running.
  return (buy && 'spinner') || (isItemPurchased && 'success') || purchaseErrorMsg || 'nothing';
};
const coins = async () => (await app.operate<{ coins: number }>('GET', `players/${app.playerId}`)).coins;
/** The codes of the errors that the app has reported. */
const codes = async () =>
  (await app.operate<{ payload: { code?: number } | null }[]>('GET', 'events')).flatMap(
    ({ payload }) => payload?.code ?? [],
  );

/**
 * The default is worked out at each call, so the products are loaded anew unless the caller hands
 * over an earlier load.
 */
const buy = (storeProducts = loadProducts(['coins_1'])) =>
  act(async () => {
    startPurchase({
      product: { kind: 'offer', id: 'coins-1', sku: 'coins_1', price: '4.99', coins: 7 },
      trigger: 'STORE_COIN_ITEM_BUY_BUTTON',
      storeProducts,
    });
  });
/** Buys until the store asks for the money, and takes it. */
const buyAndPay = async () => {
  const earlier = store.requests.length;
  await buy();
  // Counts from the requests made before, as those of earlier tests are still listed. After two
  // earlier ones it waits for the third.
  await waitFor(() => expect(store.requests).toHaveLength(earlier + 1));
  const { token } = await app.operate<{ token: string }>('POST', 'store/phone/buy', { sku: 'coins_1' });
  return store.pay(token);
};

test('products that do not load are a failure only for who buys, and are told once', async () => {
  store.faults.hidesProducts = true;
  await act(() => loadProducts(['coins_1']));
  await waitFor(async () => expect(await codes()).toEqual([37]));
  // On iOS the store reports a failed load as a failed purchase too. Nobody is buying here, so no
  // error may be shown.
  expect(shown()).toBe('nothing');

  // They load, but not again for the purchase.
  store.faults.hidesProducts = false;
  const products = loadProducts(['coins_1']);
  await products;
  store.faults.hidesProducts = true;
  await buy(products);
  await waitFor(() => expect(shown()).toBe(FAILURE));
  // The store both sends an error event and rejects the call, yet only one code, 33, is added to
  // the earlier 37.
  await waitFor(async () => expect(await codes()).toEqual([37, 33]));
  store.faults.hidesProducts = false;
});

(isIos ? describe.skip : describe)('Google Play', () => {
  test('sells again after it has updated itself, and finishes what is paid', async () => {
    store.loseConnection();
    // The connection is gone and a new one is refused, so the purchase has to fail. Once this is
    // taken back, the app must connect again by itself.
    store.faults.isAway = true;
    await buy();
    await waitFor(() => expect(shown()).toBe(FAILURE));
    store.faults.isAway = false;
    const payment = await buyAndPay();
    // The money is taken, but the connection is lost before the app hears of it. Finishing the
    // sale works only after connecting again.
    store.loseConnection();
    payment.report();
    await waitFor(() => expect(shown()).toBe('success'));
    await waitFor(() => expect(store.unfinished()).toEqual([]));
    // The next test makes the app report this code, so this check must run before it.
    expect(await codes()).not.toContain(35);
  });

  test('is asked again to finish a purchase that it has refused to, and the coins come once', async () => {
    const before = await coins();
    store.faults.refusesToFinish = true;
    (await buyAndPay()).report();
    await waitFor(() => expect(shown()).toBe('success'));
    await waitFor(async () => expect(await codes()).toContain(35));
    store.faults.refusesToFinish = false;
    // The test does nothing more itself, so the sale disappears only if the app asks the store
    // again.
    await waitFor(() => expect(store.unfinished()).toEqual([]));
    // Asking again must not credit again: one pack adds 500,000, and a second credit would make it
    // 1,000,000.
    expect(await coins()).toBe(before + 500_000);
  });

  test.each([
    ['lists a finished purchase a little longer', { lagMs: 1500 }],
    ['cannot list its purchases', { list: 'fails' }],
    ['never answers with its list', { list: 'hangs' }],
  ] as const)('finishes a purchase, though it %s', async (_what, fault) => {
    const { purchaseStore } = await import('#/platform/purchases');
    // Clears the fault of the case before, then sets its own. The second case ends up with no lag
    // and a list that fails.
    Object.assign(store.faults, { lagMs: 0, list: undefined }, fault);
    // Puts an unfinished sale into the store's list without telling the app. The product comes
    // from the latest request, so an earlier test must have made one.
    store.pay('token');
    const purchase = { productId: 'coins_1', purchaseToken: 'token', purchaseState: 'purchased' } as const;
    // A list that lags, fails or never arrives must not turn a finished sale into an error or an
    // endless wait.
    await expect(purchaseStore.finishTransaction(purchase)).resolves.toBeUndefined();
  });
});
