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

export const purchaseStore = makePurchaseStore({
  async connect() {
    if (!(await initConnection())) throw new Error('This device cannot make purchases.');
  },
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
  fetchProducts: async (skus) => (await fetchProducts({ skus: [...skus], type: 'in-app' })) ?? [],
  requestPurchase: (sku, uuid) =>
    requestPurchase({ type: 'in-app', request: { apple: { sku, appAccountToken: uuid }, google: { skus: [sku] } } }),
  finishTransaction: (purchase) => finishTransaction({ purchase: purchase as Purchase, isConsumable: true }),
  listUnfinished: () => (IS_IOS ? getPendingTransactionsIOS() : getAvailablePurchases()),
});
