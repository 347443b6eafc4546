import coinIcon from '@edition/images/Coin_Icon.png';
import loyaltyIcon from '@edition/images/loyalty-icon.png';
import { StyleSheet, View } from 'react-native';
import { ModalBacking } from '#/components/frames/ModalBacking';
import { Picture } from '#/components/image/Picture';
import { RichText } from '#/components/text/RichText';
import { getText } from '#/services/texts/getText';
import { formatAmount } from '#/shared/numberFormat';
import type { Offer } from '#/shared/product';
import { useThemeContext } from '#/theme/ThemeContext';
import { onPoster } from './OfferPoster';

type Props = { offer: Offer; banner?: string };

/** An offer's coins and loyalty points, on a plate that grows with them. */
export const OfferAmounts = ({ offer, banner }: Props) => {
  const theme = useThemeContext().LimitedTimeOffer;
  return (
    <View style={styles.plate}>
      <ModalBacking />
      <View style={styles.row}>
        <Picture source={coinIcon} style={styles.coin} />
        <RichText style={[theme.Amount, styles.amount]}>{formatAmount(offer.coins)}</RichText>
      </View>
      <View style={styles.row}>
        <RichText style={theme.PlusText}>{getText('PLUS_SYMBOL')}</RichText>
        <Picture source={loyaltyIcon} style={styles.points} />
        <RichText style={theme.BonusLoyaltyAmount}>{formatAmount(offer.loyaltyPoints)}</RichText>
      </View>
      {banner !== undefined && <RichText style={theme.BannerContainerText}>{banner}</RichText>}
    </View>
  );
};

const styles = StyleSheet.create({
  plate: {
    minWidth: onPoster(270),
    alignItems: 'center',
    paddingVertical: onPoster(8),
    paddingHorizontal: onPoster(24),
  },
  row: { height: onPoster(31), flexDirection: 'row', alignItems: 'center', gap: onPoster(6) },
  /** Phones cut off what a text draws outside its own box, and the row would make the box too low for a tablet's digits. */
  amount: { marginVertical: -onPoster(16) },
  coin: { width: onPoster(30), height: onPoster(30) },
  points: { width: onPoster(32), height: onPoster(32) },
});
