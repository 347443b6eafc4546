import { highpass, lowpass, smear, through } from '../core/filters';
import { type Mono, RATE, samples, silence, type Stereo } from '../core/signal';

/** Reverb settings: `seconds` is the decay time, `dark` the damping frequency. */
export type Room = { seconds: number; dark: number; before: number };

export const LOUNGE: Room = { seconds: 1.3, dark: 3600, before: 0.008 };
export const HALL: Room = { seconds: 2.4, dark: 4200, before: 0.016 };

/** Eight delay lines of unrelated lengths that feed each other: a dense reverb without a pitch of its own. */
const ECHOES = [887, 1151, 1559, 1949, 2371, 2887, 3373, 3929];

export const reverb = ({ seconds, dark, before }: Room, dry: Stereo): Stereo => {
  const { length } = dry.left;
  const wet = silence(length);
  const lines = ECHOES.map((size) => new Float32Array(size));
  const keep = ECHOES.map((size) => 0.001 ** (size / RATE / seconds));
  const damp = 1 - Math.exp((-2 * Math.PI * dark) / RATE);
  const soft = new Float64Array(8);
  const places = new Int32Array(8);
  const lead = samples(before);
  const enter = (side: Mono, sizes: number[]) => through(side, highpass(180), ...sizes.map(smear));
  const input = { left: enter(dry.left, [113, 277, 571]), right: enter(dry.right, [127, 263, 599]) };
  for (let i = lead; i < length; i++) {
    let total = 0;
    for (let n = 0; n < 8; n++) {
      soft[n]! += damp * (lines[n]![places[n]!]! - soft[n]!);
      total += soft[n]!;
    }
    const [inLeft, inRight] = [input.left[i - lead]!, input.right[i - lead]!];
    for (let n = 0; n < 8; n++) {
      const back = (soft[n]! - total / 4) * keep[n]!;
      lines[n]![places[n]!] = back + (n % 2 ? inRight : inLeft) * (n & 2 ? -0.35 : 0.35);
      places[n] = (places[n]! + 1) % ECHOES[n]!;
    }
    wet.left[i] = soft[0]! - soft[2]! + soft[4]! - soft[6]! + 0.3 * (soft[1]! - soft[5]!);
    wet.right[i] = soft[1]! - soft[3]! + soft[5]! - soft[7]! + 0.3 * (soft[0]! - soft[4]!);
  }
  return { left: through(wet.left, lowpass(dark * 1.6)), right: through(wet.right, lowpass(dark * 1.6)) };
};
