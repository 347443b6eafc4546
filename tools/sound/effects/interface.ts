import { dice } from '../core/dice';
import { dying, hump, smooth } from '../core/envelope';
import { lowpass, through } from '../core/filters';
import { noise } from '../core/noise';
import { ringing } from '../core/ringing';
import { eachSide, scaled, shaped, type Stereo, sum } from '../core/signal';
import { air } from '../instruments/air';
import { bell, marimba } from '../instruments/bells';
import { mixer } from '../mix/mixer';
import { scene } from '../score/scene';

/** A fingertip on felt-covered wood. */
const tap = (hz: number, seed: number) => {
  const wood = ringing(0.11, [
    { hz, gain: 0.6, fade: 0.07 },
    { hz: hz * 2.07, gain: 0.25, fade: 0.03 },
    { hz: hz / 2, gain: 0.5, fade: 0.09 },
  ]);
  const felt = shaped(through(noise(0.03, dice(seed)), lowpass(2400)), (time) => dying(time, 0.002));
  return shaped(sum(wood, scaled(felt, 0.5)), (time) => smooth(time / 0.0015) * (1 - smooth((time - 0.07) / 0.04)));
};

export const click = () => {
  const { channel, mixdown } = mixer({ seconds: 0.16 });
  channel({ room: 0.05 })(tap(640, 1));
  return mixdown();
};

export const bet = () => {
  const { part, channel, mixdown } = scene({ seconds: 0.4, seed: 2 });
  channel({ room: 0.08 })(tap(520, 2), { gain: 0.7 });
  part(marimba, 'F5', { gain: 0.5, room: 0.12 });
  part(marimba, '. Bb5?', { gain: 0.5, room: 0.12, step: 0.05 });
  return mixdown();
};

export const alert = () => {
  const { part, mixdown } = scene({ seconds: 1.3, seed: 3, feel: { step: 0.13 } });
  part(marimba, 'F5 . Bb5 . . .', { gain: 0.9, room: 0.15 });
  part(bell, 'F5? . Bb5 - - -', { gain: 0.35, room: 0.2 });
  part(bell, '. . D5? - - -', { gain: 0.3, room: 0.2 });
  return mixdown();
};

export const swish = () => {
  const seconds = 0.42;
  const { channel, mixdown } = mixer({ seconds });
  const put = channel({ room: 0.06 });
  const edges = (position: number) => smooth(position / 0.01) * smooth((1 - position) / 0.01);
  for (const side of [-1, 1]) {
    const breath = air(
      dice(20 + side),
      seconds,
      (position) => 420 * 5.2 ** smooth(position),
      (position) => edges(position) * (0.1 + 0.9 * hump(position, 0.58)),
    );
    put(breath, { pan: 0.7 * side });
  }
  return mixdown();
};

export const reversed = (sound: Stereo) => eachSide(sound, (side) => side.slice().toReversed());
