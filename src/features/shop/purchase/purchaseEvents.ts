/*
 * Turns purchases into analytics events and hands them to `MetricsFacade`. The start event is
 * built from a buy and its request, the result events from the record kept on the device. Both
 * take balance and open game from the store at the moment of sending, and both carry the
 * `transaction_uuid` as `id`, which ties a result to its start.
 */
import { getPlatform, IS_IOS } from '#/platform/device/platformChecks';
import type { StorePurchase } from '#/platform/purchases/types';
import { EVENT_TYPES, type EventType } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { BuildConfig } from '#/shared/buildConfig';
import { PurchaseTypes } from '#/shared/queryParams';
import { selectOpenGame } from '#/state/games';
import { store } from '#/state/store';
import { itemIdOf, priceOf, type PurchasePackage } from './packageGenerator';
import type { Buy } from './purchaseContext';
import type { UnfinishedTransaction } from './unfinishedTransactions';

const STORE_NAMES = { ios: 'appstore', android: 'android', web: 'cams' } as const;

export const sendInitiatePurchaseLog = ({ sku, request }: Buy) => {
  const state = store.getState();
  const { gameId, gameProvider } = selectOpenGame(state);
  const { purchasePackageData: item, transaction_uuid: id, actionTrigger: trigger } = request;
  MetricsFacade.sendEvent(EVENT_TYPES.TRANSACTION_INITIATED, {
    type: item.purchaseType,
    product_id: sku,
    currency: 'usd',
    store: STORE_NAMES[getPlatform()],
    balance_before: state.coin.value,
    is_test: BuildConfig.ENVIRONMENT === 'PROD' ? 0 : 1,
    amount: priceOf(item),
    id,
    trigger,
    game_provider: gameProvider,
    game_id: gameId,
  });
};

/**
 * An empty type gives an empty text, `CURRENCY` gives 'regular', and whatever else is set counts
 * as 'vip'.
 */
const kindOf = ({ purchaseType }: PurchasePackage) => {
  if (!purchaseType) return '';
  return purchaseType === PurchaseTypes.CURRENCY ? 'regular' : 'vip';
};

/** Sends a purchase's result event: complete, failed or pending. */
export const sendPurchaseLogData = (
  event: EventType,
  record: Partial<UnfinishedTransaction>,
  purchase?: StorePurchase,
) => {
  // Read at the call, not when the buy began: a purchase finished after a restart carries the
  // balance, level and game of that later moment.
  const state = store.getState();
  const { coin, loyalty, levelInfo } = state;
  const { gameId, gameProvider } = selectOpenGame(state);
  // The record may be partial. Without a package the item is empty: `kindOf` gives '' and the name
  // and coin fields stay undefined. A missing attempt counts as 1 and a missing `async` as true,
  // while a pending event carries no `async` at all.
  const item = record.purchasePackageData ?? {};
  MetricsFacade.sendEvent(event, {
    amount: priceOf(item),
    product_id: item.MOBILE_PRODUCT_IAP_ID,
    type: kindOf(item),
    currency: 'usd',
    trigger: record.actionTrigger ?? '',
    id: record.transaction_uuid ?? '',
    product_name: item.NAME,
    store: IS_IOS ? STORE_NAMES.ios : getPlatform(),
    game_id: gameId,
    game_provider: gameProvider,
    loyalty_points: item.BONUS_LOYALTY_AMOUNT,
    loyalty_points_before: loyalty.value,
    level_after: levelInfo.level,
    coins: item.AMOUNT,
    promo_coins: item.AMOUNT_INCLUDING_SALE_AND_PROMO,
    balance_before: coin.value,
    price: priceOf(item),
    currencyPackageId: itemIdOf(item),
    purchaseType: item.purchaseType,
    finishAttempt: record.finishAttempt ?? 1,
    purchase_info: purchase,
    ...(event !== EVENT_TYPES.TRANSACTION_PENDING && { async: record.async ?? true }),
    promo_code: record.promocode ?? null,
  });
};

/** Sends `FRONTEND_ERROR` with the details as JSON. */
export const reportPurchaseError = (code: number, details: object) =>
  MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, { error: JSON.stringify(details), code });
