import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Picture, type PictureSource } from '#/components/image/Picture';
import { onAnimationThread } from '#/platform/animation';
import { hp } from '#/theme/responsiveSize';
import { cardWidth } from './cardPlaces';

const WIDTH = cardWidth * 0.8;
const SWEEP_MS = 1000;
const REST_MS = 3000;
const CYCLE_MS = 2 * SWEEP_MS + REST_MS;

/** A light that sweeps over a card's bar and back, then rests. */
export const ShimmerAnimation = ({ source }: { source?: PictureSource }) => {
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const cycle = { toValue: CYCLE_MS, duration: CYCLE_MS, easing: (share: number) => share };
    const run = Animated.loop(Animated.timing(time, { ...cycle, ...onAnimationThread }));
    run.start();
    return () => run.stop();
  }, [time]);

  const translateX = time.interpolate({
    inputRange: [0, SWEEP_MS, 2 * SWEEP_MS, CYCLE_MS],
    outputRange: [-WIDTH, WIDTH, -WIDTH, -WIDTH],
  });
  return (
    <View style={styles.window}>
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
        <Picture source={source} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  window: {
    position: 'absolute',
    alignSelf: 'center',
    bottom: '25%',
    width: WIDTH,
    height: hp(5),
    borderRadius: hp(10),
    overflow: 'hidden',
  },
});
