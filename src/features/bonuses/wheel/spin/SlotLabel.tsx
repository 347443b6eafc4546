/*
 * Draws what one wheel slot offers: an icon if the reward is regular, then the amount. The label
 * sits at the right end of a band as wide as the wheel, and turning the band about its centre
 * carries the label to its slot. Position 0 stays at three o'clock; position 4 is turned by 4 *
 * 22.5 = 90 degrees, to six o'clock.
 */
import coin from '@edition/images/Coin_Assets/Coin_Icon.png';
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { RichText } from '#/components/text/RichText';
import { StrokedText } from '#/components/text/StrokedText';
import { LoyaltyIcon } from '#/features/bonuses/popups/currencyIcons';
import { SPINNER_ITEM_REWARD_TYPE, type SpinnerItem } from '#/features/bonuses/wheel/dailyWheelData';
import { useWheelAssets } from '#/features/bonuses/wheel/useWheelAssets';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { SLOT_DEGREES } from './spinMotion';
import { WHEEL_SIDE } from './wheelSize';

/**
 * Loyalty has its own icon component. Coins get the stack picture, and whatever other currency
 * comes falls back to the single coin.
 */
const SlotIcon = ({ currency }: { currency: SpinnerItem['CURRENCY'] }) => {
  const { DAILY_SPIN_PRIZE_STACK } = useWheelAssets();
  if (currency === 'loyalty') return <LoyaltyIcon style={styles.icon} />;
  return <Picture source={currency === 'coins' ? DAILY_SPIN_PRIZE_STACK : coin} style={styles.icon} />;
};

/** A slot's icon and amount, at the outer end of a band through the wheel's centre. */
export const SlotLabel = ({ item, position }: { item: SpinnerItem; position: number }) => (
  <View style={[styles.band, { transform: [{ rotate: `${SLOT_DEGREES * position}deg` }] }]}>
    <View style={styles.label}>
      {item.REWARD === SPINNER_ITEM_REWARD_TYPE.REGULAR && <SlotIcon currency={item.CURRENCY} />}
      <StrokedText
        strokeColor={palette.primary[4]}
        strokeWidth={1}
        style={[styles.text, item.REWARD === SPINNER_ITEM_REWARD_TYPE.OUTSTANDING && styles.outstanding]}
      >
        <RichText testID={`daily-wheel-slot-${position}`} weight={700} style={styles.amount}>
          {item.DISPLAY_AMOUNT}
        </RichText>
      </StrokedText>
    </View>
  </View>
);

const ICON_SIDE = tabletPhone(38, 22);

/**
 * The band sets no top, so the parent has to centre it vertically, as the wheel's face does. Its
 * width must stay that of the wheel, or its centre of rotation would leave the hub.
 */
const styles = StyleSheet.create({
  band: { position: 'absolute', width: WHEEL_SIDE, height: 50, alignItems: 'flex-end', justifyContent: 'center' },
  label: { width: tabletPhone('28%', '29%'), flexDirection: 'row', alignItems: 'center' },
  icon: { width: ICON_SIDE, height: ICON_SIDE },
  text: { paddingLeft: 10, marginRight: 4 },
  outstanding: { left: rf(8) },
  amount: { fontSize: rf(22) },
});
