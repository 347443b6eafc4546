import { between } from '../core/dice';
import { dying, hit, hump } from '../core/envelope';
import { bandpass, highpass, lowpass, through } from '../core/filters';
import { noise } from '../core/noise';
import { ringing } from '../core/ringing';
import { RATE, scaled, shaped, signal, sum } from '../core/signal';
import type { Instrument } from './note';

/** A short, round kick drum, with a felt beater's click that small speakers can reproduce. */
export const kick: Instrument = ({ force, roll }) => {
  let phase = 0;
  const drum = signal(0.32, (time) => {
    phase += (2 * Math.PI * (48 + 62 * dying(time, 0.018))) / RATE;
    return Math.sin(phase) * hit(time, 0.002, 0.055);
  });
  const felt = shaped(through(noise(0.04, roll), lowpass(900), lowpass(900)), (time) => dying(time, 0.006));
  return scaled(sum(drum, scaled(felt, 0.7)), force);
};

/** Wire brush on a snare: a burst of noise and a little of the drum's own tone. */
export const brush: Instrument = ({ force, roll }) => {
  const length = 0.1 + 0.12 * force;
  const wires = shaped(
    through(noise(length + 0.1, roll), bandpass(between(roll, 1900, 2300), 0.5), lowpass(5200)),
    (time) => hit(time, 0.006, length * 0.22),
  );
  const skin = ringing(0.16, [
    { hz: 186, gain: 0.34, fade: 0.14 },
    { hz: 318, gain: 0.16, fade: 0.08 },
  ]);
  return scaled(
    sum(
      wires,
      shaped(skin, (time) => hit(time, 0.003, 0.2)),
    ),
    force,
  );
};

/** The brush drawn in a circle over the drum. */
export const stir: Instrument = ({ seconds, force, roll }) =>
  shaped(
    through(noise(seconds, roll), bandpass(1900, 0.6), highpass(600), lowpass(4600)),
    (time) => 0.5 * force * hump(time / seconds, 0.62),
  );

export const hat: Instrument = ({ seconds, force, roll }) => {
  const half = seconds > 0.25 ? 0.05 : between(roll, 0.011, 0.017);
  const metal = through(noise(half * 8, roll), bandpass(5200, 0.9), highpass(2600), lowpass(7000));
  return shaped(metal, (time) => force * hit(time, 0.0015, half));
};

export const shaker: Instrument = ({ force, roll }) =>
  shaped(
    through(noise(0.11, roll), bandpass(between(roll, 4000, 4500), 0.8), lowpass(6500)),
    (time) => force * hump(time / 0.11, 0.4),
  );

/** The stick laid across the drum and knocked on its rim. */
export const rim: Instrument = ({ force, roll }) =>
  shaped(
    ringing(0.12, [
      { hz: between(roll, 780, 800), gain: 0.6, fade: 0.07 },
      { hz: 1640, gain: 0.3, fade: 0.04 },
      { hz: 420, gain: 0.35, fade: 0.06 },
    ]),
    (time) => force * hit(time, 0.001, 0.1),
  );
