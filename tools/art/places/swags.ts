import type { Material } from '../core/colour';
import { blur } from '../core/filters';
import { point, polygon, polyline, spread, times } from '../core/geometry';
import { horizontal, radial, vertical } from '../core/paint';
import { at, box, circle, group, path, stroke, within } from '../core/shapes';
import { SHADOW } from '../tones';
import { WIDTH } from './stage';

const COUNT = 5;
const SPAN = WIDTH / COUNT;
const DEPTH = 50;

/** A hanging line between two knots, `depth` low in its middle. */
const hanging = (depth: number) =>
  spread(0, 1, 16).map((part) => point(-5 + (SPAN + 10) * part, depth * (1 - (2 * part - 1) ** 2) ** 0.8 - 6));

const swag = (cloth: Material, metal: Material) => {
  const edge = polyline(hanging(DEPTH));
  const shape = polygon([point(-6, -10), point(SPAN + 6, -10), ...hanging(DEPTH).toReversed()]);
  const creases = [0.16, 0.36, 0.56, 0.76, 0.93].map(
    (part, i) =>
      stroke(polyline(hanging(DEPTH * part + 3)), cloth.ink, 6, { opacity: 0.8 }) +
      stroke(polyline(hanging(DEPTH * part - 4.5)), cloth.at(0.32 + i * 0.06), 4.4, { opacity: 0.85 }),
  );
  const ground = box(-8, -10, SPAN + 16, DEPTH + 10, 0, vertical([cloth.at(0.1), cloth.at(0.3), cloth.at(0.22)]));
  const fringe = stroke(edge, metal.dark, 9, { strokeDasharray: '1.7 1.5' });
  return (
    at(0, 9, stroke(edge, SHADOW, 16, { opacity: 0.55, filter: blur(6, 0.5) })) +
    within(shape, ground + group(creases.join(''), { filter: blur(1.4, 0.2) })) +
    at(0, 5, fringe) +
    stroke(edge, metal.ink, 5) +
    stroke(edge, horizontal([metal.light, metal.pale, metal.light]), 3)
  );
};

const knot = (cloth: Material, metal: Material) => {
  const ribbon = { stroke: metal.base, strokeWidth: 1.8, strokeLinejoin: 'round' } as const;
  const ball = radial([metal.white, metal.light, metal.dark], { centre: [0.4, 0.3], radius: 0.8 });
  return (
    path('M-9 0L-12 34L-4 30L0 40L4 30L12 34L9 0Z', vertical([cloth.at(0.5), cloth.at(0.2)]), ribbon) +
    circle(0, 0, 10, metal.ink) +
    circle(0, 0, 8.4, ball)
  );
};

/** Cloth hung in bows along the upper edge, with a fringe. */
export const swags = (cloth: Material, metal: Material) =>
  times(COUNT, (i) => at(i * SPAN, 0, swag(cloth, metal))).join('') +
  times(COUNT + 1, (i) => at(i * SPAN, 3, knot(cloth, metal))).join('');
