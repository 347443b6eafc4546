import { useSyncExternalStore } from 'react';
import { getText } from '../../../services/texts/getText';
import { TEXT_KEY } from '../../../services/texts/textKeys';
import type { PurchaseType } from './packageGenerator';
import type { PurchaseRequest } from './purchaseRequests';

/** The buy that the player is waiting for. */
export type Buy = {
  sku: string;
  request: PurchaseRequest;
  /** The earlier request for this product, which this one has replaced on the device. */
  replaced?: PurchaseRequest;
};

/** What the player sees of purchases. Nothing that a grant depends on lives here: that is kept on the device. */
type PurchaseContext = {
  buy?: Buy;
  isItemPurchased: boolean;
  purchaseErrorMsg: string;
  selectedItemType?: PurchaseType;
  /** The popup from which the last buy started, and what it wants done when the player leaves the success view. */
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

/** Ends the spinner of this buy, never that of a later one. */
export const stopWaiting = (buy: Buy | undefined) => {
  if (buy && context.buy === buy) changePurchaseContext({ buy: undefined });
};

export const showSuccess = (selectedItemType: PurchaseType | undefined) =>
  changePurchaseContext({ isItemPurchased: true, purchaseErrorMsg: '', selectedItemType });

export const showFailure = (text: string = getText(TEXT_KEY.TRANSACTION_COULD_NOT_BE_PROCESSED)) =>
  changePurchaseContext({ isItemPurchased: false, purchaseErrorMsg: text });

export const closeResult = () => changePurchaseContext(IDLE);
