import type { Material } from '../../core/colour';
import { each, points, polygon, times } from '../../core/geometry';
import { stop, vertical } from '../../core/paint';
import { at, path, swollen } from '../../core/shapes';
import { band, bar, fromTop, plank, rivet } from './parts';
import { front, HALF_DEPTH, HALF_WIDTH, HEIGHT, right, see } from './space';

const KEYHOLE = 'M-3.4 2L-5.2 15H5.2L3.4 2A6.6 6.6 0 1 0 -3.4 2Z';
const RIVET_HEIGHTS = [6, 30, 50, 68];

const PLANKS = times(3, (i) => ({ foot: 9 + i * 19, top: 28 + i * 19 }));

const rightSide = (wood: Material, metal: Material) => {
  const whole = { from: -HALF_DEPTH, to: HALF_DEPTH };
  const upright = { foot: 0, top: HEIGHT };
  return [
    ...PLANKS.map((plankAt, i) => plank(right, { ...whole, ...plankAt }, 0.2 + i * 0.015, wood, 20 + i)),
    bar(right, { ...whole, foot: 0, top: 11 }, 0.36, metal),
    bar(right, { ...whole, foot: 62, top: HEIGHT }, 0.42, metal),
    band(right, { ...upright, from: -HALF_DEPTH, to: 15 - HALF_DEPTH }, 0.4, metal),
    band(right, { ...upright, from: HALF_DEPTH - 15, to: HALF_DEPTH }, 0.32, metal),
  ].join('');
};

const frontSide = (wood: Material, metal: Material) => {
  const whole = { from: -HALF_WIDTH, to: HALF_WIDTH };
  const upright = { foot: 0, top: HEIGHT };
  const underBar = each(
    [front(-HALF_WIDTH, 64), front(HALF_WIDTH, 64), front(HALF_WIDTH, 50), front(-HALF_WIDTH, 50)],
    see,
  );
  return [
    ...PLANKS.map((plankAt, i) => plank(front, { ...whole, ...plankAt }, 0.46 + i * 0.02, wood, 3 + i)),
    path(polygon(underBar), fromTop(underBar, [stop(0, wood.ink, 0.75), stop(1, wood.ink, 0)])),
    bar(front, { ...whole, foot: 0, top: 11 }, 0.55, metal),
    bar(front, { ...whole, foot: 62, top: HEIGHT }, 0.6, metal),
    band(front, { ...upright, from: -52, to: -38 }, 0.6, metal),
    band(front, { ...upright, from: 38, to: 52 }, 0.6, metal),
    band(front, { ...upright, from: -HALF_WIDTH, to: 17 - HALF_WIDTH }, 0.62, metal),
    band(front, { ...upright, from: HALF_WIDTH - 17, to: HALF_WIDTH }, 0.56, metal),
  ].join('');
};

/** The box without its lid. */
export const body = (wood: Material, metal: Material) => {
  const frontRivets = [-92, -45, 45, 92].flatMap((x) => RIVET_HEIGHTS.map((y) => rivet(see(front(x, y)), metal)));
  const sideRivets = [-50, 50].flatMap((z) => RIVET_HEIGHTS.map((y) => rivet(see(right(z, y)), metal, 2.2)));
  return rightSide(wood, metal) + frontSide(wood, metal) + frontRivets.join('') + sideRivets.join('');
};

/** The plate of the lock, in front of the box. */
export const lock = (metal: Material) => {
  const place = (x: number, y: number, lift: number) => {
    const [along, up, depth] = front(x, y);
    return see([along, up, depth + lift]);
  };
  const shield = points('-18,74 18,74 20,48 13,31 0,23 -13,31 -20,48').map(([x, y]) => place(x, y, 2));
  const outline = polygon(shield);
  const polish = vertical([metal.white, metal.pale, metal.light, metal.base]);
  return (
    swollen(outline, metal.ink, 3.5) +
    path(outline, polish, { stroke: metal.pale, strokeWidth: 2.4, strokeLinejoin: 'round' }) +
    at(...place(0, 51, 3), at(0, 1.4, path(KEYHOLE, metal.white)) + path(KEYHOLE, '#2a0618'), { scale: 1.05 })
  );
};
