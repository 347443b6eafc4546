/*
 * Holds the state behind an open shop. The selected tab lives both in React state and in a query
 * parameter, and the content comes from one load started on mount. Its result goes through a
 * single function, which either closes the popup with an error notice or fills in the content and
 * the promo dialog. Both shop parameters are cleared once the popup has closed.
 */
import { useEffect, useState } from 'react';
import { errorNotice } from '#/components/notices/errorNotice';
import { useNotification } from '#/components/notices/useNotification';
import { refreshActiveConsumables } from '#/features/offers/public';
import { confirmUnfinished } from '#/features/shop/purchase/confirmUnfinished';
import { checkBillingProfile } from '#/features/shop/purchaseService';
import { SoundManager } from '#/services/audio/soundManager';
import { closePopup } from '#/services/navigation/closePopup';
import { isPopupOpen } from '#/services/navigation/isPopupOpen';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { useWhenClosed } from '#/services/navigation/useWhenClosed';
import { QueryParams, ShopTypes } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { keepOfferIntent } from './keepOfferIntent';
import { loadShop, type ShopContent } from './loadShop';
import { checkToRedeemPromoLink, type PromoDialog } from './promoLink';

export const ShopTabs = { COINS: 'coins', VIP: 'vip' } as const;
export type ShopTab = (typeof ShopTabs)[keyof typeof ShopTabs];

const { PARAM_SHOP_TYPE, PARAM_OFFER_ENABLE } = QueryParams;
const SHOP_TYPES = { [ShopTabs.COINS]: ShopTypes.COINS, [ShopTabs.VIP]: ShopTypes.VIP };

const askedTab = () => {
  const type = queryParamProxy.findParam<string>(PARAM_SHOP_TYPE, ShopTypes.COINS);
  // Gives undefined when the parameter holds a type that belongs to neither tab.
  return Object.values(ShopTabs).find((tab) => SHOP_TYPES[tab] === type);
};

const forgetParams = () => {
  // If the shop was reopened while sliding out, the parameters belong to the new opening.
  if (!isPopupOpen(Routes.Shop))
    queryParamProxy.setQueryParams({ [PARAM_SHOP_TYPE]: undefined, [PARAM_OFFER_ENABLE]: undefined });
};

/** The shop's content, loaded once for each opening, its tab and its promo dialog. */
export const useShop = () => {
  const { addNotification } = useNotification();
  const [content, setContent] = useState<ShopContent>();
  // `askedTab` is passed uncalled, so React runs it for the first render only and later changes of
  // the parameter do not move the tab.
  const [shopTab, setShopTab] = useState(askedTab);
  const [promoDialog, setPromoDialog] = useState<PromoDialog>();
  useWhenClosed(Routes.Shop, forgetParams);

  useEffect(() => {
    let isMounted = true;
    const show = (loaded: ShopContent | undefined) => {
      // The load may outlast the popup. Without this check a late result could show an error
      // notice or go on to the promo link after the player has left.
      if (!isMounted || !isPopupOpen(Routes.Shop)) return;
      if (!loaded) {
        closePopup(Routes.Shop);
        addNotification(errorNotice());
        return;
      }
      setContent(loaded);
      setPromoDialog(loaded.promo.dialog);
      checkToRedeemPromoLink(loaded.promo);
    };
    void loadShop().then(show);
    void checkBillingProfile();
    void refreshActiveConsumables();
    void confirmUnfinished();
    keepOfferIntent();
    return () => void (isMounted = false);
  }, [addNotification]);

  return {
    content,
    shopTab,
    promoDialog,
    setShopTabHandler: (tab: ShopTab) => {
      SoundManager.onClick();
      // Written along with the state, so that a shop mounted again while the parameter stands
      // starts on the same tab.
      queryParamProxy.setQueryParams({ [PARAM_SHOP_TYPE]: SHOP_TYPES[tab] });
      setShopTab(tab);
    },
    promoBoostDialogButtonHandle: () => {
      SoundManager.onClick();
      setPromoDialog(undefined);
    },
  };
};
