import { IS_IOS } from '#/platform/device/platformChecks';
import type { StorePurchase } from '#/platform/purchases/types';
import { deviceTable } from './deviceTable';
import type { PurchaseType } from './packageGenerator';
import type { PurchaseRequest } from './purchaseRequests';

/** A purchase that the store has reported, kept from before the back-end is asked until the store has finished it. */
export type UnfinishedTransaction = PurchaseRequest & {
  sku: string;
  /** The store's transaction id on Android; `transaction_id` is the same on iOS. */
  orderId?: string | null;
  transaction_id?: string | null;
  purchaseToken?: string | null;
  /** Not paid yet. */
  pendingAndroid: boolean;
  /** The back-end's id of the package. */
  cpil_id: unknown;
  /** The inbox message that made the offer. */
  offerId: string | number | null;
  purchaseType?: PurchaseType;
  /** The back-end has answered and only finishing is left. `failed` means that it refused. */
  claimed: boolean;
  failed: boolean;
  /** How often the purchase has been handled. */
  finishAttempt: number;
  activeGameId: unknown;
  /** Confirmed outside the player's own buy, so no result is shown. */
  async: boolean;
  identifier: string;
  transactionId?: string | null;
  itemId: unknown;
};

export const RESTORE_PURCHASE_KEY = 'unfinishedTransactions';

const transactions = deviceTable<UnfinishedTransaction>(RESTORE_PURCHASE_KEY);

export const getPurchaseIdentifier = ({ transactionId, purchaseToken }: StorePurchase) =>
  String((IS_IOS && transactionId) || purchaseToken);

/** Returns any player's record: the caller must check `playerId`. */
export const getUnfinishedTransactionData = transactions.get;

export const addUnfinishedTransaction = (record: UnfinishedTransaction) =>
  transactions.change(record.identifier, () => record);

/** Drops the records of a player who will never come back. An answered purchase keeps its own: it must not be granted again. */
export const forgetTransactionsOf = (playerId: string) =>
  transactions.keepOnly((row) => row.claimed || String(row.playerId) !== playerId);

export const removeUnfinishedTransaction = (identifier: string) => transactions.change(identifier, () => undefined);
