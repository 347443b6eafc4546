import { formatAmount } from '#/shared/numberFormat';
import type { Product } from '#/shared/product';
import { PurchaseTypes } from '#/shared/queryParams';

export type PurchaseType = (typeof PurchaseTypes)[keyof typeof PurchaseTypes];

type Amount = string | number | null;

/**
 * A product as the device's records and the analytics events name it. Records outlive an update of the app, so a field
 * must keep its name and form. Those of older apps have further fields.
 */
export type PurchasePackage = {
  purchaseType?: PurchaseType;
  CURRENCY_ITEM_ID?: Amount;
  /** A pass has its own names for its id and price. */
  item_id?: Amount;
  PRICE?: Amount;
  price?: Amount;
  NAME?: string | null;
  MOBILE_PRODUCT_IAP_ID?: string;
  AMOUNT?: Amount;
  AMOUNT_INCLUDING_SALE_AND_PROMO?: Amount;
  BONUS_LOYALTY_AMOUNT?: Amount;
  OFFER_ID?: Amount;
  activeGameId?: string;
};

export const packageGenerator = (product: Product): PurchasePackage => {
  const { id, price } = product;
  if (product.kind === 'vipPass') return { purchaseType: PurchaseTypes.CONSUMABLE, item_id: id, price };
  const sold = { purchaseType: PurchaseTypes.CURRENCY, CURRENCY_ITEM_ID: id, PRICE: price, NAME: product.name };
  if (product.kind === 'offer')
    return {
      ...sold,
      AMOUNT: product.coins,
      BONUS_LOYALTY_AMOUNT: product.loyaltyPoints,
      OFFER_ID: product.messageId,
    };
  return {
    ...sold,
    MOBILE_PRODUCT_IAP_ID: product.sku,
    AMOUNT: formatAmount(product.coins),
    AMOUNT_INCLUDING_SALE_AND_PROMO: formatAmount(product.coinsWithSaleAndPromo),
    BONUS_LOYALTY_AMOUNT: formatAmount(product.loyaltyPoints),
  };
};

export const isVipPurchase = (type: unknown) => type === PurchaseTypes.VIP || type === PurchaseTypes.CONSUMABLE;

/** The back-end's id of a package. */
export const itemIdOf = (item: PurchasePackage) => item.CURRENCY_ITEM_ID || item.item_id;
export const priceOf = (item: PurchasePackage) => item.PRICE || item.price;
