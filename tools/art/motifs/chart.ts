import { points, smooth, times } from '../core/geometry';
import { horizontal, linear, stop, vertical } from '../core/paint';
import { at, box, circle, line, path, stroke } from '../core/shapes';
import { edition } from '../editions';
import { item } from '../objects/item';

const SHEET = smooth(points('-84,-58 -40,-66 10,-58 60,-66 84,-60 88,0 84,60 40,66 -10,58 -60,66 -86,60 -82,0'), {
  tension: 0.8,
});
const ISLAND = smooth(points('-44,-18 -20,-34 6,-26 10,-6 -8,12 -34,10'));
const CAPE = smooth(points('34,8 62,0 70,26 52,44 32,34'));

/** A sea chart with rolled ends: two islands, a route, a cross. */
export const chart = () => {
  const { cloth: paper } = edition().room;
  const sheet = linear([paper.at(0.94), paper.at(0.78), paper.at(0.62)], [0, 0], [1, 1]);
  const land = { stroke: '#7a4a18', strokeWidth: 2.4 };
  const roll = (x: number) =>
    at(
      x,
      0,
      box(
        -9,
        -70,
        18,
        140,
        9,
        horizontal([stop(0, paper.at(0.5)), stop(0.35, paper.at(0.97)), stop(1, paper.at(0.36))]),
      ) + times(2, (i) => circle(0, i ? 70 : -70, 6, vertical([paper.at(0.4), paper.at(0.2)]))).join(''),
    );
  return item(
    path(SHEET, sheet) +
      stroke('M-70 -48H70M-70 48H70M-70 0H70M-36 -58V58M0 -58V58M36 -58V58', '#a87a3c', 1.2, { opacity: 0.5 }) +
      path(ISLAND, '#c89a5a', land) +
      path(CAPE, '#c89a5a', land) +
      line('M-20 -10Q4 34 30 10T58 -34', '#c0341c', 3.6, { strokeDasharray: '7 8' }) +
      line('M50 -42L66 -26M66 -42L50 -26', '#c0341c', 6) +
      roll(-86) +
      roll(86),
  );
};
