import { useEffect, useState } from 'react';
import { promoSlideChangeEventHandler } from './promoSliderEvents';

const SHOWN_MS = 5000;

/** The selected slide. It advances every five seconds, or when the player picks one. */
export const useCreateSliderInterval = (slideCount: number) => {
  // An object, so that selecting the same slide again restarts the timer.
  const [shown, setShown] = useState({ slide: 0 });
  const selectedSlide = Math.min(shown.slide, slideCount - 1);

  useEffect(() => {
    if (slideCount < 2) return undefined;
    const timer = setTimeout(() => setShown({ slide: (shown.slide + 1) % slideCount }), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [slideCount, shown]);

  const choose = (slide: number) => {
    promoSlideChangeEventHandler();
    setShown({ slide });
  };
  return {
    selectedSlide,
    onDotPress: (index: number) => () => choose(index),
    onSlideGesture: (isBack: boolean) => {
      if (slideCount > 1) choose((selectedSlide + (isBack ? slideCount - 1 : 1)) % slideCount);
    },
  };
};
