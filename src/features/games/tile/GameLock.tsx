/*
 * Draws the lock over a game and, on request, shakes it while the unlock level fades in. One
 * animated value runs through the step numbers, and two interpolations turn it into the horizontal
 * and vertical offsets. A second value drives the label's opacity. When the request ends, both
 * return to zero, ready for the next one.
 */
import lock from '@edition/images/Lobby_Assets/Games_Lock.png';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { RichText } from '#/components/text/RichText';
import { onAnimationThread } from '#/platform/animation';
import { getText } from '#/services/texts/getText';
import { palette } from '#/theme/palette';
import { hp } from '#/theme/responsiveSize';

/** The lock's offset after each step of its shake. */
const SHAKE_X = [0, 1, -1, -3, 3, 1, -1, -3, 3, -1, 1, 1, 0];
/**
 * Needs as many entries as `SHAKE_X`, since both are interpolated over the same steps. Both start
 * and end at 0, so the lock comes to rest where it began.
 */
const SHAKE_Y = [0, 1, -2, 0, 2, -1, 2, 1, 1, -1, 2, -2, 0];
/**
 * The step numbers, 0 to 12 for the 13 offsets.
 */
const STEPS = SHAKE_X.map((_offset, step) => step);
const STEP_MS = 50;
const FADE_MS = 500;

const useShake = (isShaking: boolean) => {
  const [{ shake, fade }] = useState(() => ({ shake: new Animated.Value(0), fade: new Animated.Value(0) }));
  useEffect(() => {
    if (!isShaking) return undefined;
    // The 13 offsets have 12 moves between them, so the shake takes 12 * 50 = 600 ms.
    const last = STEPS.length - 1;
    const movement = Animated.parallel([
      Animated.timing(shake, {
        toValue: last,
        duration: last * STEP_MS,
        // Linear, so that each step gets its full 50 ms; the default easing would stretch the
        // first and last steps.
        easing: (time) => time,
        ...onAnimationThread,
      }),
      Animated.timing(fade, { toValue: 1, duration: FADE_MS, ...onAnimationThread }),
    ]);
    movement.start();
    // Also runs on unmount. Without the reset the next shake would start at its last step and not
    // move, and the label would be visible at once.
    return () => {
      movement.stop();
      shake.setValue(0);
      fade.setValue(0);
    };
  }, [isShaking, shake, fade]);
  // Between two steps the offset is blended: at 2.5 the horizontal one is halfway from -1 to -3,
  // so -2, and the vertical one halfway from -2 to 0, so -1.
  const offset = (offsets: number[]) => shake.interpolate({ inputRange: STEPS, outputRange: offsets });
  return { transform: [{ translateX: offset(SHAKE_X) }, { translateY: offset(SHAKE_Y) }], fade };
};

/**
 * With a `level` of null the label shows the word for level without a number.
 */
type Props = { level: string | null; isLevelShown: boolean };

/** The lock over a locked game. With `isLevelShown` it shakes and shows the unlock level. */
export const GameLock = ({ level, isLevelShown }: Props) => {
  const { transform, fade } = useShake(isLevelShown);
  return (
    <View style={styles.fill}>
      <Animated.View style={[styles.fill, { transform }]}>
        <Picture source={lock} resizeMode="stretch" style={styles.fill} />
      </Animated.View>
      {isLevelShown && (
        <Animated.View style={[styles.label, { opacity: fade }]}>
          <RichText style={styles.text}>{getText('FROM')}</RichText>
          <RichText style={styles.text}>{`${getText('LEVEL')} ${level ?? ''}`}</RichText>
        </Animated.View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: StyleSheet.absoluteFill,
  /** Below the shackle and the body of the lock. */
  label: {
    position: 'absolute',
    top: '56%',
    bottom: '6%',
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: {
    color: palette.common[1],
    fontSize: hp(3.2),
    lineHeight: hp(4.1),
    fontWeight: '700',
    textShadowColor: palette.primary[8],
    textShadowOffset: { width: 0.1, height: 0.1 },
    textShadowRadius: 4,
  },
});
