/*
 * Tells the player the result of a promo code in a modal above the shop. A success gets a message
 * with a button to go on, and the other type gets the invalid link notice. Each way out, by button
 * or back key, ends in the same onBackButtonPress callback, so the parent decides what closing
 * means.
 */
import lightDivider from '@edition/images/Light_Divider.png';
import buyNow from '@edition/images/Promo_Links_Assets/Buy_Now_Button.png';
import coins from '@edition/images/Promo_Links_Assets/Coin_Graphic_Sale.png';
import { StyleSheet, View } from 'react-native';
import { JSModal } from '#/components/frames/JSModal';
import { GenericMessage } from '#/components/messages/GenericMessage';
import { InvalidLink } from '#/components/messages/InvalidLink';
import { getText } from '#/services/texts/getText';
import { tabletPhone } from '#/theme/deviceChoice';
import { hp, responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { PROMO_BOOST_DIALOG_TYPE, type PromoDialog } from './promoLink';

type Props = PromoDialog & { onBackButtonPress: () => void };

/**
 * The pair is read in order: first the distance from top and bottom, then from the sides. One
 * device class uses scaled sizes, the other fixed ones.
 */
const [ABOVE, BESIDE] = tabletPhone([rf(50), rf(70)], [15, 40]);

/** The dialog over the shop that says whether the promo code was accepted. */
export const PromoLinkDialog = ({ type, message, onBackButtonPress }: Props) => {
  // The message is shown only on success; the error branch passes InvalidLink nothing but the
  // dismiss callback.
  const isSuccess = type === PROMO_BOOST_DIALOG_TYPE.SUCCESS;
  /** Keeps the back key from the shop behind, which would close too. */
  const onBackKey = () => {
    onBackButtonPress();
    return true;
  };
  // The zIndex of 101 is one above the shop's close button, which has 100 in closeButtonStyle.
  // Lower it and that button would show through the dialog.
  return (
    <JSModal isVisible zIndex={101} hideCloseButton disableBackDismiss onBackButtonPress={onBackKey}>
      {isSuccess ? (
        <GenericMessage
          title={`${getText('CONGRATULATIONS')}!`}
          message={message}
          separatorImage={{ src: lightDivider, style: styles.band }}
          coinStackImage={{ src: coins, style: styles.coins }}
          buttonImage={{ src: buyNow, style: styles.button, label: 'BUY NOW' }}
          dismissModal={onBackButtonPress}
        />
      ) : (
        <View style={styles.error}>
          <InvalidLink onDismiss={onBackButtonPress} />
        </View>
      )}
    </JSModal>
  );
};

const styles = StyleSheet.create({
  error: { position: 'absolute', top: ABOVE, bottom: ABOVE, left: BESIDE, right: BESIDE },
  band: { width: '100%', height: '41%' },
  coins: { width: wp(30), height: hp(tabletPhone(32, 36)) },
  button: { width: wp(20), height: tabletPhone(85, 45) },
});
