import { noise } from '../core/noise';
import { dying, held } from '../core/envelope';
import { lowpass, through } from '../core/filters';
import { ringing } from '../core/ringing';
import { scaled, shaped, sum } from '../core/signal';
import { detuned, type Instrument } from './note';

type Plucked = {
  /** The pluck position, as a fraction of the string: nearer to 0 sounds thinner. */
  finger: number;
  /** Partials above this frequency, in hertz, are attenuated. */
  bright: number;
  /** Seconds until the lowest partial is gone. */
  sustain: number;
  /** The sound of the finger itself. */
  touch: number;
  release: number;
};

const plucked =
  ({ finger, bright, sustain, touch, release }: Plucked): Instrument =>
  (note) => {
    const { force, seconds, roll } = note;
    const hz = detuned(note, 2);
    const top = bright * (0.5 + 0.8 * force);
    const partials = Array.from({ length: 24 }, (_, i) => i + 1).map((n) => ({
      hz: hz * n * Math.sqrt(1 + 0.00012 * n * n),
      gain: Math.sin(Math.PI * n * finger) / n / (1 + ((n * hz) / top) ** 2),
      fade: sustain / (1 + 0.22 * (n - 1) + ((n * hz) / 2600) ** 2),
    }));
    const string = ringing(seconds + release, partials);
    const skin = through(noise(0.05, roll), lowpass(bright * 1.2), lowpass(bright * 1.2));
    return shaped(
      sum(
        string,
        scaled(
          shaped(skin, (time) => dying(time, 0.006)),
          touch,
        ),
      ),
      (time) => force * held(time, 0.003, seconds, release),
    );
  };

export const bass = plucked({ finger: 0.16, bright: 850, sustain: 3.2, touch: 0.5, release: 0.07 });
export const guitar = plucked({ finger: 0.27, bright: 2200, sustain: 2.6, touch: 0.25, release: 0.12 });
export const harp = plucked({ finger: 0.42, bright: 1500, sustain: 2.8, touch: 0.08, release: 0.9 });
