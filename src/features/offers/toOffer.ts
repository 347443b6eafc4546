/*
 * Converts the server's records for the out-of-coins and the limited-time offer into the app's
 * offer types. Each exported function first renames the reply's keys with its own key table, after
 * which both share toOffer; the limited-time one also gets an end time.
 */
import { getPlatform } from '#/platform/device/platformChecks';
import { LTOPackageItemKeys, OOCPackageItemKeys } from '#/services/http/responseKeys';
import { transformObjectResponseKeys } from '#/services/http/transformResponse';
import { wholeAmount } from '#/shared/numberFormat';
import type { LimitedTimeOffer, Offer } from '#/shared/product';

type OfferRecord = {
  NAME: string | null;
  PRICE: string | number | null;
  AMOUNT: string | number | null;
  BONUS_LOYALTY_AMOUNT: string | number | null;
  CURRENCY_ITEM_ID: string | null;
  MOBILE_PRODUCT_IAP_ID_IOS: string | null;
  MOBILE_PRODUCT_IAP_ID_ANDROID: string | null;
};

/** An offer's product id, by platform. */
const getSKUBasedOnPlatform = (offer: OfferRecord) => ({
  ios: offer.MOBILE_PRODUCT_IAP_ID_IOS,
  android: offer.MOBILE_PRODUCT_IAP_ID_ANDROID,
  web: offer.CURRENCY_ITEM_ID,
});

/**
 * The id is the currency item on each platform, while the sku depends on the platform. Only null
 * and undefined are replaced by the fallback, so a price of 0 stays 0.
 */
const toOffer = (record: OfferRecord): Offer => ({
  kind: 'offer',
  id: record.CURRENCY_ITEM_ID ?? '',
  sku: getSKUBasedOnPlatform(record)[getPlatform()] ?? '',
  price: record.PRICE ?? '',
  name: record.NAME,
  coins: record.AMOUNT,
  loyaltyPoints: record.BONUS_LOYALTY_AMOUNT,
});

export const toOutOfCoinsOffer = (reply: object) =>
  toOffer(transformObjectResponseKeys(reply, OOCPackageItemKeys) as OfferRecord);

export const toLimitedTimeOffer = (reply: object): LimitedTimeOffer => {
  const record = transformObjectResponseKeys(reply, LTOPackageItemKeys);
  // The remaining seconds become a fixed point in time: 90 seconds left at 1,000,000 ms gives
  // 1,090,000. It counts from this conversion, so convert a reply as soon as it arrives.
  return { ...toOffer(record as OfferRecord), endsAt: Date.now() + wholeAmount(record.TIME_LEFT_IN_SEC) * 1000 };
};
