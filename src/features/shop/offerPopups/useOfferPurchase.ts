import { getSKUBasedOnPlatform, type PurchasePackage } from '#/features/shop/purchase/packageGenerator';
import { useInAppPurchase } from '#/features/shop/purchase/useInAppPurchase';
import { getPlatform } from '#/platform/device/platformChecks';
import { PurchaseTypes } from '#/shared/queryParams';

/** The purchase hook for a popup with a single offer. `buy` returns whether a purchase has started. */
export const useOfferPurchase = (offer: PurchasePackage, trigger: string, additionalCloseAction: () => void) => {
  const sku = getSKUBasedOnPlatform(offer)[getPlatform()];
  const { purchaseInProgress, purchaseItemHandler } = useInAppPurchase({
    itemsSku: sku ? [sku] : [],
    additionalCloseAction,
  });
  return {
    sku,
    purchaseInProgress,
    buy: () => purchaseItemHandler(sku, offer, { sku, amount: offer.PRICE, pType: PurchaseTypes.CURRENCY, trigger }),
  };
};
