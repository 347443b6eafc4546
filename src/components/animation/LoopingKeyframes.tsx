/*
 * Feeds `DrivenKeyframes` a linear clock that runs from 0 to 1 once per cycle, pause included.
 * With 600 ms of motion and 400 ms of pause, `cycleOf` moves the last played frame to 0.6.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { onAnimationThread } from '#/platform/animation';
import { DrivenKeyframes } from './DrivenKeyframes';
import { cycleOf, type KeyframesProps, type Loop } from './keyframeTypes';

/** A view that plays its frames over and over, or stays at the first one without a loop. */
export const LoopingKeyframes = ({ progress: loop, frames, ...view }: KeyframesProps<Loop | undefined>) => {
  const [time] = useState(() => new Animated.Value(0));
  const cycle = loop ? cycleOf(frames, loop) : { cycleMs: 0, frames };
  // Plain numbers as effect dependencies: an equal loop in a new object does not restart the
  // animation.
  const [duration, delayMs] = [cycle.cycleMs, loop?.delayMs];
  useEffect(() => {
    if (!duration) return undefined;
    const run = Animated.loop(
      Animated.timing(time, { toValue: 1, duration, easing: Easing.linear, ...onAnimationThread }),
    );
    const start = setTimeout(() => run.start(), delayMs);
    return () => {
      clearTimeout(start);
      run.stop();
      time.setValue(0);
    };
  }, [time, duration, delayMs]);
  return <DrivenKeyframes progress={time} frames={cycle.frames} {...view} />;
};
