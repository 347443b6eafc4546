/*
 * Draws the right half of the wheel's bottom bar: a reminder picture, and a box with the total
 * heading, the totals and the Collect button. The totals appear only once there is data, but the
 * animated view around them is mounted from the start and takes its scale from the caller.
 * Claiming is left to the caller too: a press goes out through `onCollect`, and `isLoading` comes
 * back to disable the button and swap its picture.
 */
import disabledButton from '@edition/images/RoundedRect_Disabled.png';
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import { Animated, StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { Picture } from '#/components/image/Picture';
import { RichText } from '#/components/text/RichText';
import { CoinIcon, LoyaltyIcon } from '#/features/bonuses/popups/currencyIcons';
import type { DailyWheelData } from '#/features/bonuses/wheel/dailyWheelData';
import { useWheelAssets } from '#/features/bonuses/wheel/useWheelAssets';
import { getText } from '#/services/texts/getText';
import { TestIds } from '#/shared/testIds';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { dailyWheelCollectButtonFontSizeCalc } from '#/theme/FontSizeCalculators';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { Plus } from './Plus';

type Props = { data?: DailyWheelData; scale: Animated.Value; isLoading: boolean; onCollect: () => void };

/**
 * Shows coins, loyalty points, both or neither, as the flags in the data say. The plus needs both
 * amounts: with coins hidden and loyalty shown, the points stand alone without a sign before them.
 */
const Totals = ({ data }: { data: DailyWheelData }) => {
  const { BottomRightLoyaltyIcon } = useThemeContext().DailySpin;
  // Loyalty needs two flags, the feature being enabled and its total being wanted. Either one
  // being off hides the amount and the plus.
  const hasLoyalty = data.enableLoyalty && data.showTotalLoyalty;
  return (
    <>
      {data.showTotalCoins && (
        <View style={styles.amount}>
          <CoinIcon style={styles.coin} />
          <RichText style={styles.value}>{data.totalCoinsAfterTierBonus}</RichText>
        </View>
      )}
      {data.showTotalCoins && hasLoyalty && <Plus size={16} />}
      {hasLoyalty && (
        <View style={styles.amount}>
          <LoyaltyIcon style={BottomRightLoyaltyIcon} />
          <RichText style={styles.value}>{data.totalLoyalty}</RichText>
        </View>
      )}
    </>
  );
};

/** The box with the totals and the Collect button. */
export const BottomBarRightSide = ({ data, scale, isLoading, onCollect }: Props) => {
  const { BottomBarBottomText } = useThemeContext().DailySpin;
  const assets = useWheelAssets();
  // Kept in a variable because the button draws this text and the font size is calculated from it.
  // Both must get the same string, or the size would not fit the wording of the current language.
  const label = getText('COLLECT_BUTTON');
  return (
    <View style={styles.side}>
      <Picture source={assets.DAILY_SPIN_TEXT_LOGIN} style={[styles.reminder, BottomBarBottomText]} />
      <View style={styles.box}>
        <Picture source={assets.DAILY_SPIN_BOTTOM_BOX} resizeMode="stretch" style={StyleSheet.absoluteFill} />
        <Picture source={assets.DAILY_SPIN_TEXT_TOTAL} style={styles.title} />
        <Animated.View testID="daily-wheel-totals" style={[styles.totals, { transform: [{ scale }] }]}>
          {data && <Totals data={data} />}
        </Animated.View>
        <Button
          testID={TestIds.DAILY_WHEEL_COLLECT_BUTTON}
          label={label}
          imageSource={isLoading ? disabledButton : primaryButton}
          imageStyle={styles.collect}
          resizeMode="stretch"
          textStyle={dailyWheelCollectButtonFontSizeCalc(label)}
          textStroke={BUTTON_STROKES.PRIMARY}
          disabled={isLoading}
          isDebounce
          onPress={onCollect}
        />
      </View>
    </View>
  );
};

/**
 * In one row with a sibling of `flex: 1`, this side gets 1.3 of 2.3 parts, about 57 % of the
 * width. The reminder is placed absolutely, so it takes no room from the box.
 */
const styles = StyleSheet.create({
  side: { flex: 1.3, alignItems: 'center', marginRight: rf(8), marginTop: tabletPhone(10, 3) },
  box: {
    width: '100%',
    height: tabletPhone('60%', '70%'),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: rf(8),
  },
  title: { width: rf(66), height: rf(20) },
  totals: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  amount: { flexDirection: 'row', alignItems: 'center' },
  coin: { width: rf(18), height: rf(18), marginRight: 5 },
  value: { fontSize: rf(18), fontWeight: '600' },
  collect: { width: rf(95), height: rf(33) },
  reminder: { position: 'absolute' },
});
