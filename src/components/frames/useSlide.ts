import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { onAnimationThread } from '../../platform/animation';

const DURATION = 400;

/** Something that slides in when it becomes visible and is drawn until it has slid out again. */
export const useSlide = (isVisible: boolean) => {
  /** 0 is out of sight, 1 in place. */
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
