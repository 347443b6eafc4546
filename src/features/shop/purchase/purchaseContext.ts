import { useSyncExternalStore } from 'react';
import { getText } from '#/services/texts/getText';
import type { PurchaseType } from './packageGenerator';
import type { PurchaseRequest } from './purchaseRequests';

/** The purchase attempt that the spinner is shown for. */
export type Buy = {
  sku: string;
  request: PurchaseRequest;
  /** The earlier request for this product, which this one has replaced on the device. */
  replaced?: PurchaseRequest;
};

/** UI state of the purchase flow. Everything that a grant depends on is in device storage instead. */
type PurchaseContext = {
  buy?: Buy;
  isItemPurchased: boolean;
  purchaseErrorMsg: string;
  selectedItemType?: PurchaseType;
  /** Of the last buy, like the popup that started it. `additionalAction` runs when its success view closes. */
  lastSku?: string;
  lastUuid?: string;
  startedFrom?: string;
  additionalAction?: () => unknown;
};

const IDLE: PurchaseContext = { isItemPurchased: false, purchaseErrorMsg: '' };

let context = IDLE;
const listeners = new Set<() => void>();

const replace = (next: PurchaseContext) => {
  context = next;
  for (const listener of listeners) listener();
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const getPurchaseContext = () => context;
export const usePurchase = () => useSyncExternalStore(subscribe, getPurchaseContext);

export const changePurchaseContext = (changes: Partial<PurchaseContext>) => replace({ ...context, ...changes });
export const resetPurchaseContext = () => replace(IDLE);

/** The awaited buy, if it is for this product. */
export const buyOf = (sku: string) => (context.buy?.sku === sku ? context.buy : undefined);

/** Whether the spinner or the result of another product's buy is on the screen. */
export const isShowingAnother = (sku: string) => {
  const { buy, isItemPurchased, purchaseErrorMsg, lastSku = sku } = context;
  return lastSku !== sku && Boolean(buy || isItemPurchased || purchaseErrorMsg);
};

/** Ends the spinner of this buy, never that of a later one. */
export const stopWaiting = (buy: Buy | undefined) => {
  if (buy && context.buy === buy) changePurchaseContext({ buy: undefined });
};

export const showSuccess = ({ sku, purchaseType }: { sku: string; purchaseType?: PurchaseType }) =>
  changePurchaseContext({
    isItemPurchased: true,
    purchaseErrorMsg: '',
    selectedItemType: purchaseType,
    // The popup of another product must not act as if that had been bought.
    ...(sku !== context.lastSku && { startedFrom: undefined, additionalAction: undefined }),
  });

export const showFailure = (text: string = getText('TRANSACTION_COULD_NOT_BE_PROCESSED')) =>
  changePurchaseContext({ isItemPurchased: false, purchaseErrorMsg: text });

export const closeResult = () => changePurchaseContext({ isItemPurchased: false, purchaseErrorMsg: '' });
