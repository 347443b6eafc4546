import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { onAnimationThread } from '#/platform/animation';
import { getReactiveValue, HIDDEN } from './getReactiveValue';

const DURATION = 450;

/** The fill's animated offset. It jumps on a new or resized track, and slides when the progress changes. */
export const useBarAnimations = (progress: number | string | null | undefined, trackWidth: number, start: number) => {
  const [offset] = useState(() => new Animated.Value(HIDDEN));
  const placedOn = useRef(0);
  const target = getReactiveValue(progress, trackWidth, start);

  useEffect(() => {
    // An empty bar waits just left of its track, so that the first step slides in from there.
    const toValue = target === HIDDEN && trackWidth > 0 ? -trackWidth : target;
    if (placedOn.current !== trackWidth) offset.setValue(toValue);
    placedOn.current = trackWidth;
    const run = Animated.timing(offset, { toValue, duration: DURATION, ...onAnimationThread });
    run.start();
    return () => run.stop();
  }, [offset, target, trackWidth]);

  return offset;
};
