import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { onAnimationThread } from '#/platform/animation';

const DURATION = 400;

/** Slides content in when it becomes visible, and keeps it mounted until it has slid out again. */
export const useSlide = (isVisible: boolean) => {
  /** 0 is off screen, 1 in place. */
  const [slide] = useState(() => new Animated.Value(0));
  const [isDrawn, setIsDrawn] = useState(isVisible);
  if (isVisible && !isDrawn) setIsDrawn(true);

  useEffect(() => {
    const run = Animated.timing(slide, { toValue: isVisible ? 1 : 0, duration: DURATION, ...onAnimationThread });
    run.start(({ finished }) => finished && setIsDrawn(isVisible));
    return () => run.stop();
  }, [slide, isVisible]);

  return { slide, isDrawn };
};
