import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { onAnimationThread } from '#/platform/animation';

/** An animated value that glides to `toValue` whenever that changes. With a `start` it also glides there on mount. */
export const useGlide = (toValue: number, duration: number, start = toValue) => {
  const [value] = useState(() => new Animated.Value(start));
  useEffect(() => {
    const run = Animated.timing(value, { toValue, duration, ...onAnimationThread });
    run.start();
    return () => run.stop();
  }, [value, toValue, duration]);
  return value;
};
