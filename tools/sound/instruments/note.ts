import type { Dice } from '../core/dice';
import type { Mono } from '../core/signal';

/** A note to play: pitch in hertz, duration, and velocity (`force`, 0 to 1). */
export type Note = { hz: number; seconds: number; force: number; roll: Dice };

/** Renders a note, including its release tail. */
export type Instrument = (note: Note) => Mono;

/** The note's pitch, randomly detuned by up to `cents`. */
export const detuned = ({ hz, roll }: Note, cents: number) => hz * 2 ** (((roll() * 2 - 1) * cents) / 1200);
