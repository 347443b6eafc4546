import { useState } from 'react';
import { useNotification } from '../../../components/notices/useNotification';
import { SoundManager } from '../../../services/audio/soundManager';
import { openPopup } from '../../../services/navigation/openPopup';
import { PurchaseTypes } from '../../../shared/queryParams';
import { Routes } from '../../../shared/routes';
import { useAppSelector } from '../../../state/store';
import { generateSKUsList, packageGenerator, priceOf, type PurchaseType } from '../purchase/packageGenerator';
import { purchaseActionTriggers } from '../purchase/purchaseActionTriggers';
import { useInAppPurchase } from '../purchase/useInAppPurchase';
import { claimFreePass } from './claimFreePass';
import { type CoinRowItem, loadPasses, type PassItem, type ShopContent } from './loadShop';

/** What the buttons of the coin rows and the VIP tiles do. */
export const useShopItems = ({ coinItems, vipItems: loadedPasses }: ShopContent, dismissModal: () => unknown) => {
  const [vipItems, setVipItems] = useState(loadedPasses);
  const { addNotification } = useNotification();
  const unlimitedVipAccess = useAppSelector(({ consumables }) => consumables.unlimitedVipAccess);
  const { purchaseItemHandler } = useInAppPurchase({ itemsSku: generateSKUsList([coinItems, vipItems]) });

  const buyHandle = (sku: string | undefined, pType: PurchaseType, trigger: string) => {
    const packageData = packageGenerator({ coinItems, vipItems, purchaseType: pType, packageId: sku });
    purchaseItemHandler(sku, packageData, { sku, amount: priceOf(packageData), pType, trigger });
  };

  const claim = async ({ item_id }: PassItem) => {
    if (await claimFreePass(item_id, addNotification)) return;
    // If only the reply was lost the pass is given, and its tile must go.
    setVipItems((await loadPasses()) ?? vipItems);
  };

  return {
    vipItems,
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
        void claim(pass);
      }
    },
  };
};
