/*
 * Draws two flickering lights around a balance. Each has its own endless opacity loop, which
 * starts on mount and stops on unmount, so the parent controls the effect just by rendering it or
 * not.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { onAnimationThread } from '#/platform/animation';
import { useThemeContext } from '#/theme/ThemeContext';

const useFlicker = (risingMs: number, fallingMs: number) => {
  // The initializer keeps one animated value across renders.
  const [light] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const to = (toValue: number, duration: number) =>
      Animated.timing(light, { toValue, duration, ...onAnimationThread });
    const run = Animated.loop(Animated.sequence([to(1, risingMs), to(0, fallingMs)]));
    run.start();
    return () => run.stop();
  }, [light, risingMs, fallingMs]);
  return light;
};

/** The two glows around a balance while coins land on it. */
export const CurrencyGlow = () => {
  const { FrontShadow, BackdropShadow } = useThemeContext().LobbyOverlay.CurrencyDisplay.GlowAnimation;
  // One cycle takes 120 ms here and 80 ms for the backdrop, so the two drift apart and meet again
  // every 240 ms.
  const front = useFlicker(60, 60);
  const backdrop = useFlicker(40, 40);
  return (
    <>
      <Animated.View style={[styles.light, { opacity: front, boxShadow: `0 0 25px ${FrontShadow.shadowColor}` }]} />
      <Animated.View
        style={[styles.light, { opacity: backdrop, boxShadow: `0 0 14px 2px ${BackdropShadow.shadowColor}` }]}
      />
    </>
  );
};

const styles = StyleSheet.create({ light: { ...StyleSheet.absoluteFill, borderRadius: 25 } });
