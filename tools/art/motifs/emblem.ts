import { at, circle, group, mirrored, path, scaled, swollen, turned } from '../core/shapes';
import { polar, polygon, points, star, times } from '../core/geometry';
import { define } from '../core/paint';
import { editionName, type EditionName } from '../editions';
import { BOLT } from '../objects/lightning';
import { BLOCK } from './candyBlock';
import { SHIELD } from './crest';
import { PETAL } from './sunflower';

const SOLID = '#ffffff';
const GAP = '#000000';

const wing = times(3, (i) => {
  const angle = -10 - 24 * i;
  const feather = polygon([[0, 30], polar(70, angle + 16), polar(100, angle), polar(74, angle - 9), [0, -6]]);
  return path(feather, SOLID, { stroke: GAP, strokeWidth: 7, strokeLinejoin: 'round' });
})
  .toReversed()
  .join('');
const coin = circle(0, 0, 47, GAP) + circle(0, 0, 38, SOLID) + path(star(5, 25, 11), GAP);

const compass =
  circle(0, 0, 92, SOLID) + circle(0, 0, 74, GAP) + turned(28, path(star(4, 66, 15), SOLID)) + circle(0, 0, 8, GAP);

const blossom =
  times(12, (i) => turned(i * 30, path(PETAL, SOLID, { stroke: GAP, strokeWidth: 4 }))).join('') +
  circle(0, 0, 40, GAP) +
  circle(0, 0, 32, SOLID);

const STONE = polygon(points('-30,14 30,14 44,32 0,78 -44,32'));
const fan =
  times(7, (i) => {
    const angle = -90 + (i - 3) * 26;
    const ray = polygon([polar(20, angle), polar(76, angle - 10), polar(92, angle), polar(76, angle + 10)]);
    return path(ray, SOLID);
  }).join('') +
  swollen(STONE, GAP, 10) +
  path(STONE, SOLID);

/** What stands for each casino, as white shapes with gaps. */
const EMBLEMS: Record<EditionName, string> = {
  corvast: at(0, 20, mirrored(wing) + at(0, 14, coin)),
  dmu: path(SHIELD, SOLID) + scaled(1.7, path(star(5, 28, 13), GAP)),
  kez: path(BOLT, SOLID),
  plix: path(BLOCK, SOLID) + path(star(5, 62, 28), GAP),
  quilborne: compass,
  tolve: blossom,
  vo: fan,
};

/** The casino's object as a white shape, in a box from -100 to 100: Android paints it in one colour. */
export const emblem = () => {
  const shape = define(
    (id) =>
      `<mask id="${id}" maskUnits="userSpaceOnUse" x="-100" y="-100" width="200" height="200">${EMBLEMS[editionName()]}</mask>`,
  );
  return group(path('M-100 -100H100V100H-100Z', SOLID), { mask: shape });
};
