import {
  endConnection,
  ErrorCode,
  fetchProducts,
  finishTransaction,
  getAvailablePurchases,
  getPendingTransactionsIOS,
  initConnection,
  type Purchase,
  purchaseErrorListener,
  purchaseUpdatedListener,
  requestPurchase,
} from 'expo-iap';
import { IS_IOS } from '#/platform/device/platformChecks';
import { withinSeconds } from '#/shared/withinSeconds';
import { makePurchaseStore } from './makePurchaseStore';
import type { StorePurchase } from './types';

const LOOKS = 4;
const PAUSE_MS = 1000;
const LOOK_LIMIT_S = 5;

const connect = async () => {
  if (!(await initConnection())) throw new Error('This device cannot make purchases.');
};

/**
 * Google Play drops the connection when it updates itself, and the kit then refuses every call until it connects again.
 * While connected this does nothing. iOS has no connection to lose, and would set up its listeners anew.
 */
const reconnect = async () => {
  if (!IS_IOS) await connect();
};

const listUnfinished = async () => {
  await reconnect();
  return IS_IOS ? getPendingTransactionsIOS() : getAvailablePurchases();
};

/** Whether Google Play still lists a finished purchase after a few looks, because its list lags behind. */
const isStillListed = async ({ purchaseToken }: StorePurchase) => {
  for (let look = 1; look <= LOOKS; look += 1) {
    if (look > 1) await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    const purchases = await withinSeconds(LOOK_LIMIT_S, listUnfinished());
    if (!purchases?.some((listed) => listed.purchaseToken === purchaseToken)) return false;
  }
  return true;
};

export const purchaseStore = makePurchaseStore({
  connect,
  disconnect: () => endConnection(),
  subscribe({ onPurchase, onError }) {
    const subscriptions = [
      purchaseErrorListener((error) => {
        // iOS also reports products that do not load, which nobody may have tried to buy. A failed buy is rejected, too.
        if (!IS_IOS || error.code !== ErrorCode.QueryProduct) onError(error);
      }),
      // iOS may answer a buy with an unfinished purchase that it has already reported. Deduplicating would hang the
      // buy.
      purchaseUpdatedListener(onPurchase, { dedupeTransactionIOS: false }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
  async fetchProducts(skus) {
    await reconnect();
    return (await fetchProducts({ skus: [...skus], type: 'in-app' })) ?? [];
  },
  requestPurchase: (sku, uuid) =>
    requestPurchase({ type: 'in-app', request: { apple: { sku, appAccountToken: uuid }, google: { skus: [sku] } } }),
  async finishTransaction(purchase) {
    await reconnect();
    await finishTransaction({ purchase: purchase as Purchase, isConsumable: true });
    if (IS_IOS) return;
    // The kit resolves even if Google Play has refused. If the look fails or hangs, the purchase counts as finished: a
    // used up one is never listed again, so no later try could tell of its end.
    if (await isStillListed(purchase).catch(() => false)) throw new Error('Google Play has not finished the purchase.');
  },
  listUnfinished,
});
