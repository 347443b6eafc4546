import { type Mono, RATE, samples } from './signal';

/** One sine partial; `fade` is its decay time (to -60 dB) in seconds. */
export type Partial = { hz: number; gain: number; fade: number };

const HIGHEST = 11000;

/** Additive synthesis from decaying partials, used for strings, bars, bells and coins. */
export const ringing = (seconds: number, partials: Partial[]): Mono => {
  const out = new Float32Array(samples(seconds));
  for (const { hz, gain, fade } of partials) {
    if (hz > HIGHEST) continue;
    const shrink = 0.001 ** (1 / (fade * RATE));
    const [cos, sin] = [shrink * Math.cos((2 * Math.PI * hz) / RATE), shrink * Math.sin((2 * Math.PI * hz) / RATE)];
    let [x, y] = [0, gain];
    for (let i = 0; i < out.length; i++) {
      out[i]! += x;
      [x, y] = [x * cos + y * sin, y * cos - x * sin];
    }
  }
  return out;
};
