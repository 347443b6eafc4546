import type { Material } from '../core/colour';
import { blur } from '../core/filters';
import { polar, polygon, polyline, times } from '../core/geometry';
import { horizontal, stop, vertical } from '../core/paint';
import { at, box, line, path } from '../core/shapes';
import type { Room } from '../editions';
import { HEIGHT, WIDTH } from './stage';

/** Steps of the capital and the base: height, width and thickness. */
const STEPS = [
  [94, 104, 9],
  [103, 94, 5],
  [0, 116, 12],
  [12, 106, 8],
  [340, 98, 7],
  [347, 108, 12],
  [359, 120, 34],
  [371, 100, 5],
] as const;

const flute = (stone: Material, i: number) => {
  const colours = [stone.at(0.05), stone.at(0.14 + i * 0.025), stone.at(0.24 + i * 0.042), stone.at(0.06)];
  return box(12 + i * 14, 0, 14, 360, 0, horizontal(colours));
};

/** Nine feathers, spread below the capital. */
const fan = (metal: Material) =>
  times(9, (i) => {
    const angle = -90 + (i - 4) * 20;
    const feather = polygon([[0, 0], polar(46, angle - 8), polar(50, angle), polar(46, angle + 8)]);
    return path(feather, vertical([metal.pale, metal.base]), { stroke: metal.ink, strokeWidth: 1.4 });
  }).join('');

/** A fluted column at the left side. */
export const column = (stone: Material, metal: Material) => {
  const roundness = vertical([stop(0, stone.ink, 0.6), stop(0.3, stone.ink, 0), stop(1, stone.ink, 0.7)]);
  const steps = STEPS.map(([y, width, height]) =>
    box(52 - width / 2, y, width, height, 2.5, vertical([metal.pale, metal.light, metal.dark]), {
      stroke: metal.ink,
      strokeWidth: 1.6,
    }),
  );
  return (
    box(92, 0, 26, HEIGHT, 0, '#000000', { opacity: 0.6, filter: blur(9, 0.9) }) +
    box(-10, 0, 108, HEIGHT, 0, stone.ink) +
    times(6, (i) => flute(stone, i)).join('') +
    box(8, 0, 90, 360, 0, roundness) +
    at(54, 96, fan(metal)) +
    steps.join('')
  );
};

/** The beam that the columns carry, with a row of small fans. */
export const entablature = ([, middle, dark, deep]: Room['wall'], metal: Material) => {
  const ribs = [-60, -30, 0, 30, 60].map((lean) => polyline([[0, 0], polar(14, lean - 90)])).join('');
  return (
    box(0, 20, WIDTH, 34, 0, vertical([stop(0, '#000008', 0.75), stop(1, '#000008', 0)])) +
    box(0, 0, WIDTH, 26, 0, vertical([deep, middle, dark])) +
    times(24, (i) => at(17.6 + i * 35.2, 21, line(ribs, metal.light, 2.4))).join('') +
    box(0, 20, WIDTH, 7, 0, vertical([metal.white, metal.light, metal.dark]), { stroke: metal.ink }) +
    box(0, -3, WIDTH, 6, 0, vertical([metal.light, metal.dark]))
  );
};
