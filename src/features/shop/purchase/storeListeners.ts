import { purchaseStore } from '../../../platform/purchases';
import {
  ANDROID_PURCHASE_STATE,
  PURCHASE_ERROR_CODES,
  type StoreError,
  type StorePurchase,
} from '../../../platform/purchases/types';
import { EVENT_TYPES } from '../../../services/analytics/eventTypes';
import { FrontendErrorCodes } from '../../../services/analytics/frontendErrorCodes';
import { reportFailure } from '../../../services/analytics/reportFailure';
import { getText } from '../../../services/texts/getText';
import { TEXT_KEY } from '../../../services/texts/textKeys';
import { watchPlayer } from '../../../state/perPlayer';
import { isLTOPurchase } from '../../../state/purchases';
import { store } from '../../../state/store';
import { buildPurchaseRecord } from './buildPurchaseRecord';
import { processStorePurchase } from './processStorePurchase';
import { buyOf, getPurchaseContext, resetPurchaseContext, showFailure, stopWaiting } from './purchaseContext';
import { reportPurchaseError, sendPurchaseLogData } from './purchaseEvents';
import { currentPlayerId, keepDeferredRequest, withdrawPurchaseRequest } from './purchaseRequests';

const { ALREADY_OWNED, USER_CANCELLED, DEFERRED, NO_CONNECTION } = PURCHASE_ERROR_CODES;

const ERROR_CODES = new Map<unknown, number>([
  [ALREADY_OWNED, FrontendErrorCodes.PURCHASE_ITEM_OWNED],
  [USER_CANCELLED, FrontendErrorCodes.PURCHASE_ERROR_CANCELED],
  [NO_CONNECTION, FrontendErrorCodes.PURCHASE_CONNECTION],
]);

const checkCurrentPurchase = async (purchase: StorePurchase | undefined) => {
  const buy = purchase ? buyOf(purchase.productId) : getPurchaseContext().buy;
  if (purchase?.purchaseToken) await processStorePurchase(purchase);
  else if (purchase) {
    showFailure();
    const error = getText(TEXT_KEY.RECEIPT_UNAVAILABLE);
    reportPurchaseError(FrontendErrorCodes.PURCHASE_RECEIPT_UNAVAILABLE, { error, purchase });
  }
  // However the handling has ended, the store has answered this buy.
  stopWaiting(buy);
};

const isAnotherPlayers = async (purchase: StorePurchase) => {
  const record = await buildPurchaseRecord(purchase);
  return record !== undefined && record.playerId !== currentPlayerId();
};

/**
 * Replays the unfinished purchases. Where no replay can help the buy of `refusedSku`, the player is told: another
 * player's purchase holds it, or an earlier one that is not paid yet.
 */
const consumeAllPendingTransactions = async (refusedSku: string | undefined) => {
  const isStillHere = watchPlayer();
  try {
    const purchases = await purchaseStore.listUnfinished();
    for (const purchase of purchases) void checkCurrentPurchase(purchase);
    const holder = purchases.find(({ productId }) => productId === refusedSku);
    if (!holder) return;
    const isAnothers = await isAnotherPlayers(holder);
    if (!isStillHere() || getPurchaseContext().buy) return;
    if (isAnothers) showFailure();
    else if (holder.purchaseState === ANDROID_PURCHASE_STATE.PENDING)
      showFailure(getText(TEXT_KEY.PURCHASE_FLOW_PENDING));
  } catch {
    // They stay in the store, which reports them at the next connection.
  }
};

/** Ends the current buy after a store error, or after a failure before the store was called. */
export const handlePurchaseError = (error: StoreError) => {
  const { buy } = getPurchaseContext();
  const { code, message } = error;
  if (code === DEFERRED) {
    showFailure(getText(TEXT_KEY.PURCHASE_FLOW_PENDING));
    sendPurchaseLogData(EVENT_TYPES.TRANSACTION_PENDING, buy?.request ?? {});
    if (buy) void keepDeferredRequest(buy.request);
  } else {
    if (code !== ALREADY_OWNED) showFailure();
    const { actionTrigger = null, transaction_uuid = null } = buy?.request ?? {};
    const details = { ...error, message, actionTrigger, transaction_uuid };
    reportPurchaseError(ERROR_CODES.get(code) ?? FrontendErrorCodes.PURCHASE_ERROR_HANDLER_LISTENER, details);
  }
  stopWaiting(buy);

  // Only these two codes guarantee that this buy took no money. An already-owned purchase needs the earlier request back.
  if (buy && (code === USER_CANCELLED || (code === ALREADY_OWNED && buy.replaced)))
    void withdrawPurchaseRequest(buy.sku, buy.request.transaction_uuid, buy.replaced);
  if (code === ALREADY_OWNED) void consumeAllPendingTransactions(buy?.sku);
};

/** Connects to the store and handles its reports. Returns the function that disconnects. */
export const startConnection = () => {
  resetPurchaseContext();
  store.dispatch(isLTOPurchase(false));
  purchaseStore
    .connect({ onPurchase: (purchase) => void checkCurrentPurchase(purchase), onError: handlePurchaseError })
    .catch((error: unknown) => reportFailure(FrontendErrorCodes.PURCHASE_CONNECTION, error));
  return () => {
    purchaseStore.disconnect();
    resetPurchaseContext();
  };
};
