import { useEffectEvent, useState } from 'react';
import { PanResponder } from 'react-native';

/**
 * Distances in points: a touch that moves more than `PRESS` is not a press, and from `SWIPE` on it changes the slide.
 */
const PRESS = 2;
const SWIPE = 40;

const makeGesture = (onSwipe: (isBack: boolean) => void) => {
  let hasMoved = false;
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture: () => {
      hasMoved = false;
      return false;
    },
    onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.max(Math.abs(dx), Math.abs(dy)) > PRESS,
    onPanResponderGrant: () => {
      hasMoved = true;
    },
    onPanResponderRelease: (_event, { dx }) => {
      if (Math.abs(dx) >= SWIPE) onSwipe(dx > 0);
      // After the press that browsers report when a dragged mouse is released. Keys must work again.
      setTimeout(() => (hasMoved = false));
    },
  });
  return { panHandlers, isPress: () => !hasMoved };
};

/** Distinguishes swipes across the slides from presses on a banner. */
export const usePanGestureHandler = (onSlideGesture: (isBack: boolean) => void) => {
  const turn = useEffectEvent(onSlideGesture);
  const [gesture] = useState(() => makeGesture((isBack) => turn(isBack)));
  return gesture;
};
