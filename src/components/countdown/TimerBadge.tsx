/*
 * Picks a badge picture from the time left and lays a clock icon and the caller's countdown text
 * on it. `useNow` renders the badge again every second, and each render compares the time left
 * with the two thresholds, so no colour is kept as state.
 */
import clock from '@edition/images/Clock_Icon.png';
import orange from '@edition/images/Orange_Timer.png';
import purple from '@edition/images/Purple_Timer.png';
import red from '@edition/images/Red_Timer.png';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NineSliceImage } from '#/components/image/NineSliceImage';
import type { NineSliceMetadata } from '#/components/image/NineSliceMetadata';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useNow } from './useNow';

/** Milliseconds before the end. */
export type TimerThresholds = { warn: number; danger: number };

type Props = {
  endDate: number | Date;
  thresholds?: TimerThresholds;
  /**
   * Listed after the badge's own plate style, so a caller can override its position and size.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const HOUR = 3_600_000;
/**
 * With these limits 14 hours left is purple, 11 hours orange and 30 minutes red.
 */
const LAST_HOURS: TimerThresholds = { warn: 12 * HOUR, danger: HOUR };

const NONE = { top: 0, left: 0, right: 0, bottom: 0 };

const timerBadgeNineSlice: NineSliceMetadata = {
  dimensions: { width: 333, height: 101 },
  optical: NONE,
  nine: { top: 10, left: 10, right: 10, bottom: 10 },
};

const clockIconNineSlice: NineSliceMetadata = {
  dimensions: { width: 89, height: 100 },
  optical: { top: 14, left: 14, right: 10, bottom: 12 },
};

/** A badge with a clock icon that turns orange, then red, as the end approaches. */
export const TimerBadge = ({ endDate, thresholds = LAST_HOURS, style, children }: Props) => {
  const timeLeft = Number(endDate) - useNow(1000);
  // Danger is tested first, as a time below it is normally below `warn` too. Both comparisons are
  // strict: with the default limits, exactly one hour left is still orange. After the end
  // `timeLeft` is negative, so the default badge stays red. If `warn` isn't above `danger`, orange
  // can't appear.
  const plate = timeLeft < thresholds.danger ? red : timeLeft < thresholds.warn ? orange : purple;
  return (
    <NineSliceImage source={plate} ibw={timerBadgeNineSlice} style={[styles.plate, style]} innerStyle={styles.content}>
      <View style={styles.clockHolder}>
        <NineSliceImage source={clock} ibw={clockIconNineSlice} resizeMode="contain" style={styles.clock} />
      </View>
      {children}
    </NineSliceImage>
  );
};

const styles = StyleSheet.create({
  plate: {
    position: 'absolute',
    top: '60%',
    left: '-6%',
    width: '95%',
    height: '45%',
    justifyContent: 'center',
    zIndex: 1,
  },
  content: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  clockHolder: { width: '27%', alignItems: 'flex-end' },
  clock: { width: rf(10), height: rf(10) },
});
