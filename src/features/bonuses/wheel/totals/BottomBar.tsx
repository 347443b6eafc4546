/*
 * Slides the bottom bar in and splits it into a left side and a right side that share the same
 * data. `bottomAnim` moves the bar, while `isShown` drives the scales that let its values appear,
 * so the caller should set it once the slide has ended. Pressing and loading are passed straight
 * to the right side.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { NineSliceImage } from '#/components/image/NineSliceImage';
import type { NineSliceMetadata } from '#/components/image/NineSliceMetadata';
import type { DailyWheelData } from '#/features/bonuses/wheel/dailyWheelData';
import { between } from '#/features/bonuses/wheel/spin/spinMotion';
import { useWheelAssets } from '#/features/bonuses/wheel/useWheelAssets';
import { outOfSight } from '#/platform/focus';
import { tabletPhone } from '#/theme/deviceChoice';
import { hp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { BottomBarLeftSide } from './BottomBarLeftSide';
import { BottomBarRightSide } from './BottomBarRightSide';
import { useResultScales } from './useResultScales';

type Props = {
  /**
   * May be undefined; the bar is still drawn and both sides receive it as it is.
   */
  data?: DailyWheelData;
  bottomAnim: Animated.Value;
  /** The bar has slid in, so its values may appear. */
  isShown: boolean;
  isLoading: boolean;
  onCollect: () => void;
};

const backgroundNineSlice: NineSliceMetadata = {
  dimensions: { width: 34, height: 54 },
  optical: { top: 4, left: 0, right: 0, bottom: 0 },
  content: { top: 6, left: 0, right: 0, bottom: 0 },
};

/** The wheel screen's bottom bar: the parts of the bonus, the totals and the Collect button. */
export const BottomBar = ({ data, bottomAnim, isShown, isLoading, onCollect }: Props) => {
  const theme = useThemeContext().DailySpin;
  const { DAILY_SPIN_BOTTOM_BACKGROUND: background } = useWheelAssets();
  // One hook supplies the scales for both sides: the left takes the whole set, the right only
  // `total`.
  const scales = useResultScales(isShown);
  // The starting shift must exceed the bar's height, or its top would show before the slide:
  // hp(27) against hp(20) on tablets, 125 against 90 on phones.
  const translateY = between(bottomAnim, tabletPhone(hp(27), 125), 0);
  return (
    <Animated.View {...outOfSight(!isShown)} style={[styles.bar, { transform: [{ translateY }] }]}>
      {background && <NineSliceImage source={background} ibw={backgroundNineSlice} style={theme.BottomBarImage} />}
      <View style={theme.BottomBarContainer}>
        <BottomBarLeftSide data={data} scales={scales} />
        <BottomBarRightSide data={data} scale={scales.total} isLoading={isLoading} onCollect={onCollect} />
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({ bar: { width: '100%', height: tabletPhone(hp(20), 90) } });
