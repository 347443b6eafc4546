import { useEffect, useRef } from 'react';
import type { Product } from '#/shared/product';
import { usePurchase } from './purchaseContext';
import { loadProducts, startPurchase } from './startPurchase';

type Options = {
  /** The store products that the screen may buy. */
  itemsSku: readonly string[];
  /** Run when the player leaves the result of a granted purchase. */
  additionalCloseAction?: () => unknown;
};

/** For every screen with a buy button. `PurchaseProvider` shows the spinner and the result. */
export const useInAppPurchase = ({ itemsSku, additionalCloseAction }: Options) => {
  const { buy } = usePurchase();
  const storeProducts = useRef<ReturnType<typeof loadProducts>>(undefined);
  // Serialised, so that a new array with the same SKUs does not refetch.
  const skus = JSON.stringify(itemsSku);
  useEffect(() => {
    storeProducts.current = loadProducts(JSON.parse(skus) as string[]);
  }, [skus]);

  return {
    purchaseInProgress: buy !== undefined,
    /** Shows the spinner and starts the buy; false if another is under way or the identity check has failed. */
    purchaseItemHandler: (product: Product, trigger: string) =>
      startPurchase({
        product,
        trigger,
        storeProducts: storeProducts.current,
        additionalAction: additionalCloseAction,
      }),
  };
};
