/*
 * Checks with fake timers how `makePurchaseStore` finds a payment that the store never reports. A
 * shared set-up connects, requests a product and lets a minute of polls find nothing before the
 * purchase turns up in the store's list. Each test then decides what happens next.
 */
import { makePurchaseStore } from './makePurchaseStore';
import type { StoreListeners, StorePurchase } from './types';

const paid = (productId: string): StorePurchase => ({ productId, purchaseToken: 't', purchaseState: 'purchased' });

/** A store that accepts a request and reports nothing by itself. */
const requestFromSilentStore = async () => {
  const unfinished: StorePurchase[] = [];
  const onPurchase = jest.fn();
  let driver!: StoreListeners;
  const store = makePurchaseStore({
    connect: async () => {},
    disconnect: async () => {},
    subscribe: (listeners) => ((driver = listeners), () => {}),
    fetchProducts: async () => [],
    requestPurchase: async () => {},
    finishTransaction: async () => {},
    listUnfinished: async () => unfinished,
  });
  await store.connect({ onPurchase, onError() {} });
  store.requestPurchase('coins', 'uuid');
  await jest.advanceTimersByTimeAsync(60_000);
  // The driver holds this same array, so the next poll lists both. "other" was not requested and
  // has to be filtered out.
  unfinished.push(paid('other'), paid('coins'));
  return { store, driver, onPurchase };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a payment whose report is lost is found by polling, once', async () => {
  const { onPurchase } = await requestFromSilentStore();
  await jest.advanceTimersByTimeAsync(60_000);
  // "coins" stays listed during all later polls, so a single call shows that the first report has
  // stopped the interval.
  expect(onPurchase.mock.calls).toEqual([[paid('coins')]]);
});

test.each(['an error', 'a disconnect'])('%s ends the polling', async (end) => {
  const { store, driver, onPurchase } = await requestFromSilentStore();
  if (end === 'an error') driver.onError({ code: 'user-cancelled' });
  else store.disconnect();
  await jest.advanceTimersByTimeAsync(60_000);
  // A timer count of 0 shows that the interval itself is gone, not merely that its finds are
  // dropped.
  expect([onPurchase.mock.calls, jest.getTimerCount()]).toEqual([[], 0]);
});
