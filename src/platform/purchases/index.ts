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
import { makePurchaseStore } from './makePurchaseStore';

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
  },
  listUnfinished,
});
