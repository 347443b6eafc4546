import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { onAnimationThread } from '../../platform/animation';
import { wp } from '../../theme/responsiveSize';
import { HIDDEN } from './getReactiveValue';

const DURATION = 450;

type Options = {
  progress?: number | string | null;
  target: number;
  isFullBar: boolean;
  barWidth: number;
  max?: number;
};

/** The fill's offset: a new bar is placed near its value at once; from there, and at every change, the fill slides. */
export const useBarAnimations = ({ progress, target, isFullBar, barWidth, max = 100 }: Options) => {
  const [animatedValue] = useState(() => new Animated.Value(HIDDEN));
  const placedAs = useRef<boolean>(undefined);
  const isPresent = progress !== undefined && progress !== null;

  useEffect(() => {
    if (!isPresent) return undefined;
    if (placedAs.current !== isFullBar) {
      const width = wp(isFullBar && barWidth < 200 ? 32 : 15);
      animatedValue.setValue(-width + (width * Number(progress)) / max);
      placedAs.current = isFullBar;
    }
    const run = Animated.timing(animatedValue, { toValue: target, duration: DURATION, ...onAnimationThread });
    run.start();
    return () => run.stop();
  }, [animatedValue, isPresent, progress, target, isFullBar, barWidth, max]);

  return animatedValue;
};
