import { useNotification } from '#/components/notices/useNotification';
import {
  generateSKUsList,
  packageGenerator,
  priceOf,
  type PurchaseType,
} from '#/features/shop/purchase/packageGenerator';
import { purchaseActionTriggers } from '#/features/shop/purchase/purchaseActionTriggers';
import { useInAppPurchase } from '#/features/shop/purchase/useInAppPurchase';
import { SoundManager } from '#/services/audio/soundManager';
import { openPopup } from '#/services/navigation/openPopup';
import { PurchaseTypes } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { useAppSelector } from '#/state/store';
import { claimFreePass } from './claimFreePass';
import type { CoinRowItem, PassItem, ShopContent } from './loadShop';

/** What the buttons of the coin rows and the VIP tiles do. */
export const useShopItems = ({ coinItems, vipItems }: ShopContent, dismissModal: () => unknown) => {
  const { addNotification } = useNotification();
  const unlimitedVipAccess = useAppSelector(({ consumables }) => consumables.unlimitedVipAccess);
  const { purchaseItemHandler } = useInAppPurchase({ itemsSku: generateSKUsList([coinItems, vipItems]) });

  const buyHandle = (sku: string | undefined, pType: PurchaseType, trigger: string) => {
    const packageData = packageGenerator({ coinItems, vipItems, purchaseType: pType, packageId: sku });
    purchaseItemHandler(sku, packageData, { sku, amount: priceOf(packageData), pType, trigger });
  };

  return {
    unlimitedVipAccess,
    buyCoins: ({ MOBILE_PRODUCT_IAP_ID: sku }: CoinRowItem) =>
      buyHandle(sku?.toString(), PurchaseTypes.CURRENCY, purchaseActionTriggers.STORE_COIN_ITEM),
    getPass: (pass: PassItem) => {
      if (unlimitedVipAccess) {
        dismissModal();
        openPopup(Routes.VipAccessFlow);
      } else if (!pass.is_free) {
        buyHandle(pass.sku, PurchaseTypes.CONSUMABLE, purchaseActionTriggers.STORE_VIP_ITEM);
      } else if (!claimFreePass.isRunning()) {
        SoundManager.onClick();
        void claimFreePass(pass.item_id, addNotification);
      }
    },
  };
};
