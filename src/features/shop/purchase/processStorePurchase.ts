import { refreshActiveConsumables } from '#/features/offers/public';
import { confirmPurchase } from '#/features/shop/purchaseApi';
import { purchaseStore } from '#/platform/purchases';
import type { StorePurchase } from '#/platform/purchases/types';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { reportFailure } from '#/services/analytics/reportFailure';
import { withinPatience } from '#/services/http/awaitPayment';
import { InboxMessagesProvider } from '#/services/inbox/InboxMessagesProvider';
import { getText } from '#/services/texts/getText';
import { AppEventBus, EVENT_EMITTER_TYPE } from '#/shared/appEventBus';
import { clearLTOOffer } from '#/state/consumables';
import { oneAtATime } from '#/state/oneAtATime';
import { addPendingMessage, selectPromoLink } from '#/state/pendingMessages';
import { perPlayer, watchPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import { buildPurchaseRecord } from './buildPurchaseRecord';
import { isVipPurchase } from './packageGenerator';
import { purchaseActionTriggers } from './purchaseActionTriggers';
import { buyOf, getPurchaseContext, isShowingAnother, showFailure, showSuccess, stopWaiting } from './purchaseContext';
import { sendPurchaseLogData } from './purchaseEvents';
import { isOwn, withdrawPurchaseRequest } from './purchaseRequests';
import { reportUnknownPurchase } from './reportUnknownPurchase';
import {
  addUnfinishedTransaction,
  getPurchaseIdentifier,
  removeUnfinishedTransaction,
  type UnfinishedTransaction,
} from './unfinishedTransactions';

const { PURCHASE_COMPLETE, TRANSACTION_FAILED, TRANSACTION_PENDING } = EVENT_TYPES;

export type Outcome =
  | 'granted'
  | 'refused'
  /** Not paid yet. */
  | 'pending'
  /** Something did not answer. Another try may succeed. */
  | 'interrupted'
  /** Another player's, of an unknown package, or granted before. */
  | 'skipped'
  /** A late second report. */
  | 'finished';

/** A late second report of a finished purchase would otherwise take the request of the next buy. */
const finishedPurchases = perPlayer(() => new Set<string>());

/** Whether the player is to read the outcome: their buy of it is under way, or has ended without a word of it. */
const isAskedFor = ({ sku, async, isToldFailed }: UnfinishedTransaction) => {
  const { buy } = getPurchaseContext();
  return buy ? buy.sku === sku : !async && !isToldFailed;
};

const completeAndCleanUpPurchase = async (purchase: StorePurchase, { identifier }: UnfinishedTransaction) => {
  const finished = finishedPurchases();
  await purchaseStore.finishTransaction(purchase);
  finished.add(identifier);
  await removeUnfinishedTransaction(identifier);
};

/** Finishes a purchase that the back-end has already answered. */
const finishClaimed = async (purchase: StorePurchase, record: UnfinishedTransaction): Promise<Outcome> => {
  try {
    await completeAndCleanUpPurchase(purchase, record);
    if (!record.failed) sendPurchaseLogData(PURCHASE_COMPLETE, record, purchase);
    return 'skipped';
  } catch {
    // Reported the first time. The record stays, and the purchase is finished at the next look.
    return 'interrupted';
  }
};

const finishAnswered = async (purchase: StorePurchase, record: UnfinishedTransaction, isGranted: boolean) => {
  const isStillHere = watchPlayer();
  let outcome: Outcome = isGranted ? 'granted' : 'refused';
  try {
    await completeAndCleanUpPurchase(purchase, record);
    if (isGranted) sendPurchaseLogData(PURCHASE_COMPLETE, record, purchase);
    if (isStillHere() && record.actionTrigger === purchaseActionTriggers.LIMITED_TIME_OFFER_BUY_BUTTON)
      store.dispatch(clearLTOOffer());
  } catch (error) {
    outcome = 'interrupted';
    reportFailure(FrontendErrorCodes.PURCHASE_ERROR_FINISH_PURCHASE, error);
    await addUnfinishedTransaction({ ...record, claimed: true, failed: !isGranted }).catch(() => {
      // Ignored: without `claimed` the purchase is confirmed again, and the back-end grants a token only once.
    });
  }
  if (!isGranted) sendPurchaseLogData(TRANSACTION_FAILED, record, purchase);
  return outcome;
};

const tidyUpAfterGrant = ({ purchaseType, offerId, promocode }: UnfinishedTransaction) => {
  const link = selectPromoLink(store.getState());
  if (link?.active && link.code === promocode) store.dispatch(addPendingMessage({ ...link, wasUsed: true }));
  if (offerId)
    InboxMessagesProvider.removeMessage(offerId).catch(() => {
      // Ignored: the coins are granted, and the next inbox fetch corrects the list.
    });
  if (isVipPurchase(purchaseType)) void refreshActiveConsumables();
};

const confirm = async (purchase: StorePurchase, reported: UnfinishedTransaction): Promise<Outcome> => {
  const isStillHere = watchPlayer();
  let record = reported;
  const tellFailure = async () => {
    if (!isAskedFor(record)) return;
    showFailure();
    stopWaiting(buyOf(record.sku));
    // The back-end may have paid all the same, and a later confirmation may take long.
    AppEventBus.emit(EVENT_EMITTER_TYPE.BALANCES_UNKNOWN, undefined);
    // The player waits no longer: only a success is told now, or another failure to who buys the same product again.
    record = { ...record, isToldFailed: true };
    await addUnfinishedTransaction(record);
  };

  let isGranted: boolean;
  try {
    const answer = confirmPurchase(record, isAskedFor(record));
    while ((await withinPatience(answer)) === undefined && isStillHere()) await tellFailure();
    isGranted = await answer;
  } catch {
    // Reported. The record stays and the purchase unfinished, so it is confirmed at the next look.
    await tellFailure();
    return 'interrupted';
  }
  // Nobody would notice the success now. The purchase stays unfinished, and a later look tells it.
  if (isGranted && record.isToldFailed && isShowingAnother(record.sku)) return 'interrupted';
  const isSuccessTold = isGranted && (record.isToldFailed || isAskedFor(record));
  if (isSuccessTold) showSuccess(record);
  if (!isGranted && isAskedFor(record)) showFailure();
  stopWaiting(buyOf(record.sku));
  if (isGranted) tidyUpAfterGrant(record);
  const outcome = await finishAnswered(purchase, record, isGranted);
  // A buy that has begun meanwhile took no money, and must not read of this success.
  return isSuccessTold && outcome === 'granted' ? 'skipped' : outcome;
};

const handle = async (purchase: StorePurchase): Promise<Outcome> => {
  if (finishedPurchases().has(getPurchaseIdentifier(purchase))) return 'finished';
  const isStillHere = watchPlayer();
  const record = await buildPurchaseRecord(purchase);
  if (!isStillHere()) return 'skipped';
  // The package is unknown. The purchase stays unfinished until a buy of the same SKU supplies a request.
  if (!record) await reportUnknownPurchase(purchase);
  // One that is answered only needs finishing, whoever plays. Until then nobody on this device can buy the product.
  if (!record || !(record.claimed || isOwn(record))) return 'skipped';

  await addUnfinishedTransaction(record);
  await withdrawPurchaseRequest(record.sku, record.transaction_uuid);
  // After a sign-out the confirmation would be sent with the next player's session.
  if (!isStillHere()) return 'skipped';

  if (record.claimed) return finishClaimed(purchase, record);
  if (!record.pendingAndroid) return confirm(purchase, record);
  if (record.finishAttempt === 1) {
    showFailure(getText('PURCHASE_FLOW_PENDING'));
    stopWaiting(buyOf(record.sku));
    sendPurchaseLogData(TRANSACTION_PENDING, record, purchase);
  }
  return 'pending';
};

/** Saves, confirms and finishes a reported purchase, in this order. A second report meanwhile joins the first. */
export const processStorePurchase = oneAtATime(
  async (purchase: StorePurchase) => {
    try {
      return await handle(purchase);
    } catch (error) {
      // The device's storage has failed: nothing was sent or finished.
      reportFailure(FrontendErrorCodes.PURCHASE_ERROR_HANDLER_LISTENER, error);
      return 'interrupted';
    }
  },
  { key: getPurchaseIdentifier },
);
