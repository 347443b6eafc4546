import { isNativeApp } from '#/platform/device/platformChecks';
import { PLATFORM } from '#/shared/constants';
import { PurchaseTypes } from '#/shared/queryParams';

export type PurchaseType = (typeof PurchaseTypes)[keyof typeof PurchaseTypes];

type Item = Readonly<Record<string, unknown>>;

/** The package being bought: a copy of a shop row or an offer, with its `purchaseType`. */
export type PurchasePackage = Item & { purchaseType?: PurchaseType };

type Source = {
  purchaseType: PurchaseType;
  packageId?: unknown;
  coinItems?: readonly Item[];
  vipItems?: readonly Item[];
  /** An offer of the inbox. */
  offerDetail?: { coins?: unknown; price?: unknown; cpil_id?: unknown; message_id?: unknown };
  outOfCoinsPurchase?: boolean;
  outOfCoins?: Item | null;
  ltoPurchase?: boolean;
  ltoOffer?: Item | null;
};

const purchaseItemIds = {
  VIP_WEB_ITEM_ID: 'item_id',
  VIP_MOBILE_ITEM_SKU: 'sku',
  CURRENCY_WEB_ITEM_ID: 'CURRENCY_ITEM_ID',
  CURRENCY_MOBILE_ITEM_SKU: 'MOBILE_PRODUCT_IAP_ID',
} as const;

const COIN_KEY = isNativeApp ? purchaseItemIds.CURRENCY_MOBILE_ITEM_SKU : purchaseItemIds.CURRENCY_WEB_ITEM_ID;
const VIP_KEY = isNativeApp ? purchaseItemIds.VIP_MOBILE_ITEM_SKU : purchaseItemIds.VIP_WEB_ITEM_ID;

/** The item type of a pass that is claimed, not bought. */
export const VIP_ROOM_ACCESS = 'vip_room_access';

export const isVipPurchase = (type: unknown) => type === PurchaseTypes.VIP || type === PurchaseTypes.CONSUMABLE;

const findItem = ({ purchaseType, packageId, offerDetail: offer, ...source }: Source) => {
  if (isVipPurchase(purchaseType)) return source.vipItems?.find((item) => item[VIP_KEY] === packageId);
  if (purchaseType !== PurchaseTypes.CURRENCY) return undefined;
  if (source.outOfCoinsPurchase) return source.outOfCoins;
  if (source.ltoPurchase) return source.ltoOffer;
  if (offer)
    return { AMOUNT: offer.coins, PRICE: offer.price, CURRENCY_ITEM_ID: offer.cpil_id, OFFER_ID: offer.message_id };
  return source.coinItems?.find((item) => item[COIN_KEY] === packageId);
};

/** A caller gives only the fields that it needs. */
export const packageGenerator = (source: Source): PurchasePackage => ({
  ...findItem(source),
  purchaseType: source.purchaseType,
});

/** The back-end's id of a package. */
export const itemIdOf = (item: Item) => item.CURRENCY_ITEM_ID || item.item_id;
export const priceOf = (item: Item) => item.PRICE || item.price;

export const generateSKUsList = (lists: readonly (readonly Item[])[]) =>
  lists.flat().flatMap((item) => ((item.MOBILE_PRODUCT_IAP_ID || item.sku) as string | null) || []);

/** An offer's product id, by platform. */
export const getSKUBasedOnPlatform = (offer: Item | null) =>
  ({
    [PLATFORM.IOS]: offer?.MOBILE_PRODUCT_IAP_ID_IOS,
    [PLATFORM.ANDROID]: offer?.MOBILE_PRODUCT_IAP_ID_ANDROID,
    [PLATFORM.WEB]: offer?.CURRENCY_ITEM_ID,
  }) as Record<(typeof PLATFORM)[keyof typeof PLATFORM], string | null | undefined>;
