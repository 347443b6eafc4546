import { type Dice, wobble } from '../core/dice';
import type { Instrument } from '../instruments/note';
import type { Put } from '../mix/mixer';
import { hertz, keys } from './harmony';
import { read } from './notation';

export type Feel = {
  /** Seconds of one step. */
  step: number;
  /** Seconds before the first step. */
  start?: number;
  /** Every second step is delayed by this fraction of a step. */
  swing?: number;
  /** The random timing error, and the constant lag behind the beat, in seconds. */
  loose?: number;
  behind?: number;
  /** Seconds between the lowest and the next note of a chord. */
  roll?: number;
  /** The fraction of its written length that a note is held. */
  legato?: number;
  pan?: number;
};

/** Plays a score on an instrument. A single lower-case letter, as in drum patterns, is an unpitched hit. */
export const play = (put: Put, instrument: Instrument, score: string, feel: Feel, dice: Dice) => {
  const { step, start = 0, swing = 0, loose = 0, behind = 0, roll = 0, legato = 0.92, pan = 0 } = feel;
  for (const { step: number, steps, what, force } of read(score)) {
    const late = number % 2 ? swing * step : 0;
    const beat = start + number * step + late + behind + loose * wobble(dice);
    const pitches = /^[a-z]$/.test(what) ? [60] : keys(what);
    pitches.forEach((pitch, i) => {
      const touched = Math.min(1, Math.max(0.08, force * (1 + 0.16 * wobble(dice))));
      const sound = instrument({ hz: hertz(pitch), seconds: steps * step * legato, force: touched, roll: dice });
      const at = Math.max(0, beat + i * roll * (0.7 + 0.6 * dice()));
      put(sound, { at, pan: pan + (i - (pitches.length - 1) / 2) * 0.08 });
    });
  }
};
