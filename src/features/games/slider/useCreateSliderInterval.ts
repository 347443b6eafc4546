import { useEffect, useState } from 'react';
import { promoSlideChangeEventHandler } from './promoSliderEvents';

const SHOWN_MS = 5000;

/** Which slide shows: the next one every five seconds, or the one that the player asks for. */
export const useCreateSliderInterval = (slideCount: number) => {
  // A new record, also for the same slide, lets its time begin anew.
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
