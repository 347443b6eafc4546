import { points, rounded, star } from '../core/geometry';
import { linear, stop, vertical } from '../core/paint';
import { at, ellipse, line, mirrored, path, swollen, within } from '../core/shapes';
import { edition } from '../editions';
import { GOLD } from '../tones';
import { facetedStar } from './facetedStar';
import { item, tube } from './item';

const BOWL = 'M-52 -74H52C54 -30 42 10 14 22C12 30 12 36 16 44H-16C-12 36 -12 30 -14 22C-42 10 -54 -30 -52 -74Z';
const HANDLE = 'M-48 -56C-84 -62 -92 -34 -80 -14C-72 0 -52 4 -36 0';
const PLINTH = rounded(points('-42,54 42,54 50,86 -50,86'), 7);
const PLATE = rounded(points('-22,63 22,63 23,78 -23,78'), 3);
const EDGE = { stroke: GOLD.dark, strokeWidth: 2 };

/** Light falls across the bowl from the left; the slight slope keeps it from looking printed on. */
const ROUND = linear(
  [
    stop(0, GOLD.base),
    stop(0.14, GOLD.pale),
    stop(0.26, '#ffffff'),
    stop(0.36, GOLD.pale),
    stop(0.62, GOLD.light),
    stop(0.86, GOLD.base),
    stop(1, GOLD.dark),
  ],
  [0, 0],
  [1, 0.06],
);

export const trophy = () => {
  const { enamel } = edition();
  const shape = star(5, 25, 12.5);
  const foot = vertical([stop(0, '#d35a00', 0), stop(1, '#8f3b00', 0.75)]);
  return item(
    mirrored(tube(HANDLE, 11)) +
      path(BOWL, ROUND, EDGE) +
      within(BOWL, path('M-60 -20Q0 10 60 -20V50H-60Z', foot)) +
      ellipse(0, -74, 56, 12, vertical([GOLD.white, GOLD.pale, GOLD.base]), EDGE) +
      ellipse(0, -73, 47, 7.5, vertical([GOLD.ink, GOLD.dark, GOLD.base])) +
      at(0, -26, swollen(shape, GOLD.dark, 3.5) + swollen(shape, '#ffffff', 1.2) + facetedStar(25, GOLD)) +
      path('M-18 40H18L24 54H-24Z', vertical([GOLD.white, GOLD.light, GOLD.dark]), EDGE) +
      path(PLINTH, vertical([enamel.light, enamel.at(0.3), enamel.at(0.08)])) +
      line('M-38 58H38', enamel.white, 3) +
      path(PLATE, vertical([GOLD.white, GOLD.light, GOLD.base]), { stroke: '#2a0052', strokeWidth: 2 }),
  );
};
