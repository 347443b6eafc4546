import type { PurchaseTypes } from '../../shared/queryParams';

export type PurchaseType = (typeof PurchaseTypes)[keyof typeof PurchaseTypes];

type Item = Readonly<Record<string, unknown>>;

/** What is being bought: a copy of a shop row or an offer, with its `purchaseType`. */
export type PurchasePackage = Item & { purchaseType?: PurchaseType };

/** A caller gives only the fields that it needs. */
export type PackageGenerator = (source: {
  purchaseType: PurchaseType;
  packageId?: string;
  coinItems?: readonly Item[];
  vipItems?: readonly Item[];
  /** An offer of the inbox. */
  offerDetail?: { coins?: number; price?: number | string; cpil_id?: string; message_id: number | string };
  outOfCoinsPurchase?: boolean;
  outOfCoins?: Item | null;
  ltoPurchase?: boolean;
  ltoOffer?: Item | null;
}) => PurchasePackage;

export type PurchaseLogInfo = { sku: string; amount: unknown; pType: PurchaseType; trigger: string };

export type UseInAppPurchase = (options: {
  /** The store products that the screen may buy. */
  itemsSku: readonly string[];
  /** Run when the player leaves the result of a granted purchase. */
  additionalCloseAction?: () => void;
}) => {
  purchaseInProgress: boolean;
  purchaseItemHandler: (sku: string, purchasePackage: PurchasePackage, log: PurchaseLogInfo) => void;
};
