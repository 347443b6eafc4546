import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { complete, cycleOf, type Frame, type KeyframesProps, type Loop } from './keyframeTypes';

const lookOf = (frame: Frame) => {
  const { opacity, translateX, translateY, scale } = complete(frame);
  return { opacity, transform: `translate(${translateX}px, ${translateY}px) scale(${scale})` };
};

/** Hands the loop to the browser's compositor. `Animated` would render on every frame here, for as long as it runs. */
export const LoopingKeyframes = ({ progress: loop, frames, style, children }: KeyframesProps<Loop | undefined>) => {
  const view = useRef<View>(null);
  useEffect(() => {
    if (!loop) return undefined;
    const cycle = cycleOf(frames, loop);
    // jsdom has no `animate`.
    const running = (view.current as Partial<HTMLElement> | null)?.animate?.(
      cycle.frames.map((frame) => ({ offset: frame.at, ...lookOf(frame) })),
      { duration: cycle.cycleMs, delay: loop.delayMs ?? 0, iterations: Infinity },
    );
    return () => running?.cancel();
  }, [frames, loop]);
  return (
    <View ref={view} style={[style, lookOf(frames[0]!)]}>
      {children}
    </View>
  );
};
