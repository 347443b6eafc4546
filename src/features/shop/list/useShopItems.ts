/*
 * Turns presses in the shop into purchases, claims or a change of popup. Coin rows go straight to
 * the purchase hook, which is given the SKUs of both lists, while a pass takes one of several
 * ways.
 */
import { useNotification } from '#/components/notices/useNotification';
import { purchaseActionTriggers } from '#/features/shop/purchase/purchaseActionTriggers';
import { useInAppPurchase } from '#/features/shop/purchase/useInAppPurchase';
import { SoundManager } from '#/services/audio/soundManager';
import { openPopup } from '#/services/navigation/openPopup';
import type { CoinPackage, Product, VipPass } from '#/shared/product';
import { Routes } from '#/shared/routes';
import { useAppSelector } from '#/state/store';
import { claimFreePass } from './claimFreePass';
import type { ShopContent } from './loadShop';

/**
 * A product without a sku adds nothing, as `flatMap` flattens the empty array away: 'a', undefined
 * and 'b' give ['a', 'b'].
 */
const generateSKUsList = (lists: Product[][]) => lists.flat().flatMap(({ sku }) => sku || []);

/** What the buttons of the coin rows and the VIP tiles do. */
export const useShopItems = ({ coinItems, vipItems }: ShopContent, dismissModal: () => unknown) => {
  const { addNotification } = useNotification();
  const unlimitedVipAccess = useAppSelector(({ consumables }) => consumables.unlimitedVipAccess);
  const { purchaseItemHandler } = useInAppPurchase({ itemsSku: generateSKUsList([coinItems, vipItems]) });

  return {
    unlimitedVipAccess,
    buyCoins: (item: CoinPackage) => purchaseItemHandler(item, purchaseActionTriggers.STORE_COIN_ITEM),
    getPass: (pass: VipPass) => {
      // Tested first, so a player with unlimited access neither buys nor claims a pass.
      if (unlimitedVipAccess) {
        dismissModal();
        openPopup(Routes.VipAccessFlow);
      } else if (!pass.isFree) {
        purchaseItemHandler(pass, purchaseActionTriggers.STORE_VIP_ITEM);
      } else if (!claimFreePass.isRunning()) {
        // Reached only while no claim is running, so a second press during a claim does nothing.
        SoundManager.onClick();
        void claimFreePass(pass.id, addNotification);
      }
    },
  };
};
