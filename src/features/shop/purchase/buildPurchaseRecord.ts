/*
 * Merges what the store reports about a purchase with what the device has kept of it. A saved
 * record comes first, and the request is looked up only without one. The store's fields overwrite
 * those of a saved record, whereas a request's fields overwrite the store's.
 */
import { IS_IOS } from '#/platform/device/platformChecks';
import { ANDROID_PURCHASE_STATE, type StorePurchase } from '#/platform/purchases/types';
import { itemIdOf } from './packageGenerator';
import { buyOf } from './purchaseContext';
import { findPurchaseRequest } from './purchaseRequests';
import {
  getPurchaseIdentifier,
  getUnfinishedTransactionData,
  type UnfinishedTransaction,
} from './unfinishedTransactions';

/** Builds the record from the saved one, else from the kept request. Undefined when neither exists. */
export const buildPurchaseRecord = async (purchase: StorePurchase): Promise<UnfinishedTransaction | undefined> => {
  const { productId: sku, transactionId, purchaseToken } = purchase;
  const identifier = getPurchaseIdentifier(purchase);
  const pendingAndroid = purchase.purchaseState === ANDROID_PURCHASE_STATE.PENDING;
  // A pending purchase gets its order id only when it is paid.
  const reported = {
    sku,
    [IS_IOS ? 'transaction_id' : 'orderId']: transactionId,
    purchaseToken,
    pendingAndroid,
    identifier,
    transactionId,
  };

  const saved = await getUnfinishedTransactionData(identifier);
  // Counts the attempts across calls: a saved 2 becomes 3, and a record without a count gets 1.
  if (saved) return { ...saved, ...reported, finishAttempt: (saved.finishAttempt || 0) + 1, async: true };

  const request = await findPurchaseRequest(purchase);
  if (!request) return undefined;
  const item = request.purchasePackageData;
  // `async` ends up false only if the purchase is not pending and its request has the same
  // `transaction_uuid` as the buy that `buyOf` finds for the sku.
  return {
    ...reported,
    ...request,
    cpil_id: itemIdOf(item),
    itemId: itemIdOf(item),
    offerId: item.OFFER_ID || null,
    purchaseType: item.purchaseType,
    activeGameId: item.activeGameId || null,
    claimed: false,
    failed: false,
    finishAttempt: 1,
    async: pendingAndroid || buyOf(sku)?.request.transaction_uuid !== request.transaction_uuid,
  };
};
