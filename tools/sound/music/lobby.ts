import { vibes } from '../instruments/bells';
import { brush, hat, kick, rim, shaker, stir } from '../instruments/drums';
import { electricPiano } from '../instruments/electricPiano';
import { pad } from '../instruments/pad';
import { bass, guitar } from '../instruments/strings';
import { chain, chorus, drift, tilt, warmth } from '../mix/effects';
import { scene } from '../score/scene';
import { BARS, SCORE } from './lobbyScore';

const BEATS_PER_MINUTE = 90;
const STEP = 60 / BEATS_PER_MINUTE / 4;

const octaveLower = (score: string) => score.replace(/\d/g, (octave) => String(Number(octave) - 1));

export const lobby = () => {
  const { part, mixdown } = scene({
    seconds: BARS * 16 * STEP,
    loop: true,
    seed: 4,
    /** The file starts in the silence before the first beat. */
    feel: { step: STEP, start: 0.24, swing: 0.17, loose: 0.007 },
  });

  const suitcase = chain(tilt(900, 8), chorus(0.4, 0.6), drift(4.3, 0.2));
  part(electricPiano, SCORE.piano, { gain: 0.135, room: 0.26, effect: suitcase, roll: 0.007, behind: 0.004 });
  const cloud = pad({ attack: 0.4, release: 0.45, bright: 1500 });
  part(cloud, SCORE.pad, { gain: 0.14, room: 0.4, effect: chorus(0.5, 0.3), legato: 1 });
  const amplifier = chain(tilt(280, 5), warmth(2));
  part(bass, SCORE.bass, { gain: 0.62, room: 0.03, effect: amplifier, behind: 0.007, loose: 0.005 });

  const singing = { gain: 0.36, room: 0.35, effect: tilt(1200, 3), loose: 0.01 };
  part(guitar, SCORE.guitar, { ...singing, behind: 0.014, pan: -0.22 });
  part(guitar, octaveLower(SCORE.guitar), { ...singing, gain: 0.16, behind: 0.019, pan: -0.3 });
  part(guitar, SCORE.chops, { gain: 0.21, legato: 0.3, roll: 0.005, pan: -0.45 });
  part(vibes, SCORE.vibes, { gain: 0.29, room: 0.4, behind: 0.012, loose: 0.012, pan: 0.25 });

  const tight = { room: 0.12, loose: 0.005 };
  part(kick, SCORE.kick, { ...tight, gain: 0.4, loose: 0.003 });
  part(brush, SCORE.brush, { ...tight, gain: 0.78, behind: 0.006, pan: 0.08 });
  part(stir, SCORE.stir, { ...tight, gain: 0.24, pan: 0.15 });
  part(hat, SCORE.hat, { ...tight, gain: 0.62, pan: 0.35 });
  part(rim, SCORE.rim, { ...tight, gain: 0.75, pan: -0.12 });
  part(shaker, SCORE.shaker, { ...tight, gain: 0.22, pan: -0.4 });
  return mixdown();
};
