import { between, type Dice } from '../core/dice';
import { smooth } from '../core/envelope';
import { ringing } from '../core/ringing';
import { type Mono, shaped } from '../core/signal';

/** Partials of a thin round plate. */
const PLATE = [
  [1, 1],
  [1.71, 0.6],
  [2.33, 0.3],
] as const;

/** One coin touching another; small coins are higher. */
export const coin = (roll: Dice, { hz = 2100, force = 1, fade = 0.28 } = {}): Mono => {
  const size = hz * between(roll, 0.985, 1.015);
  const partials = PLATE.map(([ratio, gain]) => ({
    hz: size * ratio * between(roll, 0.99, 1.01),
    gain: (gain * force * between(roll, 0.6, 1)) / (1 + ((size * ratio) / 4200) ** 3),
    fade: fade / ratio,
  }));
  return shaped(ringing(fade * 1.1, partials), (time) => smooth(time / 0.0012));
};

/** The times and forces of a dropped coin's bounces, each shorter and softer than the one before. */
export const bounces = (roll: Dice, first = 0.09) => {
  const touches = [{ at: 0, force: 1 }];
  let [at, gap, force] = [0, first * between(roll, 0.8, 1.2), 1];
  while (gap > 0.018) {
    at += gap;
    force *= 0.55;
    gap *= between(roll, 0.5, 0.68);
    touches.push({ at, force });
  }
  return touches;
};
