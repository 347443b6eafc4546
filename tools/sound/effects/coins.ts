import { between, type Dice, pick } from '../core/dice';
import { bell } from '../instruments/bells';
import { bounces, coin } from '../instruments/coins';
import type { Put } from '../mix/mixer';
import { scene } from '../score/scene';

/** Coins are tuned near notes of the lobby music (B flat, C, D, F), so that they never clash with it. */
const RINGS = [1864.7, 2093, 2349.3, 2793.8];

/** `count` coins dropped one after another between two moments. */
export const drop = (put: Put, roll: Dice, { from = 0, to = 1, count = 8, force = 1, fade = 0.24 }) => {
  for (let i = 0; i < count; i++) {
    const at = from + ((to - from) * (i + (i ? between(roll, -0.3, 0.3) : 0))) / count;
    const hz = pick(roll, RINGS);
    const pan = between(roll, -0.55, 0.55);
    for (const touch of bounces(roll))
      put(coin(roll, { hz, force: force * touch.force * between(roll, 0.6, 1), fade }), { at: at + touch.at, pan });
  }
};

export const coinsWithBell = () => {
  const { part, channel, roll, mixdown } = scene({ seconds: 1.08, seed: 10, feel: { step: 0.12 } });
  drop(channel({ gain: 0.55, room: 0.12 }), roll(), { to: 0.86, count: 9 });
  part(bell, 'F5 . Bb5? . D5? . F5? .', { gain: 0.26, room: 0.15 });
  return mixdown();
};

export const coinsEnd = () => {
  const { part, channel, roll, mixdown } = scene({ seconds: 1.7, seed: 11, feel: { step: 0.07 } });
  drop(channel({ gain: 0.55, room: 0.15 }), roll(), { to: 0.3, count: 3 });
  part(bell, 'Bb5 D6? F6? - - -', { gain: 0.4, room: 0.25 });
  part(bell, 'Bb4? - - -', { gain: 0.3, room: 0.25 });
  return mixdown();
};
