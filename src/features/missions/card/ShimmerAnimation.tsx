/*
 * Slides a picture of light back and forth behind a rounded window that has the size and place of
 * the bar.
 */
import { StyleSheet, View } from 'react-native';
import { LoopingKeyframes } from '#/components/animation/LoopingKeyframes';
import { Picture, type PictureSource } from '#/components/image/Picture';
import { hp } from '#/theme/responsiveSize';
import { cardWidth } from './cardPlaces';

/**
 * The same 80% of the card that the bar's base takes.
 */
const WIDTH = cardWidth * 0.8;
const SWEEP = { durationMs: 2000, pauseMs: 3000 };
/**
 * One full width to either side hides the light completely. Equal first and last frames let the
 * loop restart without a jump.
 */
const SWEEP_FRAMES = [
  { at: 0, translateX: -WIDTH },
  { at: 0.5, translateX: WIDTH },
  { at: 1, translateX: -WIDTH },
];

/** A light that sweeps over a card's bar and back, then rests. */
export const ShimmerAnimation = ({ source }: { source?: PictureSource }) => (
  <View style={styles.window}>
    <LoopingKeyframes progress={SWEEP} frames={SWEEP_FRAMES} style={StyleSheet.absoluteFill}>
      <Picture source={source} resizeMode="stretch" style={StyleSheet.absoluteFill} />
    </LoopingKeyframes>
  </View>
);

/**
 * `bottom` and `height` repeat the base in `ProgressBar`; change them together.
 */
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
