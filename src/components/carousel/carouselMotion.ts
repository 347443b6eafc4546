import { Animated, PanResponder } from 'react-native';
import { onAnimationThread } from '#/platform/animation';

export type CarouselRules = {
  count: number;
  slideWidth: number;
  /** How long each slide is shown. Without it there is no auto-play. */
  autoPlayMs?: number;
  /** Wraps around after the last slide; otherwise auto-play stops there. */
  loops?: boolean;
  canSwipe?: boolean;
  /** Called when a slide has come to rest. */
  onSettle?: (index: number) => void;
};

const SLIDE_MS = 350;
const TOUCH_SLOP = 6;
/** Fraction of a slide's width that a drag must exceed to change the slide. */
const TURN = 0.2;

/** A carousel's position and what changes it: auto-play, swipes and the dots. */
export const makeCarouselMotion = (firstRules: CarouselRules) => {
  let rules = firstRules;
  let index = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const offset = new Animated.Value(0);

  const hold = () => {
    clearTimeout(timer);
    offset.stopAnimation();
  };
  const playOn = () => {
    const { autoPlayMs, loops, count } = rules;
    if (autoPlayMs && count > 1 && (loops || index < count - 1)) timer = setTimeout(snapTo, autoPlayMs, index + 1);
  };
  const snapTo = (wanted: number) => {
    const { count, loops, slideWidth } = rules;
    if (count === 0) return;
    const beyond = loops && count > 1 ? 1 : 0;
    const place = Math.max(-beyond, Math.min(count - 1 + beyond, wanted));
    hold();
    index = (place + count) % count;
    const run = Animated.timing(offset, { toValue: -place * slideWidth, duration: SLIDE_MS, ...onAnimationThread });
    run.start(({ finished }) => {
      if (!finished) return;
      offset.setValue(-index * slideWidth);
      playOn();
      rules.onSettle?.(index);
    });
  };

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
      rules.canSwipe === true && rules.count > 1 && Math.abs(dx) > Math.max(TOUCH_SLOP, Math.abs(dy)),
    onPanResponderGrant: hold,
    onPanResponderMove: (_event, { dx }) => {
      const { slideWidth } = rules;
      offset.setValue(Math.max(-slideWidth, Math.min(slideWidth, dx)) - index * slideWidth);
    },
    onPanResponderRelease: (_event, { dx }) =>
      snapTo(Math.abs(dx) < rules.slideWidth * TURN ? index : index - Math.sign(dx)),
    onPanResponderTerminate: () => snapTo(index),
  });

  return {
    offset,
    panHandlers,
    snapTo,
    follow(newRules: CarouselRules) {
      rules = newRules;
    },
    /** Starts auto-play and returns a function that stops it. */
    start() {
      playOn();
      return hold;
    },
  };
};
