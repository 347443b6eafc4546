import { between } from '../core/dice';
import { held } from '../core/envelope';
import { type Partial, ringing } from '../core/ringing';
import { shaped } from '../core/signal';
import type { Instrument } from './note';

const HARMONICS = [1, 2, 3, 4, 5, 6, 7, 8];

/** Three slightly detuned voices per note. High harmonics are rolled off so that it never hisses. */
export const pad =
  ({ attack = 0.7, release = 1.1, bright = 900 } = {}): Instrument =>
  ({ hz, seconds, force, roll }) => {
    const strings = [-5, 0.8, 5.5].flatMap((cents): Partial[] =>
      HARMONICS.map((n) => ({
        hz: hz * n * 2 ** ((cents + between(roll, -1, 1)) / 1200),
        gain: (0.2 * force) / (n * (1 + ((n * hz) / bright) ** 2)),
        fade: 60,
      })),
    );
    return shaped(ringing(seconds + release, strings), (time) => held(time, attack, seconds, release));
  };
