/*
 * Draws one coin package as a horizontal row: loyalty points, package picture, amounts, price and
 * buy button. Whether the item has a ribbon decides one colour scheme, which selects both the
 * row's pictures and its text colours. The amounts come from rowOffer, which combines the item
 * with the promo boost flag, while the price and loyalty points are read from the item itself. The
 * row keeps no state, and a press on the button goes straight to the caller's onBuy.
 */
import loyaltyIcon from '@edition/images/Coin_Store_Assets/loyalty-icon-bonus.png';
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import secondaryButton from '@edition/images/RoundedRect_Secondary.png';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { Picture } from '#/components/image/Picture';
import { RichText } from '#/components/text/RichText';
import { CdnImagePaths } from '#/services/assets/cdnImagePaths';
import { formatPrice } from '#/services/texts/formatPrice';
import { getText } from '#/services/texts/getText';
import { generateRender } from '#/shared/editions';
import { formatAmount } from '#/shared/numberFormat';
import type { CoinPackage } from '#/shared/product';
import { tabletPhone } from '#/theme/deviceChoice';
import { hp, responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { ribbonOf, rowImages } from './rowImages';
import { rowOffer } from './rowOffer';

type Props = { item: CoinPackage; showPromoBoost: boolean; onBuy: () => void };

/**
 * The row height is the base for most sizes below, so a change here rescales pictures and amounts
 * together. If it comes to 60, the coin picture is 114 wide, the main amount has a font size of 30
 * and the button is 58 high.
 */
const HEIGHT = hp(100) / tabletPhone(15, 11);
/**
 * Chosen once, when the module loads. Only plix and vo depart from the default picture.
 */
const BUY_BUTTON = generateRender({ default: primaryButton, plix: secondaryButton, vo: secondaryButton });

/** A row of the coins tab. Rows with a ribbon are gold. */
export const CoinsItem = ({ item, showPromoBoost, onBuy }: Props) => {
  const theme = useThemeContext().CoinsItem;
  // An empty ribbon counts as none here, and the same truth test decides below whether the ribbon
  // picture is drawn, so a gold row and its ribbon go together.
  const scheme = item.ribbon ? 'gold' : 'purple';
  const images = rowImages[scheme];
  // The colours depend on the scheme, so they are joined to the static styles on each render. The
  // note style is itself an array; React Native accepts nested style arrays, which lets the old
  // amount add its strike-through.
  const [ink, note] = [{ color: theme[scheme].text }, [styles.note, { color: theme[scheme].note }]];
  // Both extra and was may be undefined, and each then leaves out its own line. The checks compare
  // with undefined, not truthiness, so a value of 0 would still be shown.
  const { coins, extra, was } = rowOffer(item, showPromoBoost);
  return (
    <View style={styles.row} testID={`coin-row-${item.sku}`}>
      <Picture source={images.backing} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <View style={theme.LoyaltyIconContainer}>
        <Picture source={images.left} resizeMode="stretch" style={StyleSheet.absoluteFill} />
        <Picture source={loyaltyIcon} style={theme.LoyaltyIcon} />
        <RichText style={[styles.loyalty, ink]}>{formatAmount(item.loyaltyPoints)}</RichText>
      </View>
      <View style={styles.triangle}>
        <Picture source={images.triangle} resizeMode="stretch" style={StyleSheet.absoluteFill} />
        <RichText style={[styles.loyalty, ink]}>+</RichText>
      </View>
      <View style={styles.goods}>
        <Picture source={`${CdnImagePaths.COIN_PACKAGE}${item.image}`} style={styles.coins} />
        {Boolean(item.ribbon) && <Picture source={ribbonOf(item.ribbon)} style={styles.ribbon} />}
      </View>
      <View style={styles.amounts}>
        <RichText style={[styles.amount, ink]}>{formatAmount(coins)}</RichText>
        {extra !== undefined && <RichText style={note}>{`${extra}${getText('EXTRA_PERCENTAGE')}`}</RichText>}
        {was !== undefined && (
          <RichText style={note}>
            {`${getText('SALE')}! ${getText('WAS')} `}
            <RichText style={[note, styles.struck]}>{formatAmount(was)}</RichText>
          </RichText>
        )}
      </View>
      <RichText numberOfLines={1} style={[styles.price, ink]}>
        {formatPrice(item.price)}
      </RichText>
      <Button
        label={getText('BUY_BUTTON')}
        imageSource={BUY_BUTTON}
        imageStyle={[theme.BuyButtonImage, styles.button]}
        textStyle={theme.BuyButtonText}
        textStroke={theme.textStrokeColor}
        onPress={onBuy}
      />
    </View>
  );
};

/**
 * The price may not shrink, but the ribbon may, so a narrow row takes space from the ribbon first
 * and keeps the price readable on its single line.
 */
const styles = StyleSheet.create({
  row: { height: HEIGHT, flexDirection: 'row', alignItems: 'center' },
  triangle: { width: HEIGHT * 0.4, height: '100%', justifyContent: 'center' },
  loyalty: { fontSize: rf(11), fontWeight: '700' },
  goods: { flex: 1.1, height: '100%', flexDirection: 'row', alignItems: 'center', paddingLeft: rf(6) },
  coins: { width: HEIGHT * 1.9, height: HEIGHT },
  ribbon: { width: rf(72), height: rf(17), flexShrink: 1 },
  amounts: { flex: 1, alignItems: 'center' },
  amount: { fontSize: HEIGHT * 0.5, lineHeight: HEIGHT * 0.54, fontWeight: '700' },
  note: { fontSize: HEIGHT * 0.28, lineHeight: HEIGHT * 0.32, fontWeight: '700' },
  struck: { textDecorationLine: 'line-through' },
  price: {
    minWidth: rf(64),
    flexShrink: 0,
    marginRight: rf(8),
    fontSize: rf(14),
    fontWeight: '600',
    textAlign: 'right',
  },
  button: { height: HEIGHT - 2 },
});
