/*
 * Draws the coins that fly from the bonus chest to the top bar's coin display. The measured layout
 * in the store gives the two ends, `coinPath` turns them into keyframes per coin, and
 * interpolations of the one `progress` value turn those into styles. Timing is left to the caller,
 * which owns `progress` and moves it.
 */
import coin from '@edition/images/Top_Bar_Assets/Coin_Icon.png';
import { useMemo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';
import { TestIds } from '#/shared/testIds';
import { useAppSelector } from '#/state/store';
import { wp } from '#/theme/responsiveSize';
import { COINS, coinPath } from './coinPath';

const SIZE = wp(4.2);

/** The flight's end points: the chest and the top bar's coins, or screen corners until those have been measured. */
const useEnds = () => {
  const chest = useAppSelector(({ layout }) => layout.BottomBarChest);
  const display = useAppSelector(({ layout }) => layout.CurrencyDisplay);
  const { width, height } = getDeviceWidthHeight();
  return useMemo(
    () => ({
      from: chest ? { x: chest.x + chest.width / 2, y: chest.y } : { x: width, y: height },
      to: display ? { x: display.x, y: display.y + display.height / 2 } : { x: 0, y: 0 },
    }),
    [chest, display, width, height],
  );
};

/** The flying coins, driven by `progress` from 0 to 1. Touches pass through them. */
export const FlyingCoinsAnimation = ({ progress }: { progress: Animated.Value }) => {
  const { from, to } = useEnds();
  const coins = useMemo(
    () =>
      Array.from({ length: COINS }, (_coin, index) => {
        const { at, x, y } = coinPath(index, from, to);
        // The first coin flies from 0 to 0.6 of the progress, the last from 0.4 to 1. The defaults
        // only satisfy the types, since `at` has 11 entries.
        const [start = 0, end = 1] = [at[0], at.at(-1)];
        // Clamping holds a coin at its end values outside its own part of the flight, so a coin
        // that waits or has landed stays at opacity 0.
        const during = (inputRange: number[], outputRange: number[] | string[]) =>
          progress.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
        return {
          start,
          opacity: during([start, start + 0.02, end - 0.01, end], [0, 1, 1, 0]),
          transform: [
            { translateX: during(at, x) },
            { translateY: during(at, y) },
            { scale: during([start, (start + end) / 2, end], [0.5, 1.15, 0.75]) },
            { rotate: during([start, end], ['0deg', index % 2 ? '220deg' : '-220deg']) },
          ],
        };
      }),
    [from, to, progress],
  );
  return (
    <View testID={TestIds.FLYING_COINS} pointerEvents="none" style={styles.layer}>
      {coins.map(({ start, ...look }) => (
        <Animated.View key={start} style={[styles.coin, look]}>
          <Picture source={coin} style={styles.picture} />
        </Animated.View>
      ))}
    </View>
  );
};

/**
 * The negative `top` and `left` of half a coin put its centre, not its corner, on the path's
 * point.
 */
const styles = StyleSheet.create({
  /** Over popups too. */
  layer: { ...StyleSheet.absoluteFill, zIndex: 900 },
  coin: { position: 'absolute', top: -SIZE / 2, left: -SIZE / 2, width: SIZE, height: SIZE },
  picture: { width: '100%', height: '100%' },
});
