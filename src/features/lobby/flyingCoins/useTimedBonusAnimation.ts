/*
 * Runs the timed bonus animation and tells the view what to show meanwhile. One start call
 * launches two animated values in parallel, while two timers switch the glow and the coins'
 * visibility beside them. `stop` holds the cleanup of the latest run, for a restart and for
 * unmounting.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { onAnimationThread } from '#/platform/animation';

const FLIGHT_MS = 1500;
/** When the first coins land. */
const GLOW_FROM_MS = 1000;
const DARKEN_MS = 300;
const LIGHTEN_MS = 200;

/** The animation for opening the chest: the screen dims, coins fly, and the coin display glows. */
export const useTimedBonusAnimation = () => {
  const [isFlyingCoinsAnimationVisible, setFlying] = useState(false);
  const [isCoinsGlowAnimationVisible, setGlowing] = useState(false);
  const [flyingCoinsAnimation] = useState(() => new Animated.Value(0));
  const [overlayAnimation] = useState(() => new Animated.Value(0));
  const stop = useRef(() => {});
  useEffect(() => () => stop.current(), []);

  const startTimedBonusAnimation = () => {
    // Without this, the timers of a run still in progress would hide the coins of the new one too
    // early.
    stop.current();
    flyingCoinsAnimation.setValue(0);
    setFlying(true);
    setGlowing(false);
    const to = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration, easing: Easing.linear, ...onAnimationThread });
    // The overlay's three parts take 300 + 1000 + 200 ms, so it is clear again just as the 1500 ms
    // flight ends.
    const run = Animated.parallel([
      to(flyingCoinsAnimation, 1, FLIGHT_MS),
      Animated.sequence([
        to(overlayAnimation, 1, DARKEN_MS),
        Animated.delay(FLIGHT_MS - DARKEN_MS - LIGHTEN_MS),
        to(overlayAnimation, 0, LIGHTEN_MS),
      ]),
    ]);
    const glow = setTimeout(() => setGlowing(true), GLOW_FROM_MS);
    const end = setTimeout(() => {
      setGlowing(false);
      setFlying(false);
    }, FLIGHT_MS);
    stop.current = () => {
      run.stop();
      clearTimeout(glow);
      clearTimeout(end);
    };
    run.start();
  };

  return {
    isFlyingCoinsAnimationVisible,
    isCoinsGlowAnimationVisible,
    flyingCoinsAnimation,
    overlayAnimation,
    startTimedBonusAnimation,
  };
};
