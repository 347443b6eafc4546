import type { Material } from '../core/colour';
import { midpoint, polygon, starPoints, times, type Point } from '../core/geometry';
import { swollen } from '../core/shapes';

const MIDDLE: Point = [0, 0];

/** A five-pointed star that rises to its middle: ten facets, each as bright as it faces the light above. */
export const facetedStar = (radius: number, metal: Material, waist = 0.5) => {
  const corners = starPoints(5, radius, radius * waist);
  return times(10, (i) => {
    const [from, to] = [corners[i]!, corners[(i + 1) % 10]!];
    const [x, y] = midpoint(from, to);
    const facing = Math.atan2(y, x) + (i % 2 ? 0.5 : -0.5);
    const colour = metal.at(0.68 - 0.33 * Math.sin(facing) - 0.08 * Math.cos(facing));
    return swollen(polygon([MIDDLE, from, to]), colour, 0.3);
  }).join('');
};
