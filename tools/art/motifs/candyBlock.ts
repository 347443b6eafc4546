import { material } from '../core/colour';
import { drop, raised } from '../core/filters';
import { points, rounded, star } from '../core/geometry';
import { vertical } from '../core/paint';
import { at, circle, group, line, path, scaled } from '../core/shapes';
import { HEART } from '../controls/signs';
import { RAMPS } from '../tones';

export const BLOCK = rounded(points('-84,-84 84,-84 84,84 -84,84'), 34);

/** The symbols on the blocks. */
const SIGNS = {
  star: (colour: string) =>
    path(rounded(points('0,-50 14,-17 50,-13 23,11 31,47 0,28 -31,47 -23,11 -50,-13 -14,-17'), 6), colour),
  heart: (colour: string) => at(0, 2, path(HEART, colour), { scale: 4.6 }),
  drop: (colour: string) => circle(0, 0, 38, colour),
  cross: (colour: string) => line('M-28 -28L28 28M28 -28L-28 28', colour, 28),
  spark: (colour: string) => path(star(4, 58, 20), colour),
};
export type CandySign = keyof typeof SIGNS;

/** A block of hard candy with a symbol on it. */
export const candyBlock = (sign: CandySign, colour: keyof typeof RAMPS) => {
  const sugar = material(RAMPS[colour]);
  const relief = raised({ depth: 6, softness: 3, shade: sugar.at(0.1), shadeOpacity: 0.55 });
  return (
    group(path(BLOCK, sugar.at(0.08)), { filter: drop(8, 6, 0.5) }) +
    scaled(0.93, path(BLOCK, vertical([sugar.at(0.74), sugar.at(0.5), sugar.at(0.38)]), { filter: relief })) +
    at(0, 7, group(SIGNS[sign](sugar.at(0.08)), { opacity: 0.5 })) +
    SIGNS[sign]('#ffffff') +
    line('M-60 -34Q-60 -60 -34 -60', '#ffffff', 8, { opacity: 0.85 })
  );
};
