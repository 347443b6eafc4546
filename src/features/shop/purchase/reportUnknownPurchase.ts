import type { StorePurchase } from '#/platform/purchases/types';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { deviceTable } from './deviceTable';
import { sendPurchaseLogData } from './purchaseEvents';
import { getPurchaseIdentifier } from './unfinishedTransactions';

const reported = deviceTable<true>('reportedUnknownPurchases');

/** Reports a purchase without a record as failed: once, though the store lists it at every start. */
export const reportUnknownPurchase = (purchase: StorePurchase) =>
  reported.change(getPurchaseIdentifier(purchase), (isReported) => {
    const purchasePackageData = { MOBILE_PRODUCT_IAP_ID: purchase.productId };
    if (!isReported) sendPurchaseLogData(EVENT_TYPES.TRANSACTION_FAILED, { purchasePackageData }, purchase);
    return true;
  });
