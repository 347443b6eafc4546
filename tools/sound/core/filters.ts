import { type Mono, RATE } from './signal';

/** A stateful filter: one sample in, one sample out. */
export type Filter = (value: number) => number;

export const through = (sound: Mono, ...filters: Filter[]): Mono =>
  sound.map((value) => filters.reduce((now, filter) => filter(now), value));

const biquad = (b: [number, number, number], a: [number, number, number]): Filter => {
  const [b0, b1, b2, a1, a2] = [b[0] / a[0], b[1] / a[0], b[2] / a[0], a[1] / a[0], a[2] / a[0]];
  let [s1, s2] = [0, 0];
  return (x) => {
    const y = b0 * x + s1;
    s1 = b1 * x - a1 * y + s2;
    s2 = b2 * x - a2 * y;
    return y;
  };
};

const turn = (hz: number, q: number) => {
  const angle = (2 * Math.PI * Math.min(hz, RATE * 0.45)) / RATE;
  return { cos: Math.cos(angle), alpha: Math.sin(angle) / (2 * q) };
};

export const lowpass = (hz: number, q = Math.SQRT1_2) => {
  const { cos, alpha } = turn(hz, q);
  return biquad([(1 - cos) / 2, 1 - cos, (1 - cos) / 2], [1 + alpha, -2 * cos, 1 - alpha]);
};

export const highpass = (hz: number, q = Math.SQRT1_2) => {
  const { cos, alpha } = turn(hz, q);
  return biquad([(1 + cos) / 2, -1 - cos, (1 + cos) / 2], [1 + alpha, -2 * cos, 1 - alpha]);
};

export const bandpass = (hz: number, q = 1) => {
  const { cos, alpha } = turn(hz, q);
  return biquad([alpha, 0, -alpha], [1 + alpha, -2 * cos, 1 - alpha]);
};

/** Boosts or cuts everything above `hz` by `db`. */
export const highShelf = (hz: number, db: number) => {
  const { cos, alpha } = turn(hz, Math.SQRT1_2);
  const a = 10 ** (db / 40);
  const root = 2 * Math.sqrt(a) * alpha;
  return biquad(
    [a * (a + 1 + (a - 1) * cos + root), -2 * a * (a - 1 + (a + 1) * cos), a * (a + 1 + (a - 1) * cos - root)],
    [a + 1 - (a - 1) * cos + root, 2 * (a - 1 - (a + 1) * cos), a + 1 - (a - 1) * cos - root],
  );
};

/** An all-pass filter: diffuses a sound in time without colouring it. */
export const smear = (size: number): Filter => {
  const line = new Float32Array(size);
  let place = 0;
  return (x) => {
    const old = line[place]!;
    const into = x + 0.62 * old;
    line[place] = into;
    place = (place + 1) % size;
    return old - 0.62 * into;
  };
};

/** A band-pass filter whose centre frequency may change with every sample, for swishes and vowels. */
export const movingBand = () => {
  let [low, band] = [0, 0];
  return (x: number, hz: number, q: number) => {
    const g = Math.tan((Math.PI * Math.min(hz, 9000)) / RATE);
    const high = (x - (1 / q + g) * band - low) / (1 + g / q + g * g);
    const middle = band + g * high;
    band = middle + g * high;
    low += 2 * g * middle;
    return middle / q;
  };
};
