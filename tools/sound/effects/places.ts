import { between } from '../core/dice';
import { smooth } from '../core/envelope';
import { eachSide, shaped, type Stereo } from '../core/signal';
import { bell, vibes } from '../instruments/bells';
import { voice } from '../instruments/crowd';
import { pad } from '../instruments/pad';
import { chorus } from '../mix/effects';
import { HALL } from '../mix/room';
import { scene } from '../score/scene';

/** Fades a loop down around its seam, to near silence for a few milliseconds. */
const breathing = (sound: Stereo, seconds: number) =>
  eachSide(sound, (side) =>
    shaped(side, (time) => {
      const away = Math.min(time, seconds - time);
      return (0.36 + 0.64 * smooth(away / 1.1)) * (0.06 + 0.94 * smooth(away / 0.02));
    }),
  );

/** Slow swelling chords with a few distant high notes. The seam is where a chord has faded. */
export const ambient = () => {
  const seconds = 24;
  const { part, mixdown } = scene({
    seconds,
    loop: true,
    seed: 50,
    room: HALL,
    feel: { step: 0.5, start: 0.3, loose: 0.04 },
  });
  const swell = pad({ attack: 2.2, release: 2.6, bright: 1400 });
  const slow = { room: 0.4, legato: 1, effect: chorus(0.4, 0.25) };
  const chord = (name: string, steps: number) => `${name}${' -'.repeat(steps - 1)} `;
  const chords = chord('Ebmaj9', 12) + chord('F3+Bb3+D4+G4', 12) + chord('Cm9', 12) + chord('F9sus', 8);
  const roots = chord('Eb3', 12) + chord('G2', 12) + chord('C3', 12) + chord('F2', 8);
  part(swell, chords, { ...slow, gain: 0.3 });
  part(swell, roots, { ...slow, gain: 0.26 });
  part(
    vibes,
    '. . . D5? - F5? - - . . . . . . . Bb4? - D5? - - - . . . . . . G5? - D5? - - . . . . . . . C5? - F5? - -',
    {
      gain: 0.22,
      room: 0.7,
    },
  );
  part(bell, '. . . . . . . . Bb5? . . . . . . . . . . F5? . . . . . . . . . . . . D6? . .', { gain: 0.08, room: 0.9 });
  return breathing(mixdown(), seconds);
};

/** Many distant voices make the background murmur; a few nearer ones add movement. */
const PEOPLE = [
  { count: 30, near: 0.28, far: [0.6, 1] },
  { count: 8, near: 0.55, far: [0.3, 0.6] },
] as const;

export const crowd = () => {
  const seconds = 20;
  const { part, channel, roll, mixdown } = scene({ seconds, loop: true, seed: 51, room: HALL });
  const hall = channel({ room: 0.5 });
  const chance = roll();
  for (const { count, near, far } of PEOPLE)
    for (let person = 0; person < count; person++) {
      const pitch = person % 2 ? between(chance, 95, 140) : between(chance, 175, 235);
      const pan = between(chance, -0.9, 0.9);
      for (let at = between(chance, 0, 3); at < seconds - 1; at += between(chance, 0.8, 4)) {
        const length = between(chance, 0.8, 2.6);
        const distance = between(chance, far[0], far[1]);
        hall(voice(chance, { seconds: length, pitch, distance }), { at, pan, gain: near * between(chance, 0.6, 1) });
        at += length;
      }
    }
  for (const at of [2.7, 6.4, 9.2, 13.1, 16.2]) {
    const laughter = {
      seconds: between(chance, 0.8, 1.4),
      pitch: between(chance, 140, 240),
      laughing: true,
      distance: 0.6,
    };
    hall(voice(chance, laughter), { at, pan: between(chance, -0.8, 0.8), gain: 0.5 });
  }
  /** Distant slot machines, too quiet to make out their notes. */
  part(bell, `${'. '.repeat(30)} Bb5? D6? F6? ${'. '.repeat(50)} F6? D6? F6? Bb5? ${'. '.repeat(42)} D6? F6? G6?`, {
    step: 0.14,
    gain: 0.05,
    room: 0.9,
  });
  return breathing(mixdown(), seconds);
};
