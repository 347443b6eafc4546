import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { onAnimationThread } from '#/platform/animation';

const FADE_MS = 800;

/** An opacity that fades in on mount. */
export const useFadeInAnimation = () => {
  const [fadeAnim] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fade = Animated.timing(fadeAnim, { toValue: 1, duration: FADE_MS, ...onAnimationThread });
    fade.start();
    return () => fade.stop();
  }, [fadeAnim]);
  return { fadeAnim };
};
