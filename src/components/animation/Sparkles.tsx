/*
 * Draws each star as two crossed rays and lets `Keyframes` fade and scale it. All stars share one
 * `progress`; only their frames set them apart in time.
 */
import { StyleSheet, View } from 'react-native';
import { wp } from '#/theme/responsiveSize';
import { Keyframes } from './Keyframes';
import type { Progress } from './keyframeTypes';

const SIZE = wp(2);
/** Fraction of the animation during which one star is visible. */
const LIFE = 0.5;
/**
 * The set drops positions that coincide: a start of 0 gives 0, 0.25, 0.5, 1. A start above 0.5
 * would put the end of the flash after 1 and break the order that the frames need.
 */
const flashFrom = (start: number) =>
  [...new Set([0, start, start + LIFE / 2, start + LIFE, 1])].map((at) => {
    const size = at === start + LIFE / 2 ? 1 : 0;
    return { at, opacity: size, scale: size };
  });
/**
 * Built once, outside the component, because a new frames array on each render would restart a
 * loop on the web.
 */
const STARS = [
  { frames: flashFrom(0), left: '22%', top: '20%' },
  { frames: flashFrom(0.25), left: '76%', top: '35%' },
  { frames: flashFrom(0.5), left: '38%', top: '65%' },
] as const;

/** Three stars that flash up in its box, one after another. */
export const Sparkles = ({ progress }: { progress: Progress }) => (
  <View testID="sparkles" style={styles.box}>
    {STARS.map(({ frames, ...place }) => (
      <Keyframes key={place.left} progress={progress} frames={frames} style={[styles.star, place]}>
        <View style={[styles.ray, styles.upright]} />
        <View style={[styles.ray, styles.level]} />
      </Keyframes>
    ))}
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
