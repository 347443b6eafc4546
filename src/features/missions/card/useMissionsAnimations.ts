import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { onAnimationThread } from '#/platform/animation';

const move = (value: Animated.Value, toValue: number, duration: number, delay = 0) =>
  Animated.timing(value, { toValue, duration, delay, ...onAnimationThread });

const play = (animation: Animated.CompositeAnimation) => {
  animation.start();
  return () => animation.stop();
};

/** Scales the running card up and back every eight seconds. */
const usePulse = (isOn: boolean) => {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (!isOn) return undefined;
    const stop = play(Animated.loop(Animated.sequence([move(scale, 1.05, 500, 7000), move(scale, 1, 500)])));
    return () => {
      stop();
      scale.setValue(1);
    };
  }, [isOn, scale]);
  return { transform: [{ scale }] };
};

/** Pops the game's icon in front of the title, once after mount. `stage` 0 to 1 moves it up, 1 to 2 back down. */
const usePop = () => {
  const [stage] = useState(() => new Animated.Value(0));
  const [isInFront, setInFront] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setInFront(true), 2000);
    return () => clearTimeout(timer);
  }, []);
  useEffect(
    () => (isInFront ? play(Animated.sequence([move(stage, 1, 500), move(stage, 2, 600)])) : undefined),
    [isInFront, stage],
  );

  const through = (...outputRange: number[]) => stage.interpolate({ inputRange: [0, 1, 2], outputRange });
  return {
    picture: {
      zIndex: isInFront ? 1 : 0,
      transform: [{ translateY: through(0, -30, 0) }, { scale: through(1, 1.1, 1) }],
    },
    title: {
      opacity: through(1, 1, 0.5),
      transform: [{ translateY: through(1, 3, 3) }, { scale: through(1, 0.95, 0.95) }],
    },
  };
};

/** A card's animated styles; each is absent or at rest while its condition is false. */
export const useMissionsAnimations = ({ pulses, pops }: { pulses: boolean; pops: boolean }) => {
  const pulse = usePulse(pulses);
  const pop = usePop();
  return { pulse, pop: pops ? pop : undefined };
};
