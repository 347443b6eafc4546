import { useInAppPurchase } from '#/features/shop/purchase/useInAppPurchase';
import type { Offer } from '#/shared/product';

/** A popup may open before its offer has arrived. Buying this shows the failure view. */
const NO_OFFER: Offer = { kind: 'offer', id: '', sku: '', price: '' };

/** The purchase hook for a popup with a single offer. `buy` returns whether a purchase has started. */
export const useOfferPurchase = (offer: Offer | undefined, trigger: string, additionalCloseAction: () => void) => {
  const { purchaseInProgress, purchaseItemHandler } = useInAppPurchase({
    itemsSku: offer?.sku ? [offer.sku] : [],
    additionalCloseAction,
  });
  return { purchaseInProgress, buy: () => purchaseItemHandler(offer ?? NO_OFFER, trigger) };
};
