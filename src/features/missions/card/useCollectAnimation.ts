import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { onAnimationThread } from '../../../platform/animation';

const DURATION_MS = 2000;
const CLAIM_AT = 0.5;

/** The coins of a claim, which goes out half-way through them. A failed claim ends them, so that it can be tried again. */
export const useCollectAnimation = (claim: () => Promise<boolean>) => {
  const [isCollecting, setCollecting] = useState(false);
  const [progress] = useState(() => new Animated.Value(0));

  const send = useEffectEvent(async () => {
    if (!(await claim())) setCollecting(false);
  });

  useEffect(() => {
    if (!isCollecting) return undefined;
    let isSent = false;
    // A slow phone skips frames: no value is sure to come, not even one before the end.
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
