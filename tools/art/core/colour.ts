/** Six tones of one material, from dark to light. Shades lean to red and lights to yellow, never to plain grey. */
export type Ramp = readonly [string, string, string, string, string, string];

const channels = (colour: string) => [1, 3, 5].map((start) => parseInt(colour.slice(start, start + 2), 16));

const limited = (value: number) => Math.max(0, Math.min(1, value));

/** A colour between two others (#rrggbb): `part` 0 is the first, 1 the second. */
export const mix = (first: string, second: string, part: number) => {
  const target = channels(second);
  const mixed = channels(first).map((value, i) => Math.round(value + (target[i]! - value) * limited(part)));
  return '#' + mixed.map((value) => value.toString(16).padStart(2, '0')).join('');
};

/** A tone from a ramp: 0 is its darkest, 1 its lightest. */
export const tone = (ramp: readonly string[], light: number) => {
  const place = limited(light) * (ramp.length - 1);
  const lower = Math.min(ramp.length - 2, Math.floor(place));
  return mix(ramp[lower]!, ramp[lower + 1]!, place - lower);
};

/** A ramp whose tones have names, for parts that are painted from one material. */
export interface Material {
  ink: string;
  dark: string;
  base: string;
  light: string;
  pale: string;
  white: string;
  /** Any tone between them: 0 is `ink`, 1 is `white`. */
  at: (light: number) => string;
}

export const material = (ramp: Ramp): Material => {
  const [ink, dark, base, light, pale, white] = ramp;
  return { ink, dark, base, light, pale, white, at: (part) => tone(ramp, part) };
};
