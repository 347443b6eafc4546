import type { ReactNode } from 'react';
import type { Animated, StyleProp, ViewStyle } from 'react-native';

/** An animation that repeats by itself: after `delayMs` it plays for `durationMs`, rests for `pauseMs`, and starts again. */
export type Loop = { durationMs: number; pauseMs?: number; delayMs?: number };

/** What drives an animation: a value from 0 to 1, or a loop. */
export type Progress = Animated.Value | Loop;

/** How a view looks at a position from 0 to 1. Between two frames the values change evenly. */
export type Frame = { at: number; opacity?: number; translateX?: number; translateY?: number; scale?: number };

export type KeyframesProps<Driver> = {
  progress: Driver;
  /** In order, the first at 0 and the last at 1. A new array restarts a loop. */
  frames: Frame[];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const AT_REST = { opacity: 1, translateX: 0, translateY: 0, scale: 1 };

/** The frame with a value for every property. */
export const complete = (frame: Frame) => ({ ...AT_REST, ...frame });

/** The frames of one whole cycle of a loop, its pause included. */
export const cycleOf = (frames: Frame[], { durationMs, pauseMs = 0 }: Loop) => {
  const cycleMs = durationMs + pauseMs;
  const played = frames.map((frame) => ({ ...frame, at: (frame.at * durationMs) / cycleMs }));
  return { cycleMs, frames: pauseMs ? [...played, frames.at(-1)!] : played };
};
