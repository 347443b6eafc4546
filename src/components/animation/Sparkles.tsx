import { Animated, StyleSheet, View } from 'react-native';
import { wp } from '../../theme/responsiveSize';

const SIZE = wp(2);
/** Fraction of the animation during which one star is visible. */
const LIFE = 0.5;
const STARS = [
  { start: 0, left: '22%', top: '20%' },
  { start: 0.25, left: '76%', top: '35%' },
  { start: 0.5, left: '38%', top: '65%' },
] as const;

/** Three stars that flash up in its box, one after another. */
export const Sparkles = ({ progress }: { progress: Animated.Value }) => (
  <View testID="sparkles" style={styles.box}>
    {STARS.map(({ start, ...place }) => {
      const inputRange = [start, start + LIFE / 2, start + LIFE];
      const scale = progress.interpolate({ inputRange, outputRange: [0, 1, 0], extrapolate: 'clamp' });
      return (
        <Animated.View key={start} style={[styles.star, place, { opacity: scale, transform: [{ scale }] }]}>
          <View style={[styles.ray, styles.upright]} />
          <View style={[styles.ray, styles.level]} />
        </Animated.View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  box: { flex: 1 },
  star: {
    position: 'absolute',
    width: SIZE,
    height: SIZE,
    margin: -SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ray: { position: 'absolute', borderRadius: '50%', backgroundColor: 'white', boxShadow: '0 0 4px white' },
  upright: { width: SIZE / 8, height: SIZE },
  level: { width: SIZE, height: SIZE / 8 },
});
