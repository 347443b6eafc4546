import { highShelf, through } from '../core/filters';
import { eachSide, RATE, type Stereo } from '../core/signal';
import type { Effect } from './mixer';

/** Slow auto-panning, as on old electric pianos, `times` per second. */
export const drift =
  (times: number, depth: number): Effect =>
  ({ left, right }) => {
    const swing = (i: number) => depth * Math.sin((2 * Math.PI * times * i) / RATE);
    return {
      left: left.map((value, i) => value * (1 - depth + swing(i))),
      right: right.map((value, i) => value * (1 - depth - swing(i))),
    };
  };

/** Adds a slightly delayed, modulated copy to each side, for a wide, soft sound. */
export const chorus =
  (amount = 0.4, times = 0.5): Effect =>
  ({ left, right }: Stereo) => {
    const late = (side: Float32Array, start: number) =>
      side.map((value, i) => {
        const back = i - RATE * (0.011 + 0.0022 * Math.sin(start + (2 * Math.PI * times * i) / RATE));
        const whole = Math.floor(back);
        const copy = whole < 0 ? 0 : side[whole]! + (back - whole) * (side[whole + 1]! - side[whole]!);
        return value + amount * copy;
      });
    return { left: late(left, 0), right: late(right, 2.1) };
  };

/** Tape-like soft saturation. */
export const warmth =
  (drive: number): Effect =>
  ({ left, right }) => {
    const round = (value: number) => Math.tanh(value * drive) / drive;
    return { left: left.map(round), right: right.map(round) };
  };

/** A high shelf: boosts or cuts everything above `hz`. */
export const tilt =
  (hz: number, db: number): Effect =>
  (sound) =>
    eachSide(sound, (side) => through(side, highShelf(hz, db)));

export const chain =
  (...effects: Effect[]): Effect =>
  (sound) =>
    effects.reduce((now, effect) => effect(now), sound);
