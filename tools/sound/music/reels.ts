import { marimba } from '../instruments/bells';
import { brush, kick, rim, shaker } from '../instruments/drums';
import { electricPiano } from '../instruments/electricPiano';
import { pad } from '../instruments/pad';
import { bass } from '../instruments/strings';
import { chain, chorus, tilt, warmth } from '../mix/effects';
import { scene } from '../score/scene';

const BEATS_PER_MINUTE = 112;
const STEP = 60 / BEATS_PER_MINUTE / 4;

const CHORDS = 'Bb69 Gm9 Ebmaj9 F9sus Bb69 Gm9 Cm9 F13 Ebmaj9 Dm11 Cm9 F9sus'.split(' ');

/** One line per bar: a short running tune whose phrases end in rests, leaving room for the reels' sounds. */
const MARIMBA = `
  F5 . D5 . Bb4 . D5 F5? . G5 . F5 . D5? . .
  D5 . Bb4 . G4 . Bb4 D5? . F5 . D5 . Bb4? . .
  G5 . F5 . D5 . Bb4 D5? . F5 . G5 . Bb5? . .
  C6 . . Bb5? . . G5 . F5 . . G5? . . . .
  F5 . D5 . Bb4 . D5 F5? . G5 . Bb5 . G5? . .
  F5 . D5 . Bb4 . G4 Bb4? . D5 . F5 . D5? . .
  Eb5 . G5 . Bb5 . G5 Eb5? . D5 . Eb5 . G5? . .
  A5 . . G5? . . F5 . Eb5 . . D5? . . . .
  Bb4 . D5? . F5 . G5? . Bb5 . . . . . G5? .
  A5 . F5? . D5 . C5? . A4 . . . . . D5? .
  Eb5 . D5? . C5 . Bb4? . G4 . . . . . C5? .
  F5 . . G5? . . F5 . . . . . . . . .`;

const BASS: Record<string, string> = {
  Bb69: 'Bb1! - - . . . Bb1? . F2 - . . D2? . F2? .',
  Gm9: 'G1! - - . . . G1? . D2 - . . Bb1? . D2? .',
  Ebmaj9: 'Eb2! - - . . . Eb2? . Bb1 - . . G1? . Bb1? .',
  F9sus: 'F1! - - . . . F2? . C2 - . . F2? . C2? .',
  Cm9: 'C2! - - . . . C2? . G1 - . . Eb2? . G1? .',
  F13: 'F1! - - . . . F2? . C2 - . . A1? . C2? .',
  Dm11: 'D2! - - . . . D2? . A1 - . . F1? . A1? .',
};

const bars = (text: string) =>
  text
    .trim()
    .split(/\s*\n\s*/)
    .join(' | ');
const everyBar = (pattern: string) => CHORDS.map((chord) => pattern.replaceAll('x', chord)).join(' | ');
/** The last bar ends in a rest, where the loop restarts. */
const breath = (bar: string) => `${bar.split(' ').slice(0, 6).join(' ')}${' .'.repeat(10)}`;
const tillTheBreath = (lines: string[]) => [...lines.slice(0, -1), breath(lines.at(-1)!)].join(' | ');
const drums = (pattern: string) => tillTheBreath(CHORDS.map(() => pattern));

/** For the slot games: light and quick, below the sounds of the reels. */
export const reels = () => {
  const { part, mixdown } = scene({
    seconds: CHORDS.length * 16 * STEP,
    loop: true,
    seed: 71,
    feel: { step: STEP, start: 0.12, swing: 0.1, loose: 0.005 },
  });
  part(marimba, bars(MARIMBA), { gain: 0.5, room: 0.22, pan: 0.15 });
  part(electricPiano, everyBar('x? - . . . . x? . . . . . x? - . .'), { gain: 0.09, room: 0.25, pan: -0.2 });
  const cloud = pad({ attack: 0.5, release: 0.5, bright: 1300 });
  part(cloud, everyBar(`x?${' -'.repeat(15)}`), { gain: 0.1, room: 0.4, effect: chorus(0.5, 0.3), legato: 1 });
  part(bass, tillTheBreath(CHORDS.map((chord) => BASS[chord]!)), {
    gain: 0.5,
    effect: chain(tilt(280, 4), warmth(1.6)),
  });
  part(kick, drums('x . . . . . . . x? . . x? . . . .'), { gain: 0.3, room: 0.1 });
  part(brush, drums('. . . . x . . . . . . . x . . x?'), { gain: 0.5, room: 0.12, pan: 0.08 });
  part(rim, drums('. . . . . . . x? . . x? . . . . .'), { gain: 0.4, room: 0.15, pan: -0.3 });
  part(shaker, drums('x? . x x? x? . x x? x? . x x? x? . x x?'), { gain: 0.3, room: 0.1, pan: 0.35 });
  return mixdown();
};
