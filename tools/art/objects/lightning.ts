import { material } from '../core/colour';
import { points, rounded } from '../core/geometry';
import { path } from '../core/shapes';
import { item, jewel } from './item';

export const BOLT = rounded(points('16,-88 -54,12 -8,12 -22,88 56,-22 10,-22 40,-88'), 5);
const YELLOW = material(['#5c1c00', '#d86a00', '#ffa400', '#ffd21f', '#fff27a', '#fffde0']);

export const lightning = () => {
  const gloss =
    path('M10 -88L-58 12H-30L34 -88Z', '#ffffff', { opacity: 0.55 }) +
    path('M56 -22L-22 88L-10 30Z', '#ff7a00', { opacity: 0.35 });
  return item(jewel(BOLT, { enamel: YELLOW, rim: 8, gloss }));
};
