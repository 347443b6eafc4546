/*
 * Turns raw shop rows into the app's product shapes, one pure function for coin packages and one
 * for VIP passes. Coin rows first have their response keys translated to the names of `Item`; VIP
 * rows are read by their raw keys. Missing ids, skus and prices become empty strings in both.
 */
import { CurrencyPackageItemKeys } from '#/services/http/shopResponseKeys';
import { transformObjectResponseKeys } from '#/services/http/transformResponse';
import { wholeAmount } from '#/shared/numberFormat';
import type { CoinPackage, VipPass } from '#/shared/product';
import { wholeNumber } from '#/shared/wholeNumber';

type Item = Record<keyof typeof CurrencyPackageItemKeys, string | number | null> & { NAME: string | null };

/** The percentages that hold for every coin row of a reply. */
export type Boosts = { sale_percentage?: unknown; promo_percentage?: unknown };

/**
 * The sale and promo percentages come from outside the row, so a caller passes the same `Boosts`
 * with each row of a reply.
 */
export const toCoinPackage = (reply: object, { sale_percentage, promo_percentage }: Boosts): CoinPackage => {
  const item = transformObjectResponseKeys(reply, CurrencyPackageItemKeys) as Item;
  // `CORNER_FLAG` falls back with `||` because a 0 means no ribbon; `??` would let it through as
  // the text '0'. `PERCENT_BOOST` loses its commas before it is parsed, so '1,000' gives 1000.
  return {
    kind: 'coinPackage',
    id: item.CURRENCY_ITEM_ID ?? '',
    sku: String(item.MOBILE_PRODUCT_IAP_ID ?? ''),
    price: item.PRICE ?? '',
    name: item.NAME,
    image: String(item.IMAGE),
    ribbon: String(item.CORNER_FLAG || ''),
    loyaltyPoints: wholeAmount(item.BONUS_LOYALTY_AMOUNT),
    coins: wholeAmount(item.AMOUNT),
    coinsBeforeSale: wholeAmount(item.ORIGINAL_AMOUNT),
    coinsWithPromo: wholeAmount(item.PROMO_BOOSTED_VALUE),
    coinsWithSaleAndPromo: wholeAmount(item.AMOUNT_INCLUDING_SALE_AND_PROMO),
    isOnSale: Boolean(item.IS_SALE),
    extraPercent: wholeNumber(String(item.PERCENT_BOOST).replaceAll(',', ''), 0),
    salePercent: wholeAmount(sale_percentage),
    promoPercent: wholeAmount(promo_percentage),
  };
};

export type VipRoomAccessItem = {
  item_id?: string | number;
  sku?: string;
  price?: string | number;
  is_free?: boolean;
  duration_in_seconds?: number | string;
  bonus_loyalty_points?: number | string;
};

export const toVipPass = (item: VipRoomAccessItem): VipPass => ({
  kind: 'vipPass',
  id: item.item_id ?? '',
  sku: item.sku ?? '',
  price: item.price ?? '',
  isFree: Boolean(item.is_free),
  seconds: Number(item.duration_in_seconds),
  loyaltyPoints: wholeAmount(item.bonus_loyalty_points),
});
