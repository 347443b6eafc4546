import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { onAnimationThread } from '#/platform/animation';
import { Routes } from '#/shared/routes';
import { NavStateKeys } from '#/state/interface';
import { useAppSelector } from '#/state/store';

const { HIDE_TOP, HIDE_BOTTOM, HIDE_BOTH } = NavStateKeys;

/** Screens that show the coins although the bottom bar is hidden. A game shows the balance itself. */
const SHOW_COINS = new Set<string>([Routes.Missions, Routes.Events, Routes.RewardCenter]);

const fade = (opacity: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(opacity, { toValue, duration, ...onAnimationThread });

/** The left half of the top bar: coins and level, or a long level bar while a game is played. */
export const useCoinsAndLevel = (routeName: string) => {
  const navState = useAppSelector((state) => state.navState.navState);
  const [isCoinVisible, setIsCoinVisible] = useState(true);
  /** The level bar's key: changing it remounts the bar. */
  const [levelBarKey, setLevelBarKey] = useState(0);
  const [coinOpacity] = useState(() => new Animated.Value(1));
  const [levelOpacity] = useState(() => new Animated.Value(1));
  const last = useRef({ navState, showCoins: true });
  const running = useRef<Animated.CompositeAnimation>(undefined);

  const show = useCallback(
    (showCoins: boolean) => {
      const run = (animation: Animated.CompositeAnimation, next?: () => void) => {
        running.current = animation;
        animation.start(({ finished }) => finished && next?.());
      };
      const renewLevelBar = () => setLevelBarKey((key) => key + 1);
      running.current?.stop();
      if (!showCoins) {
        renewLevelBar();
        setIsCoinVisible(false);
        levelOpacity.setValue(0);
        run(fade(levelOpacity, 1, 800));
        return;
      }
      run(fade(levelOpacity, 0, 100), () => {
        renewLevelBar();
        run(fade(coinOpacity, 0, 100), () => {
          setIsCoinVisible(true);
          run(Animated.parallel([fade(coinOpacity, 1, 600), fade(levelOpacity, 1, 800)]));
        });
      });
    },
    [coinOpacity, levelOpacity],
  );

  useEffect(() => {
    if (navState === HIDE_TOP || navState === HIDE_BOTH) return undefined;
    const showCoins = navState !== HIDE_BOTTOM || SHOW_COINS.has(routeName);
    if (navState === last.current.navState && showCoins === last.current.showCoins) return undefined;
    // Deferred, because a new screen sets its `navState` just now, and the previous screen's must not be used.
    const change = setTimeout(() => {
      last.current = { navState, showCoins };
      show(showCoins);
    }, 0);
    return () => clearTimeout(change);
  }, [navState, routeName, show]);

  useEffect(() => () => running.current?.stop(), []);

  return { isCoinVisible, levelBarKey, coinOpacity, levelOpacity };
};
