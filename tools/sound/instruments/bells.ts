import { smooth } from '../core/envelope';
import { ringing } from '../core/ringing';
import { shaped } from '../core/signal';
import { detuned, type Instrument } from './note';

type Bar = {
  /** Pitch, loudness and length of each partial, relative to the first. */
  partials: readonly (readonly [ratio: number, gain: number, fade: number])[];
  fade: number;
  /** Depth of a slow tremolo. */
  tremble: number;
  softness: number;
};

/** A weak, slightly detuned copy of each partial adds the beating of a real bar. */
const SHIMMER = [
  [1, 0.85],
  [1.0016, 0.15],
] as const;

const bar =
  ({ partials, fade, tremble, softness }: Bar): Instrument =>
  (note) => {
    const hz = detuned(note, 2);
    const { force, roll } = note;
    const long = fade * (700 / hz) ** 0.35;
    const start = roll() * 6;
    const tone = ringing(
      long * 0.9,
      partials.flatMap(([ratio, gain, length]) =>
        SHIMMER.map(([beat, part]) => ({
          hz: hz * ratio * beat,
          gain: (part * gain * force * (ratio > 1 ? 0.4 + 0.6 * force : 1)) / (1 + (hz * ratio) / 4200),
          fade: long * length,
        })),
      ),
    );
    return shaped(
      tone,
      (time) =>
        smooth(time / softness) *
        (1 - tremble * (0.5 + 0.5 * Math.sin(start + 2 * Math.PI * 4.6 * time))) *
        (1 - smooth(time / (long * 0.9))) ** 0.25,
    );
  };

const VIBES = [
  [1, 1, 1],
  [2.01, 0.1, 0.5],
  [3.98, 0.3, 0.3],
  [9.1, 0.05, 0.05],
] as const;
const BELL = [
  [1, 1, 1],
  [2.003, 0.42, 0.7],
  [3.01, 0.2, 0.42],
  [4.17, 0.1, 0.25],
  [5.43, 0.05, 0.14],
] as const;
const WOOD = [
  [1, 1, 1],
  [3.93, 0.22, 0.22],
] as const;

export const vibes = bar({ partials: VIBES, fade: 3.2, tremble: 0.3, softness: 0.004 });
export const bell = bar({ partials: BELL, fade: 2.2, tremble: 0, softness: 0.002 });
export const marimba = bar({ partials: WOOD, fade: 0.55, tremble: 0, softness: 0.003 });
/** So short that fast strokes never run into each other. */
export const woodblocks = bar({ partials: WOOD, fade: 0.2, tremble: 0, softness: 0.002 });
