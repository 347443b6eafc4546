import { bell, marimba, vibes, woodblocks } from '../instruments/bells';
import { brush, kick, rim } from '../instruments/drums';
import { electricPiano } from '../instruments/electricPiano';
import { pad } from '../instruments/pad';
import { bass, harp } from '../instruments/strings';
import { chorus } from '../mix/effects';
import { HALL } from '../mix/room';
import { scene } from '../score/scene';
import { drop } from './coins';

/** Pads with a short release for passing chords, and a long one for the last. */
const passing = pad({ attack: 0.15, release: 0.3 });
const last = pad({ attack: 0.15, release: 2 });

const rest = (steps: number) => '. '.repeat(steps);
const ring = (what: string, steps: number) => `${what}${' -'.repeat(steps - 1)} `;

const RISING = 'F4? G4? Bb4? C5 D5 F5 G5 Bb5';

export const winSmall = () => {
  const { part, channel, roll, mixdown } = scene({ seconds: 1.25, seed: 20, feel: { step: 0.085, loose: 0.003 } });
  part(marimba, 'D5 F5 Bb5 . D6? .', { gain: 0.8, room: 0.15 });
  part(bell, '. . Bb5? - D6? - - -', { gain: 0.3, room: 0.25 });
  part(electricPiano, ring('Bb3+D4', 12), { gain: 0.22, room: 0.2 });
  drop(channel({ gain: 0.08, room: 0.2 }), roll(), { from: 0.2, to: 0.55, count: 3 });
  return mixdown();
};

export const winBig = () => {
  const feel = { step: 0.125, loose: 0.005 };
  const { part, channel, roll, mixdown } = scene({ seconds: 4.6, seed: 21, room: HALL, feel });
  const comping = { gain: 0.14, roll: 0.006, effect: chorus(0.35) };
  part(electricPiano, `Ebmaj9! - . Ebmaj9 - . F13! - - . F13 . ${ring('Bb!', 24)}`, comping);
  part(bass, `Eb2! - . Eb2 - . F2! - - . F2 A2? ${ring('Bb1!', 20)}`, { gain: 0.4, room: 0.05 });
  part(bell, 'G5 . F5? G5 - Bb5 A5 - F5? A5 - C6 Bb5! - - - . F6? . D6? . Bb5? - -', { gain: 0.34, room: 0.25 });
  part(vibes, 'Bb4 - - D5 - - C5 - - F5 - - D5+F5', { gain: 0.28, room: 0.3 });
  part(passing, ring('Ebmaj9', 6) + ring('F13', 6), { gain: 0.13, room: 0.4 });
  part(last, rest(12) + ring('Bb', 6), { gain: 0.13, room: 0.4 });
  part(kick, 'x! . . x? . . x! . . x? . . x! .', { gain: 0.45, room: 0.08 });
  part(brush, '. . x . . x? . . x . x? x x! .', { gain: 0.7, room: 0.15 });
  drop(channel({ gain: 0.1, room: 0.25 }), roll(), { from: 1.5, to: 3.5, count: 18 });
  return mixdown();
};

/** A light patter while an amount counts up. Each note ends before the next, so the seam is inaudible. */
export const winCount = () => {
  const feel = { step: 0.09, start: 0.004 };
  const { part, channel, roll, mixdown } = scene({ seconds: 16 * feel.step, loop: true, seed: 22, feel });
  part(woodblocks, 'Bb4 F5? D5 F5? Bb4 G5? D5 F5? C5 F5? D5 G5? C5 F5? D5 .', { gain: 0.6, room: 0.04 });
  drop(channel({ gain: 0.14, room: 0.04 }), roll(), { from: 0.006, to: 1.25, count: 8, fade: 0.09 });
  return mixdown();
};

export const bonus = () => {
  const feel = { step: 0.11, loose: 0.005 };
  const { part, channel, roll, mixdown } = scene({ seconds: 4.2, seed: 23, room: HALL, feel });
  const chords = rest(4) + ring('Gm9', 4) + ring('Ebmaj9', 4) + ring('F9sus', 4);
  const roots = rest(4) + ring('G1', 4) + ring('Eb2', 4) + ring('F2', 4);
  part(harp, RISING, { step: 0.052, gain: 0.45, room: 0.3 });
  part(electricPiano, chords + ring('Bb!', 22), { gain: 0.14, roll: 0.012 });
  part(bass, roots + ring('Bb1!', 20), { gain: 0.4, room: 0.05 });
  part(passing, chords, { gain: 0.15, room: 0.4 });
  part(last, rest(16) + ring('Bb', 6), { gain: 0.15, room: 0.4 });
  part(bell, `${rest(4)} D5 . F5 . G5 . Bb5 . C6 . F5 . D6! - - Bb5? - F5? - - -`, { gain: 0.38, room: 0.3 });
  part(kick, `${rest(4)} x ${rest(11)} x!`, { gain: 0.5, room: 0.2 });
  drop(channel({ gain: 0.08, room: 0.3 }), roll(), { from: 1.8, to: 3.2, count: 11 });
  return mixdown();
};

export const featureComplete = () => {
  const { part, mixdown } = scene({ seconds: 2.3, seed: 24, room: HALL, feel: { step: 0.1, loose: 0.004 } });
  part(marimba, 'F4 . Bb4 C5 D5 . F5 .', { gain: 0.7, room: 0.15 });
  part(electricPiano, `F9sus - - - . . ${ring('Bb!', 16)}`, { gain: 0.15, roll: 0.008 });
  part(bass, `F2 - - - . . ${ring('Bb1!', 14)}`, { gain: 0.35, room: 0.05 });
  part(bell, '. . . . . . F5 - Bb5? - - -', { gain: 0.34, room: 0.25 });
  return mixdown();
};

/** A latch click, then a rising harp and bells. */
export const unlocked = () => {
  const { part, mixdown } = scene({ seconds: 2.4, seed: 25, room: HALL, feel: { step: 0.06, loose: 0.003 } });
  part(rim, 'x x! .', { gain: 0.9, room: 0.1 });
  part(kick, '. x .', { gain: 0.5, room: 0.1 });
  part(harp, rest(4) + RISING, { step: 0.05, gain: 0.42, room: 0.3 });
  part(bell, `${rest(10)} D6 - Bb5? - F5? - - -`, { gain: 0.36, room: 0.3 });
  part(last, rest(4) + ring('Bb', 6), { gain: 0.16, room: 0.4 });
  return mixdown();
};

export const freeGames = () => {
  const feel = { step: 0.125, loose: 0.006 };
  const { part, mixdown } = scene({ seconds: 4, seed: 26, room: HALL, feel });
  const waves = 'Ab3 C4 F4? Bb4 C5 F5? Bb5 C6? . . . . Bb3 D4 F4? A4 C5 D5? F5 A5? D6';
  part(harp, waves, { step: feel.step / 1.5, gain: 0.42, room: 0.3 });
  part(passing, ring('Ab13', 8), { gain: 0.18, room: 0.4 });
  part(last, rest(8) + ring('Bbmaj9', 7), { gain: 0.18, room: 0.4 });
  part(vibes, 'C5 - - - F5 - - - D5+A5 - - - - - F5? - - - -', { gain: 0.34, room: 0.35 });
  part(bell, `${rest(8)} D6 - . A5? - . F5? - - - -`, { gain: 0.26, room: 0.35 });
  part(bass, ring('Ab1', 8) + ring('Bb1!', 16), { gain: 0.36, room: 0.05 });
  return mixdown();
};
