import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { onAnimationThread } from '#/platform/animation';

export const COLLECT_MS = 2000;

/** The progress of the flying coins, which start when the mission has been paid. */
export const useCollectAnimation = (isPaid: boolean) => {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isPaid) return undefined;
    const options = { toValue: 1, duration: COLLECT_MS, easing: Easing.linear, ...onAnimationThread };
    const run = Animated.timing(progress, options);
    run.start();
    return () => run.stop();
  }, [isPaid, progress]);
  return isPaid ? progress : undefined;
};
