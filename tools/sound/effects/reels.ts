import { dice } from '../core/dice';
import { smooth } from '../core/envelope';
import { air } from '../instruments/air';
import { marimba, woodblocks } from '../instruments/bells';
import { kick, rim } from '../instruments/drums';
import { electricPiano } from '../instruments/electricPiano';
import { pad } from '../instruments/pad';
import { scene } from '../score/scene';

const TICK = 0.075;

/**
 * The spinning reels. Each tick has a puff of noise that ends before the next, so the seam sounds like any other gap.
 */
export const reelSpin = () => {
  const { part, channel, mixdown } = scene({
    seconds: 32 * TICK,
    loop: true,
    seed: 30,
    feel: { step: TICK, start: 0.004 },
  });
  part(woodblocks, 'Bb3 F4? G4? F4? Bb3 F4? Bb4? F4? C4 G4? Bb4? G4? C4 G4? F4? G4?', { gain: 0.5, room: 0.03 });
  part(woodblocks, `${'. '.repeat(16)} Bb3 F4? G4? F4? D4 F4? Bb4? F4? C4 F4? A4? F4? C4 F4? G4? .`, {
    gain: 0.5,
    room: 0.03,
  });
  const wind = channel({ gain: 0.5, room: 0.03 });
  for (let i = 0; i < 32; i++) {
    const puff = air(
      dice(300 + i),
      TICK,
      () => 900 + 120 * (i % 4),
      (position) => smooth(position / 0.12) * smooth((1 - position) / 0.6),
      0.9,
    );
    wind(puff, { at: i * TICK + 0.004, pan: 0.3 * Math.sin(i) });
  }
  return mixdown();
};

export const reelStop = () => {
  const { part, mixdown } = scene({ seconds: 0.42, seed: 31, feel: { step: 0.03 } });
  part(kick, 'x!', { gain: 0.4, room: 0.1 });
  part(rim, 'x! x?', { gain: 1.3, room: 0.12 });
  part(marimba, 'Bb3+F4', { gain: 0.45, room: 0.12 });
  return mixdown();
};

/** Suspense: the notes speed up and the chord never resolves. */
export const nearWin = () => {
  const { part, channel, mixdown } = scene({ seconds: 2.4, seed: 32, feel: { step: 0.1 } });
  part(pad({ attack: 1.5, release: 0.3 }), `F9sus ${'- '.repeat(19)}`, { gain: 0.22, room: 0.35 });
  part(electricPiano, 'C4? . . C4? . . C4 . Eb4? . Eb4 . F4? F4 F4 G4 G4 Bb4 Bb4 C5!', { gain: 0.3, room: 0.2 });
  part(marimba, 'C5? . . C5? . . C5? . Eb5? . Eb5? . F5? F5 F5 G5 G5 Bb5 Bb5 C6', { gain: 0.5, room: 0.2 });
  const rising = (position: number) =>
    smooth(position / 0.002) * (0.05 + 0.9 * position ** 2) * (1 - smooth((position - 0.93) / 0.07));
  const wind = air(dice(33), 2.05, (position) => 500 * 4 ** position, rising);
  channel({ gain: 0.22, room: 0.2 })(wind);
  return mixdown();
};
