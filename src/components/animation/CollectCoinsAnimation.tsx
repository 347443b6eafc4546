/*
 * Moves a set of coins along arcs, all derived from one shared `progress` value. Each coin gets
 * its own start, reach and height from its index alone, so the fountain looks the same on every
 * run.
 */
import coin from '@edition/images/Top_Bar_Assets/Coin_Icon.png';
import { useMemo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { hp } from '#/theme/responsiveSize';

const COINS = 22;
const SIZE = hp(8);
/** Fraction of the animation during which one coin is in the air. */
const FLIGHT = 0.45;
const STEPS = [0, 0.15, 0.3, 0.45, 0.6, 0.8, 1];

/** Spreads the coins evenly over 0 to 1 without putting neighbours side by side. */
const scatter = (index: number, stride: number) => (index * stride) % 1;

const flightOf = (index: number, progress: Animated.Value) => {
  // Starts are spread over the first 0.55 of the progress. The last coin, index 21, starts at
  // 0.525 and lands at 0.975, before the animation ends.
  const start = (index / COINS) * (1 - FLIGHT);
  const reach = hp(56) * (scatter(index, 0.618) - 0.5);
  const height = hp(26 + 24 * scatter(index, 0.755));
  // Maps shares of one coin's flight to the whole progress. Clamping holds the first and last
  // values outside the flight, so a waiting or landed coin stays transparent.
  const during = (shares: number[], outputRange: number[] | string[]) =>
    progress.interpolate({
      inputRange: shares.map((share) => start + share * FLIGHT),
      outputRange,
      extrapolate: 'clamp',
    });
  // A parabola, negative because up is negative: 0 at both ends and 0.99 of `height` at share
  // 0.45.
  const arc = STEPS.map((share) => -height * 4 * share * (1 - share));
  return {
    start,
    opacity: during([0, 0.05, 0.8, 1], [0, 1, 1, 0]),
    transform: [
      { translateX: during([0, 1], [0, reach]) },
      { translateY: during(STEPS, arc) },
      { scale: during([0, 0.5, 1], [0.5, 1.2, 0.9]) },
      { rotate: during([0, 1], ['0deg', reach < 0 ? '-260deg' : '260deg']) },
    ],
  };
};

/** A fountain of coins that rises from the middle of its box's top edge. */
export const CollectCoinsAnimation = ({ progress }: { progress: Animated.Value }) => {
  const flights = useMemo(() => Array.from({ length: COINS }, (_coin, index) => flightOf(index, progress)), [progress]);
  return (
    <View testID="collect-coins" style={styles.source}>
      {flights.map(({ start, ...look }) => (
        <Animated.View key={start} style={[styles.coin, look]}>
          <Picture source={coin} style={styles.picture} />
        </Animated.View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  source: { alignSelf: 'center', width: SIZE, height: SIZE },
  coin: { position: 'absolute', width: SIZE, height: SIZE },
  picture: { width: '100%', height: '100%' },
});
