import { APP_STATE, appState } from '#/platform/appState';
import { purchaseStore } from '#/platform/purchases';
import { PURCHASE_ERROR_CODES, type StoreError, type StorePurchase } from '#/platform/purchases/types';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { reportFailure } from '#/services/analytics/reportFailure';
import { getText } from '#/services/texts/getText';
import { isLTOPurchase } from '#/state/purchases';
import { store } from '#/state/store';
import { confirmLater, confirmUnfinished } from './confirmUnfinished';
import { type Outcome, processStorePurchase } from './processStorePurchase';
import {
  type Buy,
  buyOf,
  getPurchaseContext,
  resetPurchaseContext,
  showFailure,
  showSuccess,
  stopWaiting,
} from './purchaseContext';
import { reportPurchaseError, sendPurchaseLogData } from './purchaseEvents';
import { keepDeferredRequest, markToldFailed, setCancelledAside, withdrawPurchaseRequest } from './purchaseRequests';

const { ALREADY_OWNED, USER_CANCELLED, DEFERRED, NO_CONNECTION } = PURCHASE_ERROR_CODES;

/** Ends a buy whose purchase has been handled without telling the player anything. */
const endBuy = (buy: Buy | undefined, outcome?: Outcome) => {
  if (!buy || getPurchaseContext().buy !== buy) return;
  // Granted just before the buy began.
  if (outcome === 'granted') showSuccess({ sku: buy.sku, purchaseType: buy.request.purchasePackageData.purchaseType });
  else showFailure(outcome === 'pending' ? getText('PURCHASE_FLOW_PENDING') : undefined);
  stopWaiting(buy);
};

const checkCurrentPurchase = async (purchase: StorePurchase | undefined) => {
  const buy = purchase ? buyOf(purchase.productId) : getPurchaseContext().buy;
  if (purchase?.purchaseToken) {
    const outcome = await processStorePurchase(purchase);
    if (outcome === 'interrupted') confirmLater();
    if (outcome !== 'finished') endBuy(buy, outcome);
    return;
  }
  if (purchase) {
    showFailure();
    const error = getText('RECEIPT_UNAVAILABLE');
    reportPurchaseError(FrontendErrorCodes.PURCHASE_RECEIPT_UNAVAILABLE, { error, purchase });
  }
  stopWaiting(buy);
};

/** Replays the unfinished purchases. The refused buy waits for that of its own product. */
const consumeAllPendingTransactions = async (buy: Buy | undefined) => {
  // Ignored: they stay in the store, which reports them at the next connection.
  const purchases = await purchaseStore.listUnfinished().catch(() => []);
  for (const purchase of purchases) {
    const handling = checkCurrentPurchase(purchase);
    if (purchase.productId === buy?.sku) await handling;
  }
  endBuy(buy);
  // This buy took no money, so nothing is left that could need its request.
  if (buy && !buy.replaced) await withdrawPurchaseRequest(buy.sku, buy.request.transaction_uuid);
};

/** Ends the current buy after a store error, or after a failure before the store was called. */
export const handlePurchaseError = (error: StoreError) => {
  const { buy, lastSku } = getPurchaseContext();
  const { code, message } = error;
  const { actionTrigger = null, transaction_uuid = null } = buy?.request ?? {};
  const details = { ...error, message, actionTrigger, transaction_uuid };
  const endAsFailed = (errorCode: number) => {
    // An error after the end of the buy must not replace its result: the purchase may have been delivered meanwhile.
    if (buy || lastSku === undefined) showFailure();
    reportPurchaseError(errorCode, details);
    stopWaiting(buy);
  };

  if (code === DEFERRED) {
    showFailure(getText('PURCHASE_FLOW_PENDING'));
    sendPurchaseLogData(EVENT_TYPES.TRANSACTION_PENDING, buy?.request ?? {});
    if (buy) void keepDeferredRequest(buy.request);
    stopWaiting(buy);
  } else if (code === ALREADY_OWNED) {
    reportPurchaseError(FrontendErrorCodes.PURCHASE_ITEM_OWNED, details);
    // This buy took no money. The earlier purchase is delivered instead, and needs the earlier request back.
    if (buy?.replaced) void withdrawPurchaseRequest(buy.sku, buy.request.transaction_uuid, buy.replaced);
    void consumeAllPendingTransactions(buy);
  } else if (code === USER_CANCELLED) {
    endAsFailed(FrontendErrorCodes.PURCHASE_ERROR_CANCELED);
    // It may be paid all the same.
    if (buy) void setCancelledAside(buy.sku, buy.request, buy.replaced);
  } else {
    const { PURCHASE_CONNECTION, PURCHASE_ERROR_HANDLER_LISTENER } = FrontendErrorCodes;
    endAsFailed(code === NO_CONNECTION ? PURCHASE_CONNECTION : PURCHASE_ERROR_HANDLER_LISTENER);
    if (!buy) return;
    void markToldFailed(buy.sku, buy.request.transaction_uuid);
    confirmLater();
  }
};

/** Connects to the store and handles its reports. Returns the function that disconnects. */
export const startConnection = () => {
  resetPurchaseContext();
  store.dispatch(isLTOPurchase(false));
  purchaseStore
    .connect({ onPurchase: (purchase) => void checkCurrentPurchase(purchase), onError: handlePurchaseError })
    .catch((error: unknown) => reportFailure(FrontendErrorCodes.PURCHASE_CONNECTION, error));
  const stopWatching = appState.subscribe((state) => {
    if (state === APP_STATE.ACTIVE) void confirmUnfinished();
  });
  return () => {
    stopWatching();
    purchaseStore.disconnect();
    resetPurchaseContext();
  };
};
