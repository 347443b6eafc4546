import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { onAnimationThread } from '../../../platform/animation';

const DURATION_MS = 2000;
const CLAIM_AT = 0.5;

/** The collect animation, which sends the claim half-way. A failed claim resets it, so that the player can retry. */
export const useCollectAnimation = (claim: () => Promise<boolean>) => {
  const [isCollecting, setCollecting] = useState(false);
  const [progress] = useState(() => new Animated.Value(0));

  const send = useEffectEvent(async () => {
    if (!(await claim())) setCollecting(false);
  });

  useEffect(() => {
    if (!isCollecting) return undefined;
    let isSent = false;
    // A slow phone skips frames, so the first value at or past the mark may be the last one.
    const onProgress = (value: number) => {
      if (isSent || value < CLAIM_AT) return;
      isSent = true;
      void send();
    };
    const listener = progress.addListener(({ value }) => onProgress(value));
    const run = Animated.timing(progress, {
      toValue: 1,
      duration: DURATION_MS,
      easing: Easing.linear,
      ...onAnimationThread,
    });
    run.start(({ finished }) => finished && onProgress(1));
    return () => {
      progress.removeListener(listener);
      run.stop();
      progress.setValue(0);
    };
  }, [isCollecting, progress]);

  return { collectProgress: isCollecting ? progress : undefined, startCollecting: () => setCollecting(true) };
};
