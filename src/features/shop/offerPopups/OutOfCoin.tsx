/*
 * Offers a player without coins a quick purchase or the way to the shop. The offer is read from
 * the consumables in the store; while it is absent, the amounts and the quick-buy button are left
 * out and only the shop button remains. A quick buy runs through the shared offer hook, and once
 * started it is marked in the store.
 */
import picture from '@edition/images/Out_Of_Coins_Assets/Out_Of_Coins_StaticImage.png';
import secondaryButton from '@edition/images/RoundedRect_Secondary.png';
import tertiaryButton from '@edition/images/RoundedRect_Tertiary.png';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { purchaseActionTriggers } from '#/features/shop/purchase/purchaseActionTriggers';
import { isPopupOpen } from '#/services/navigation/isPopupOpen';
import type { ModalComponent, ModalProps } from '#/services/navigation/modalComponent';
import { openShop } from '#/services/navigation/openShop';
import { formatPrice } from '#/services/texts/formatPrice';
import { getText } from '#/services/texts/getText';
import { ShopTypes } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { isOutOfCoinsPurchase } from '#/state/purchases';
import { store, useAppSelector } from '#/state/store';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { OfferAmounts } from './OfferAmounts';
import { OfferPoster, onPoster, posterOptions } from './OfferPoster';
import { standingOffer } from './standingOffer';
import { useOfferPurchase } from './useOfferPurchase';

const OutOfCoinView = ({ dismissModal }: ModalProps) => {
  // An empty record is truthy, so without `standingOffer` the popup would draw an offer that has
  // no amounts.
  const offer = standingOffer(useAppSelector(({ consumables }) => consumables.outOfCoins));
  // The popup may already be gone when the purchase hook runs this, for example after a visit to
  // the shop.
  const dismissIfOpen = () => {
    if (isPopupOpen(Routes.OutOfCoin)) dismissModal();
  };
  const { buy } = useOfferPurchase(offer, purchaseActionTriggers.OUT_OF_COINS_BUY_BUTTON, dismissIfOpen);
  const quickBuy = () => {
    // The flag is set only after `buy` reports a started purchase. An offer without a sku never
    // gets as far as `buy`.
    if (offer?.sku && buy()) store.dispatch(isOutOfCoinsPurchase(true));
  };
  const visitStore = () => {
    // Dismissed first, so that the shop does not open on top of this popup.
    dismissModal();
    void openShop({ tab: ShopTypes.COINS });
  };

  const size = { imageStyle: styles.button, textStyle: styles.label };
  return (
    <OfferPoster source={picture} testID="out-of-coins">
      {offer && <OfferAmounts offer={offer} />}
      <View style={styles.buttons}>
        {offer && (
          <Button
            {...size}
            label={formatPrice(offer.price)}
            imageSource={secondaryButton}
            textStroke={BUTTON_STROKES.SECONDARY}
            onPress={quickBuy}
          />
        )}
        <Button
          {...size}
          label={getText('VISIT_STORE')}
          imageSource={tertiaryButton}
          textStroke={BUTTON_STROKES.TERTIARY}
          isDebounce
          onPress={visitStore}
        />
      </View>
    </OfferPoster>
  );
};

/** The quick-buy popup for a player who has run out of coins in a game. */
export const OutOfCoin: ModalComponent = Object.assign(OutOfCoinView, posterOptions);

/**
 * Two buttons of 172 and a gap of 10 take 354 of the picture's 700 units, so the row fits at every
 * scale.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: onPoster(10) },
  button: { width: onPoster(172), height: onPoster(54) },
  label: { fontSize: onPoster(19) },
});
