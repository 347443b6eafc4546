import { Animated, Easing } from 'react-native';
import { onAnimationThread } from '#/platform/animation';

export const STEP = { WAITING: 0, SPINNING: 1, RESULT: 2 } as const;
export type Step = (typeof STEP)[keyof typeof STEP];

export const SLOT_DEGREES = 22.5;
export const SKIP_SPEED = 2500;
const WIND_BACK_DEGREES = 16;

export const newSpinValues = () => ({
  fastForwardButtonAnim: new Animated.Value(0),
  wheelInAnim: new Animated.Value(0),
  wheelPostSpinAnim: new Animated.Value(0),
  /** Degrees by which the face is turned counter-clockwise. */
  spinAnim: new Animated.Value(0),
  /** The light on the slot that has won. */
  prizeAnim: new Animated.Value(0),
  streakAnim: new Animated.Value(0),
  bottomAnim: new Animated.Value(0),
});
export type SpinValues = ReturnType<typeof newSpinValues>;

/** Maps an animated value from 0..1 to `from`..`to`. */
export const between = (value: Animated.Value, from: number, to: number) =>
  value.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

export const move = (
  value: Animated.Value,
  toValue: number,
  duration: number,
  more?: Partial<Animated.TimingAnimationConfig>,
) => Animated.timing(value, { toValue, duration, ...more, ...onAnimationThread });

/** Four turns clockwise, until the won slot lies one degree past the pointer at three o'clock. */
const stopValue = (prizeIndex: number) => -1440 + SLOT_DEGREES * prizeIndex - 1;

/** This easing ends at 0.999, over a degree short on four turns. `runOut` scales it to end at 1. */
const slowDown = Easing.out(Easing.exp);
const runOut = (time: number) => slowDown(time) / slowDown(1);

export const entrance = ({ wheelInAnim }: SpinValues) =>
  move(wheelInAnim, 1, 1200, { delay: 800, easing: Easing.elastic(1) });

/** The spin and the slides after it. At a speed above 1 everything jumps to its place. */
export const spin = (values: SpinValues, prizeIndex: number, speed: number) => {
  const ms = (duration: number) => (speed > 1 ? 0 : duration);
  const wait = (duration: number) => Animated.delay(duration / speed);
  const flashes = [1, 0.3, 1, 0.3, 1].map((brightness) => move(values.prizeAnim, brightness, ms(200)));
  return Animated.sequence([
    Animated.parallel([
      move(values.spinAnim, WIND_BACK_DEGREES, ms(2500)),
      move(values.fastForwardButtonAnim, 1, ms(1500)),
    ]),
    move(values.spinAnim, stopValue(prizeIndex), ms(9500), { easing: runOut }),
    Animated.parallel([wait(1000), Animated.sequence(flashes)]),
    move(values.wheelPostSpinAnim, 1, ms(500)),
    wait(250),
    move(values.streakAnim, 1, ms(1000)),
    wait(250),
    move(values.bottomAnim, 1, ms(600)),
  ]);
};
