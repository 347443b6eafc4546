/*
 * Draws the card of one offer: art chosen by its ribbon, its price as gradient text and its
 * description. One sold-out flag, read from the ribbon, decides the greys, the spoken label and
 * whether the card is disabled. The frame art is spread into the shared card, while the icons are
 * placed beside the texts. A press stores the offer through `setSelectedOffer`.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { RichText } from '#/components/text/RichText';
import type { RewardCenterOffer } from '#/features/rewardCenter/api/types';
import { legible } from '#/features/rewardCenter/rewardLooks';
import type { ScreenRecord } from '#/features/rewardCenter/screen/useRewardCenter';
import { formatAmount } from '#/shared/numberFormat';
import { titleShadow } from '#/theme/base/titleShadow';
import { tabletPhone } from '#/theme/deviceChoice';
import { wp } from '#/theme/responsiveSize';
import { generateRewardCenterCardDataRendering } from './generateRewardCenterCardDataRendering';
import { getOfferDescription, hasSoldOutState } from './offerRules';
import { RewardCenterCard } from './RewardCenterCard';

type Props = ScreenRecord & { item: RewardCenterOffer; count: number };

const GREY = '#BCBBBA';
/**
 * A gradient with a single stop paints one flat colour, so the sold-out price needs no drawing
 * path of its own.
 */
const GREY_STOPS = [{ offset: '0%', color: GREY }];
/**
 * The stops at 49% and 50% lie so close that the two halves meet in a sharp edge.
 */
const GOLD_STOPS = [
  { offset: '0%', color: '#FFF3C4' },
  { offset: '49%', color: '#FFD25A' },
  { offset: '50%', color: '#FFBD31' },
  { offset: '100%', color: '#FFDF98' },
];
const LONG_LINE = 53;

/**
 * Takes the digits of the raw number, while the text drawn is the formatted price, so the widths
 * must leave room for what `formatAmount` adds. 12500 has 5 digits and takes the middle width.
 */
const getSvgWidth = (digits: number) => {
  if (digits <= 3) return wp(4);
  if (digits <= 5) return wp(tabletPhone(7.5, 5.5));
  return wp(digits === 6 ? tabletPhone(9, 7) : tabletPhone(11, 8));
};

/** The card of an offer, with its price. One that is sold out is grey and does not open. */
export const RewardCenterOffers = ({ item, count, ...screen }: Props) => {
  const { Loyalty, Coins, ...art } = generateRewardCenterCardDataRendering(item, screen.rewardCenterAssets);
  const isSoldOut = hasSoldOutState(item.ribbontype);
  // The count of a limited offer is part of this line, so it also counts towards `LONG_LINE`: 53
  // characters keep the normal size, 54 get the smaller one.
  const line = getOfferDescription(item);
  const price = formatAmount(item.loyaltyPoints);
  return (
    <RewardCenterCard
      {...art}
      label={`${line}, ${price} points${isSoldOut ? ', sold out' : ''}`}
      image={screen.RewardsImageBaseURL + item.offerImage}
      count={count}
      isDisabled={isSoldOut}
      handlePress={() => screen.setSelectedOffer(item)}
    >
      <View style={styles.row}>
        <Picture source={Loyalty} style={styles.points} />
        <RichText
          svg
          svgWidth={getSvgWidth(String(item.loyaltyPoints).length)}
          svgHeight={PRICE}
          substractHeight={wp(tabletPhone(0.3, 0.2))}
          textShadow
          textShadowColor="#3b3b3b"
          gradient={{ x1: 0, y1: '0%', x2: 0, y2: '100%', stops: isSoldOut ? GREY_STOPS : GOLD_STOPS }}
          style={styles.price}
        >
          {price}
        </RichText>
      </View>
      <View style={styles.row}>
        <Picture source={Coins} style={styles.coins} />
        <FontText
          weight={600}
          numberOfLines={3}
          style={[styles.line, line.length > LONG_LINE && styles.longLine, isSoldOut && styles.grey]}
        >
          {line}
        </FontText>
      </View>
    </RewardCenterCard>
  );
};

const PRICE = wp(tabletPhone(2, 1.5));
/**
 * The line height follows this size even for `longLine`, which changes the font size alone.
 */
const LINE = legible(wp(tabletPhone(1.4, 1.1)));
const square = (size: number) => ({ width: size, height: size });

const styles = StyleSheet.create({
  row: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: wp(0.3) },
  points: square(wp(tabletPhone(2.5, 2))),
  price: { fontSize: PRICE, fontWeight: '800', textAlign: 'center' },
  coins: square(wp(tabletPhone(1.5, 1.1))),
  line: {
    flexShrink: 1,
    fontSize: LINE,
    lineHeight: LINE * tabletPhone(1.2, 1.05),
    textAlign: 'center',
    ...titleShadow,
  },
  longLine: { fontSize: legible(wp(1)) },
  grey: { color: GREY },
});
