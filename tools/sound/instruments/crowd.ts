import { between, type Dice, pick } from '../core/dice';
import { hump, smooth } from '../core/envelope';
import { lowpass, movingBand, through } from '../core/filters';
import { type Mono, RATE, samples } from '../core/signal';

/** The first three formants of some vowels: enough for a murmur, too few for words. */
const VOWELS = [
  [700, 1150, 2500],
  [520, 1750, 2450],
  [390, 1950, 2600],
  [460, 900, 2350],
  [340, 800, 2250],
  [560, 1300, 2400],
] as const;

type Syllable = { from: number; length: number; pitch: number; force: number; vowel: readonly number[] };

const talk = (roll: Dice, seconds: number, pitch: number): Syllable[] => {
  const said: Syllable[] = [];
  const pace = between(roll, 0.15, 0.24);
  const loud = between(roll, 0.6, 1);
  for (let from = 0; from < seconds - pace;) {
    const length = pace * between(roll, 0.75, 1.4);
    const sinking = 1.12 - (0.22 * from) / seconds;
    said.push({
      from,
      length,
      pitch: pitch * sinking * between(roll, 0.92, 1.12),
      force: loud * between(roll, 0.5, 1),
      vowel: pick(roll, VOWELS),
    });
    from += length * between(roll, 0.85, 1.05);
  }
  return said;
};

/** Short equal syllables that fall in pitch. */
const laugh = (roll: Dice, seconds: number, pitch: number): Syllable[] => {
  const count = Math.max(3, Math.floor(seconds / 0.19));
  return Array.from({ length: count }, (_, i) => ({
    from: i * 0.19 * between(roll, 0.97, 1.03),
    length: 0.14,
    pitch: pitch * (1.5 - (0.45 * i) / count),
    force: 0.9 * (1 - (0.6 * i) / count),
    vowel: VOWELS[0],
  }));
};

/** One voice in the crowd: a hum through moving formant filters. */
export const voice = (roll: Dice, { seconds = 2, pitch = 130, laughing = false, distance = 0.5 } = {}): Mono => {
  const out = new Float32Array(samples(seconds + 0.2));
  const mouth = [movingBand(), movingBand(), movingBand()];
  const teeth = movingBand();
  const tract = pitch > 165 ? 1.14 : 1;
  const now = [500, 1400, 2450];
  let [phase, tune, air, soft] = [0, pitch, 0, 0];
  for (const { from, length, pitch: hz, force, vowel } of (laughing ? laugh : talk)(roll, seconds, pitch)) {
    const start = samples(from);
    const breath = laughing ? 0.5 : 0.16;
    for (let i = 0; i < samples(length) && start + i < out.length; i++) {
      const position = i / samples(length);
      const hiss = roll() * 2 - 1;
      air += (hiss - air) * 0.002;
      tune += (hz * (1 + 0.06 * hump(position) + 0.6 * air) - tune) * 0.0012;
      phase = (phase + tune / RATE) % 1;
      soft += (1 - 2 * phase - soft) * 0.2;
      const throat = soft + breath * hiss;
      const open = force * hump(position, 0.35);
      let sound = laughing ? 0 : teeth(hiss * 0.22 * force * hump(position / 0.3), 3900, 0.8);
      for (let f = 0; f < 3; f++) {
        now[f]! += (vowel[f]! * tract - now[f]!) * 0.0012;
        sound += mouth[f]!(throat * open, now[f]!, 5 + 2 * f) * [1, 0.75, 0.45][f]!;
      }
      out[start + i]! += sound;
    }
  }
  const far = 5000 - 2600 * distance;
  return through(out, lowpass(far), lowpass(far * 1.3)).map(
    (value, i) => value * (1 - smooth((i / RATE - seconds) / 0.2)),
  );
};
