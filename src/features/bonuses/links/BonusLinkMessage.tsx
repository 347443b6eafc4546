/*
 * Shows what became of a claimed bonus link. The hook supplies the reward once and takes the link
 * out of the queue; without a reward, the invalid-link view takes the place of the whole message.
 * The currency then decides backdrop, icon and theme styles together. Both views close through the
 * same dismiss callback, which also lets the pass that opened the popup go on to its next link.
 */
import coinsBackdrop from '@edition/images/PromoImage_Coins.png';
import loyaltyBackdrop from '@edition/images/PromoImage_Loyalty.png';
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import secondaryButton from '@edition/images/RoundedRect_Secondary.png';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { Picture } from '#/components/image/Picture';
import { InvalidLink } from '#/components/messages/InvalidLink';
import { RichText } from '#/components/text/RichText';
import { CoinIcon, LoyaltyIcon } from '#/features/bonuses/popups/currencyIcons';
import type { ModalComponent, ModalProps } from '#/services/navigation/modalComponent';
import { getText } from '#/services/texts/getText';
import { generateRender } from '#/shared/editions';
import { formatAmount } from '#/shared/numberFormat';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { useLinkReward } from './useLinkReward';

/**
 * Spread into the button below, so image and text stroke change together and keep matching.
 */
const face = generateRender({
  default: { imageSource: primaryButton, textStroke: BUTTON_STROKES.PRIMARY },
  vo: { imageSource: secondaryButton, textStroke: BUTTON_STROKES.SECONDARY },
});

const LinkResult = ({ dismissModal }: ModalProps) => {
  const theme = useThemeContext().BonusLinkMessage;
  // Called before the early return, as hooks must run in the same order on every render.
  const redeem = useLinkReward();
  // A refused link and a missing one both end here, since the hook gives undefined for either.
  if (!redeem)
    return (
      <View style={styles.invalid}>
        <InvalidLink onDismiss={dismissModal} />
      </View>
    );

  // Any currency other than coins gets the loyalty look, so a further currency would need a case
  // of its own here.
  const isCoins = redeem.currency === 'coins';
  const Icon = isCoins ? CoinIcon : LoyaltyIcon;
  return (
    <View style={[styles.wrapper, isCoins ? theme.CoinsContentWrapper : theme.LoyaltyContentWrapper]}>
      <Picture source={isCoins ? coinsBackdrop : loyaltyBackdrop} style={styles.backdrop} />
      <View style={isCoins ? theme.CoinsBonusMessageContent : theme.LoyaltyBonusMessageContent}>
        <RichText style={theme.BonusLinkMessageTitle}>{getText('BONUS_LINK_MESSAGE_DESCRIPTION')}</RichText>
        <View style={styles.reward}>
          <Icon style={theme.BonusLinkMesasgeIcon} />
          <RichText style={styles.amount}>{formatAmount(redeem.amount)}</RichText>
        </View>
        {/* The server has paid already: collecting only closes. */}
        <Button
          {...face}
          label={getText('BONUS_LINK_MESSAGE_BUTTON')}
          imageStyle={styles.button}
          textStyle={styles.label}
          isDebounce
          onPress={dismissModal}
        />
      </View>
    </View>
  );
};

/** The result of a bonus link: its reward, or the invalid-link view. */
export const BonusLinkMessage: ModalComponent = Object.assign(LinkResult, {
  hideCloseButton: true,
  hideDefaultBackground: true,
});

// On tablets as far from the edges as the shop's message about a promo code: full-size, its one line would look lost.
const [ABOVE, BESIDE] = tabletPhone([rf(50), rf(70)], [0, 0]);

/**
 * The message is laid out at a fixed width of 652 and enlarged as a whole: at 1.6 on tablets it is
 * drawn about 1043 wide. A transform leaves the layout box at 652, so sizes inside the wrapper are
 * given unscaled. The backdrop has the wrapper's width and must change with it.
 */
const styles = StyleSheet.create({
  invalid: { position: 'absolute', top: ABOVE, bottom: ABOVE, left: BESIDE, right: BESIDE },
  wrapper: { width: 652, transform: [{ scale: tabletPhone(1.6, 1) }] },
  backdrop: { position: 'absolute', top: 0, width: 652, height: 350 },
  reward: { height: 44, flexDirection: 'row', alignItems: 'center' },
  amount: { fontSize: 30, fontWeight: '600' },
  button: { width: 181, height: 56 },
  label: { fontSize: 25, fontWeight: '600' },
});
