import type { Dice } from '../core/dice';
import { movingBand } from '../core/filters';
import { noise } from '../core/noise';
import { type Mono, RATE } from '../core/signal';

type Curve = (position: number) => number;

/** Band-passed noise whose frequency and level follow curves over its length (position 0 to 1). */
export const air = (roll: Dice, seconds: number, hz: Curve, force: Curve, narrow = 1.1): Mono => {
  const [first, second] = [movingBand(), movingBand()];
  return noise(seconds, roll).map((value, i) => {
    const position = i / (seconds * RATE);
    return second(first(value, hz(position), narrow), hz(position), narrow) * force(position) * 2;
  });
};
