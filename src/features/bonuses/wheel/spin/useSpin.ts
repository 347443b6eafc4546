import { useCallback, useEffect, useRef, useState } from 'react';
import type { Animated } from 'react-native';
import { SoundManager } from '#/services/audio/soundManager';
import { entrance, newSpinValues, spin, STEP, type Step } from './spinMotion';

/** The wheel slides in after this time even if its picture has not loaded: only a spin leads out of this screen. */
const PICTURE_PATIENCE_MS = 5000;

/** The wheel's entrance and spin, and what a press does at each step. */
export const useSpin = (prizeIndex: number, claimDailyBonus: (skipped: boolean) => void) => {
  const [values] = useState(newSpinValues);
  const [step, setStep] = useState<Step>(STEP.WAITING);
  const [isReady, setIsReady] = useState(false);
  const isSkipped = useRef(false);
  const running = useRef<Animated.CompositeAnimation>(undefined);

  const animateWheelIn = useCallback(() => {
    if (running.current) return;
    running.current = entrance(values);
    running.current.start(({ finished }) => setIsReady(finished));
  }, [values]);

  useEffect(() => {
    const timer = setTimeout(animateWheelIn, PICTURE_PATIENCE_MS);
    return () => {
      clearTimeout(timer);
      running.current?.stop();
    };
  }, [animateWheelIn]);

  /** The first call spins the wheel, later ones claim the bonus. */
  const nextStepHandler = (speed = 1) => {
    SoundManager.onClick();
    if (!isReady) return;
    if (speed > 1) isSkipped.current = true;
    if (step !== STEP.WAITING) {
      claimDailyBonus(isSkipped.current);
      return;
    }
    setStep(STEP.SPINNING);
    running.current = spin(values, prizeIndex, speed);
    running.current.start(({ finished }) => finished && setStep(STEP.RESULT));
  };

  return { step, isReady, values, animateWheelIn, nextStepHandler };
};
