/*
 * Puts the shop together from what useShop returns: a spinner until there is content, then the
 * frame with its tabbed lists, and the promo dialog on top when there is one. The modal settings
 * are attached to the component itself, so whatever opens it can read them from there.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import type { ModalComponent, ModalProps } from '#/services/navigation/modalComponent';
import { palette } from '#/theme/palette';
import { ItemsWrappers } from './ItemsWrappers';
import { PromoLinkDialog } from './PromoLinkDialog';
import { closeButtonStyle, ShopFrame } from './ShopFrame';
import { useShop } from './useShop';

const ShopView = ({ dismissModal }: ModalProps) => {
  const { content, shopTab, promoDialog, setShopTabHandler, promoBoostDialogButtonHandle } = useShop();
  if (!content) return <ActivityIndicator size="large" color={palette.common[1]} style={StyleSheet.absoluteFill} />;
  // Without a chosen tab nothing is drawn, so ItemsWrappers can rely on receiving a real one.
  if (!shopTab) return null;
  return (
    <>
      <ShopFrame isSaleOn={content.isSaleOn} coinSale={content.coinSale}>
        <ItemsWrappers content={content} shopTab={shopTab} onTab={setShopTabHandler} dismissModal={dismissModal} />
      </ShopFrame>
      {promoDialog && <PromoLinkDialog {...promoDialog} onBackButtonPress={promoBoostDialogButtonHandle} />}
    </>
  );
};

/** Coin packages and VIP passes. */
export const Shop: ModalComponent = Object.assign(ShopView, {
  hideDefaultBackground: true,
  AsModalProps: { animationType: 'slide' as const, closeButtonStyle },
});
