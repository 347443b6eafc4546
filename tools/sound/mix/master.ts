import { smooth } from '../core/envelope';
import { highpass, highShelf, lowpass, through } from '../core/filters';
import { around, eachSide, RATE, samples, type Stereo } from '../core/signal';
import { loudestMoment, loudness } from './loudness';

const CEILING = 10 ** (-4.6 / 20);
const LOOK = samples(0.004);

/** A look-ahead limiter: lowers the gain a few milliseconds before a peak, so that nothing clips. */
const limit = ({ left, right }: Stereo): Stereo => {
  const { length } = left;
  const at = (i: number) => ((i % length) + length) % length;
  const wanted = left.map((value, i) => Math.min(1, CEILING / Math.max(Math.abs(value), Math.abs(right[i]!), 1e-9)));
  const lowest = new Float32Array(length).fill(1);
  wanted.forEach((gain, i) => {
    if (gain < 1) for (let k = -LOOK; k <= LOOK; k++) lowest[at(i + k)] = Math.min(lowest[at(i + k)]!, gain);
  });
  const gains = new Float32Array(length);
  let total = 0;
  for (let k = -LOOK; k < LOOK; k++) total += lowest[at(k)]!;
  for (let i = 0; i < length; i++) {
    gains[i] = total / (2 * LOOK);
    total += lowest[at(i + LOOK)]! - lowest[at(i - LOOK)]!;
  }
  return { left: left.map((value, i) => value * gains[i]!), right: right.map((value, i) => value * gains[i]!) };
};

/** Fades out the tail: the last fifth of a long sound, the last twentieth of a short one. */
const closing = (sound: Stereo) =>
  eachSide(sound, (side) => {
    const fade = side.length / (side.length > RATE ? 5 : 20);
    return side.map((value, i) => value * smooth((side.length - i) / fade));
  });

/** Softens the highs, normalises to `level` in LUFS and limits the peaks. */
export const master = (sound: Stereo, { level, loop }: { level: number; loop: boolean }): Stereo => {
  const tone = (long: Stereo) =>
    eachSide(long, (side) => through(side, highpass(32), highShelf(5600, -4), lowpass(11000)));
  const soft = loop ? around(sound, 0.5, tone) : closing(tone(sound));
  const now = loop ? loudness(soft) : loudestMoment(soft);
  const gain = 10 ** ((level - now) / 20);
  return limit(eachSide(soft, (side) => side.map((value) => value * gain)));
};
