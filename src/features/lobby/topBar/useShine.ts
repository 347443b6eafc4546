/*
 * Plays three animations on one shared timeline, so their offsets to each other stay the same in
 * each round. The animated values are created once per mounted component and returned at once.
 * While the feature flag is on, an effect starts the loop after a delay, and its cleanup cancels
 * both the delay and the loop.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { onAnimationThread } from '../../../platform/animation';
import { useHasFeature } from '../../../services/featureFlags/hasFeature';
import { FeatureFlagKeys } from '../../../shared/featureFlags';

const START_MS = 4000;
const CYCLE_MS = 11_000;

/** The progress values of the top bar's three looping animations: its shine, and the buy button's shine and sparkle. */
export const useShine = () => {
  const isOn = useHasFeature(FeatureFlagKeys.FE_ANIMATION);
  const [lights] = useState(() => ({
    bar: new Animated.Value(0),
    buyButton: new Animated.Value(0),
    sparkle: new Animated.Value(0),
  }));

  useEffect(() => {
    if (!isOn) return undefined;
    // Wait, run and rest add up to CYCLE_MS, so the three sequences end together and the loop
    // restarts them in step. For the buy button that is 2000 + 1800 + 7200 = 11000. `from +
    // duration` must not exceed CYCLE_MS, or the last delay would be negative.
    const shine = (light: Animated.Value, from: number, duration: number) =>
      Animated.sequence([
        Animated.delay(from),
        Animated.timing(light, { toValue: 1, duration, ...onAnimationThread }),
        Animated.delay(CYCLE_MS - from - duration),
      ]);
    const cycle = Animated.parallel([
      shine(lights.bar, 0, 6000),
      shine(lights.buyButton, 2000, 1800),
      shine(lights.sparkle, 6000, 2000),
    ]);
    const run = Animated.loop(cycle);
    const start = setTimeout(() => run.start(), START_MS);
    return () => {
      clearTimeout(start);
      run.stop();
    };
  }, [isOn, lights]);

  return lights;
};
