/*
 * Plays the shine once per mount by driving the Lottie progress from 0 to 1. It has no prop to
 * replay it: `LevelBar` gives it a new key instead.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { ANIMATION_TYPE } from '#/components/animation/animations';
import { LottieAnimation } from '#/components/animation/LottieAnimation';
import { onAnimationThread } from '#/platform/animation';
import { wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';

const DURATION_MS = 1700;

/** Shines once behind the long level bar. */
export const LevelGlow = () => {
  const [glow] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The easing is linear because the default one would distort the speed of the Lottie frames.
    // The step of 0 ms returns to the first frame once the shine is over.
    const run = Animated.sequence([
      Animated.timing(glow, { toValue: 1, duration: DURATION_MS, easing: (time) => time, ...onAnimationThread }),
      Animated.timing(glow, { toValue: 0, duration: 0, ...onAnimationThread }),
    ]);
    run.start();
    // Stopping alone would leave the progress wherever the run was interrupted.
    return () => {
      run.stop();
      glow.setValue(0);
    };
  }, [glow]);
  return (
    <LottieAnimation
      animationType={ANIMATION_TYPE.XP_BAR_ANIMATION}
      progress={glow}
      containerStyle={useThemeContext().NavigationBar.LevelBarAnimation}
      animationStyle={styles.glow}
    />
  );
};

/** The theme's holder is about twice as wide as the bar. */
const styles = StyleSheet.create({ glow: { width: '50%', height: wp(7), top: -wp(1.7) } });
