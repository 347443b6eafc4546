import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { move } from '#/features/bonuses/wheel/spin/spinMotion';

const small = () => new Animated.Value(0.7);

/** The bar's four values pop in one after another, a second after the result is shown. */
export const useResultScales = (isShown: boolean) => {
  const [scales] = useState(() => ({ wheel: small(), daily: small(), tier: small(), total: small() }));
  useEffect(() => {
    if (!isShown) return undefined;
    const popIn = Animated.sequence([
      Animated.delay(1000),
      ...Object.values(scales).map((scale) => move(scale, 1, 500)),
    ]);
    popIn.start();
    return () => popIn.stop();
  }, [isShown, scales]);
  return scales;
};

export type ResultScales = ReturnType<typeof useResultScales>;
