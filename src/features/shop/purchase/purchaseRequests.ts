import type { StorePurchase } from '#/platform/purchases/types';
import { store } from '#/state/store';
import { deviceTable } from './deviceTable';
import type { PurchasePackage } from './packageGenerator';

/** Saved before the store is called, because the store's report names only the product. */
export type PurchaseRequest = {
  /** A number in records of the older app. */
  playerId: string | number;
  purchasePackageData: PurchasePackage;
  actionTrigger: string;
  transaction_uuid: string;
  promocode: string | null;
  /** The player has read that the purchase failed, and must read of its success if it is granted later. */
  isToldFailed?: true;
  /** Its product and when, if the store has reported the buy as cancelled. */
  cancelled?: { sku: string; at: number };
};

/** After this time the store pays back what nobody has confirmed. */
const REFUND_MS = 3 * 86_400_000;

const requests = deviceTable<PurchaseRequest>('purchaseRequests');
/**
 * By uuid, because the next buy of a SKU replaces its request: those whose payment awaits approval on iOS, and those of
 * cancelled buys, which may still be paid.
 */
const deferredRequests = deviceTable<PurchaseRequest>('deferredPurchaseRequests');

export const currentPlayerId = () => String(store.getState().playerInfo.playerId);

/** Whether a stored request or record is the signed-in player's. */
export const isOwn = ({ playerId }: Pick<PurchaseRequest, 'playerId'>) => String(playerId) === currentPlayerId();

export const getPurchaseRequest = requests.get;

const isRecent = ({ cancelled }: PurchaseRequest) => !cancelled || Date.now() - cancelled.at < REFUND_MS;

/**
 * The request behind a reported purchase: the deferred one with its uuid, else the latest for its SKU. Android reports
 * no uuid: there it may also be that of a buy which was cancelled and paid all the same.
 */
export const findPurchaseRequest = async ({ productId, appAccountToken }: StorePurchase) =>
  (appAccountToken && (await deferredRequests.get(appAccountToken.toLowerCase()))) ||
  (await requests.get(productId)) ||
  (appAccountToken
    ? undefined
    : deferredRequests.findLast((row) => row.cancelled?.sku === productId && isOwn(row) && isRecent(row)));

export const keepDeferredRequest = (request: PurchaseRequest) =>
  deferredRequests
    .change(request.transaction_uuid, () => request)
    .catch(() => {
      // Ignored: the request is still stored under its SKU.
    });

/** Drops the requests of a player who will never come back. */
export const forgetRequestsOf = async (playerId: string) => {
  for (const table of [requests, deferredRequests]) await table.keepOnly((row) => String(row.playerId) !== playerId);
};

export const keepPurchaseRequest = (sku: string, request: PurchaseRequest) => requests.change(sku, () => request);

/** Changes or removes this request, unless that of a newer buy has replaced it. */
const changeIfSame = (sku: string, uuid: string, next: (kept: PurchaseRequest) => PurchaseRequest | undefined) =>
  requests.change(sku, (kept) => (kept?.transaction_uuid === uuid ? next(kept) : kept));

/** Call it when the player is told of a failure, although the store may have taken the money. */
export const markToldFailed = (sku: string, uuid: string) =>
  changeIfSame(sku, uuid, (kept) => ({ ...kept, isToldFailed: true })).catch(() => {
    // Ignored: the purchase is granted all the same, but without a word.
  });

/** Keeps a cancelled request among the deferred ones, out of the way of the next buy: it may be paid all the same. */
export const setCancelledAside = async (sku: string, request: PurchaseRequest, replaced?: PurchaseRequest) => {
  // Before the other change: the payment may be reported in the same moment.
  void keepDeferredRequest({ ...request, isToldFailed: true, cancelled: { sku, at: Date.now() } });
  try {
    await changeIfSame(sku, request.transaction_uuid, () => replaced);
    await deferredRequests.keepOnly(isRecent);
  } catch {
    // A request that stays behind costs nothing: the next buy of the product replaces it.
  }
};

/** Removes this request, or puts back the one it had replaced. A newer request for the product stays. */
export const withdrawPurchaseRequest = async (sku: string, uuid: string, replaced?: PurchaseRequest) => {
  try {
    await changeIfSame(sku, uuid, () => replaced);
    await deferredRequests.change(uuid, () => undefined);
  } catch {
    // A request that stays behind costs nothing: the next buy of the product replaces it.
  }
};
