import { material } from '../core/colour';
import { rounded, starPoints } from '../core/geometry';
import { radial } from '../core/paint';
import { at, box, group, line, path, swollen, within } from '../core/shapes';
import { GOLD } from '../tones';
import { facetedStar } from './facetedStar';
import { item, rimmed } from './item';

const SHAPE = rounded(starPoints(5, 84, 44), [15, 8]);
const GLOW = radial(['#fff7b0', '#ffd53d', '#ff9d0a', '#e56a00'], { centre: [0.5, 0.42] });
const FACETS = material(['#c24a00', '#f08a00', '#ffae14', '#ffd43a', '#fff09a', '#fffde8']);

export const star = () => {
  const body =
    box(-100, -100, 200, 200, 0, GLOW) +
    group(facetedStar(100, FACETS, 0.52), { opacity: 0.42 }) +
    path('M-100 -100H100V-12Q0 16 -100 -12Z', '#ffffff', { opacity: 0.22 });
  const drawing =
    rimmed(SHAPE, GOLD, 8) +
    swollen(SHAPE, GOLD.dark, 2) +
    within(SHAPE, body) +
    line('M-66 -22L-26 -27L-8 -64', '#ffffff', 7, { opacity: 0.95 });
  return item(at(0, 6, drawing));
};
