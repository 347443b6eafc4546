import type { Material } from '../core/colour';
import { polar, polygon, times, type Point } from '../core/geometry';
import { vertical } from '../core/paint';
import { at, path, swollen } from '../core/shapes';
import { GOLD } from '../tones';

interface Lozenge {
  centre: Point;
  width: number;
  height: number;
  lean: number;
}

/** A crown: three cut stones over a band. The outer two come first, the middle one covers them. */
const STONES: Lozenge[] = [
  { centre: [-27, -2], width: 13, height: 23, lean: -24 },
  { centre: [27, -2], width: 13, height: 23, lean: 24 },
  { centre: [0, -11], width: 16, height: 30, lean: 0 },
];
const BAND = 'M-36 27Q0 37 36 27L33 40Q0 50 -33 40Z';

/** Top, right, foot and left. */
const corners = ({ centre, width, height, lean }: Lozenge) =>
  [height, width, height, width].map((reach, i) => polar(reach, lean - 90 + i * 90, centre));

/** The whole mark as one shape, for shadows. */
export const HOUSE_MARK = STONES.map((stone) => polygon(corners(stone))).join('') + BAND;

/** How much light each of the four facets catches, clockwise from the upper right. */
const FACETS = [0.74, 0.4, 0.55, 0.97];

const stone = (lozenge: Lozenge, metal: Material) => {
  const points = corners(lozenge);
  const middle = polar(lozenge.height * 0.06, lozenge.lean - 90, lozenge.centre);
  return times(4, (i) => {
    const colour = metal.at(FACETS[i]!);
    return swollen(polygon([points[i]!, points[(i + 1) % 4]!, middle]), colour, 0.25);
  }).join('');
};

/** The casino's emblem, about 90 units wide: on coins, seals and cards. */
export const houseMark = (metal = GOLD) =>
  swollen(HOUSE_MARK, metal.dark, 3.5) +
  at(0, -0.6, swollen(HOUSE_MARK, metal.at(0.9), 1.2)) +
  STONES.map((lozenge) => stone(lozenge, metal)).join('') +
  path(BAND, vertical([metal.at(0.97), metal.at(0.7), metal.at(0.42)]));
