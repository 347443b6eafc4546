import { store } from '../../../state/store';
import { deviceTable } from './deviceTable';
import type { PurchasePackage } from './packageGenerator';

/** A buy, written down before the store is asked: the store's report names only the product. */
export type PurchaseRequest = {
  playerId: string;
  purchasePackageData: PurchasePackage;
  actionTrigger: string;
  transaction_uuid: string;
  promocode: string | null;
};

const requests = deviceTable<PurchaseRequest>('purchaseRequests');

/** As text: replies carry the id as a number or as a text. */
export const currentPlayerId = () => String(store.getState().playerInfo.playerId);

export const getPurchaseRequest = requests.get;

export const keepPurchaseRequest = (sku: string, request: PurchaseRequest) => requests.change(sku, () => request);

/** Removes this request, or puts back the one it had replaced. A newer request for the product stays. */
export const withdrawPurchaseRequest = async (sku: string, uuid: string, replaced?: PurchaseRequest) => {
  try {
    await requests.change(sku, (kept) => (kept?.transaction_uuid === uuid ? replaced : kept));
  } catch {
    // A request that stays behind costs nothing: the next buy of the product replaces it.
  }
};
