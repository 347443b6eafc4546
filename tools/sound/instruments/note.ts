import type { Dice } from '../core/dice';
import type { Mono } from '../core/signal';

/** What a player is asked for: pitch in hertz, how long it is held, how strongly (0 to 1). */
export type Note = { hz: number; seconds: number; force: number; roll: Dice };

/** An instrument turns a note into sound, including what still rings after it was let go. */
export type Instrument = (note: Note) => Mono;

/** A few hundredths of a semitone off, as on any real instrument. */
export const detuned = ({ hz, roll }: Note, cents: number) => hz * 2 ** (((roll() * 2 - 1) * cents) / 1200);
