import { purchaseStore } from '#/platform/purchases';
import { PURCHASE_ERROR_CODES, type StoreError } from '#/platform/purchases/types';
import { FrontendErrorCodes } from '#/services/analytics/frontendErrorCodes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { reportFailure } from '#/services/analytics/reportFailure';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { getText } from '#/services/texts/getText';
import type { Product } from '#/shared/product';
import { QueryParams } from '#/shared/queryParams';
import { selectOpenGame } from '#/state/games';
import { selectPromoLink } from '#/state/pendingMessages';
import { store } from '#/state/store';
import { lockOutIfUnidentified } from './lockOutIfUnidentified';
import { itemIdOf, packageGenerator } from './packageGenerator';
import { type Buy, changePurchaseContext, getPurchaseContext, showFailure, stopWaiting } from './purchaseContext';
import { reportPurchaseError, sendInitiatePurchaseLog } from './purchaseEvents';
import { currentPlayerId, getPurchaseRequest, keepPurchaseRequest } from './purchaseRequests';
import { handlePurchaseError } from './storeListeners';

const { PURCHASE_CONNECTION, PURCHASE_ITEM_SKU_EMPTY } = FrontendErrorCodes;

/** The store's records for a screen; undefined if there was nothing to ask for, or the store was not reached. */
type StoreProducts = Promise<readonly unknown[] | undefined>;

type Order = {
  product: Product;
  /** One of `purchaseActionTriggers`. */
  trigger: string;
  storeProducts: StoreProducts | undefined;
  additionalAction?: () => unknown;
};

export const loadProducts = async (skus: readonly string[]): StoreProducts => {
  try {
    return skus.length > 0 ? await purchaseStore.fetchProducts(skus) : undefined;
  } catch (error) {
    reportFailure(PURCHASE_CONNECTION, error);
    return undefined;
  }
};

const isAwaited = (buy: Buy) => getPurchaseContext().buy === buy;

/** Asks for the payment, unless an earlier one for the same product has not been delivered yet. */
const keepAndRequest = async (buy: Buy) => {
  buy.replaced = await getPurchaseRequest(buy.sku);
  const isPaid = (await purchaseStore.listUnfinished()).some(({ productId }) => productId === buy.sku);
  // The earlier purchase may still need the earlier request.
  if (isAwaited(buy) && !(isPaid && buy.replaced)) await keepPurchaseRequest(buy.sku, buy.request);
  if (isPaid)
    throw Object.assign(new Error('An earlier purchase is unfinished.'), { code: PURCHASE_ERROR_CODES.ALREADY_OWNED });
  if (isAwaited(buy)) purchaseStore.requestPurchase(buy.sku, buy.request.transaction_uuid);
};

const askStore = async (buy: Buy, storeProducts: StoreProducts | undefined) => {
  const loaded = await storeProducts;
  if (!isAwaited(buy)) return;
  const { purchasePackageData: packageData } = buy.request;
  // Without its id the back-end could not grant the product, so no money is taken for it.
  if (!loaded || !buy.sku || !itemIdOf(packageData)) {
    showFailure();
    stopWaiting(buy);
    const error = getText(loaded ? 'ITEM_SKU_IS_MISSING' : 'STORE_CONNECTION_ERROR');
    reportPurchaseError(loaded ? PURCHASE_ITEM_SKU_EMPTY : PURCHASE_CONNECTION, { error, packageData });
    return;
  }
  sendInitiatePurchaseLog(buy);
  // Android sells only what has been fetched.
  if (loaded.length > 0 || (await purchaseStore.fetchProducts([buy.sku]).catch(() => false))) await keepAndRequest(buy);
  else stopWaiting(buy);
};

/** Starts a buy. Returns false if another is in progress or the player is locked out. */
export const startPurchase = (order: Order) => {
  if (getPurchaseContext().buy || lockOutIfUnidentified()) return false;
  const state = store.getState();
  const promoLink = selectPromoLink(state);
  const buy: Buy = {
    sku: order.product.sku,
    request: {
      playerId: currentPlayerId(),
      purchasePackageData: { ...packageGenerator(order.product), activeGameId: selectOpenGame(state).gameId },
      actionTrigger: order.trigger,
      transaction_uuid: MetricsFacade.generateUUID(),
      promocode: (promoLink?.active && promoLink.code) || null,
    },
  };
  changePurchaseContext({
    buy,
    isItemPurchased: false,
    purchaseErrorMsg: '',
    lastSku: buy.sku,
    lastUuid: buy.request.transaction_uuid,
    startedFrom: queryParamProxy.findParam(QueryParams.PARAM_MODAL),
    additionalAction: order.additionalAction,
  });
  askStore(buy, order.storeProducts).catch((error: StoreError) => isAwaited(buy) && handlePurchaseError(error));
  return true;
};
