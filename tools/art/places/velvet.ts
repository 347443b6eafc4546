import type { Material } from '../core/colour';
import { dice } from '../core/dice';
import { blur } from '../core/filters';
import { point, polygon, polyline, spread, times } from '../core/geometry';
import { linearAt, radial, stop, vertical } from '../core/paint';
import { at, box, circle, group, line, path, stroke, within } from '../core/shapes';
import { SHADOW } from '../tones';
import { HEIGHT } from './stage';

/** Heights at which the curtain's folds are measured: close enough for a smooth edge. */
const HEIGHTS = [...spread(0, 236, 22), ...spread(240, HEIGHT + 4, 12)];

/** Where the cord gathers the curtain. */
const TIE = { x: 58, y: 236 };
const TOP_WIDTH = 178;
const FOOT_WIDTH = 92;
const OUTER = -16;
const FOLDS = 9;

/** Where the free edge of the curtain hangs at a height. */
const freeEdge = (y: number) =>
  y < TIE.y
    ? TIE.x + (TOP_WIDTH - TIE.x) * (1 - (y / TIE.y) ** 2.1) ** 0.85
    : TIE.x + (FOOT_WIDTH - TIE.x) * Math.sin((Math.min(1, (y - TIE.y) / 110) * Math.PI) / 2);

/** A line down the cloth; `part` runs from 0, the wall, to 1, the free edge. */
const fold = (part: number) => HEIGHTS.map((y) => point(OUTER + part * (freeEdge(y) - OUTER), y));

/** The cloth between two such lines. */
const lane = (from: number, to: number) => polygon([...fold(from), ...fold(to).toReversed()]);

/** Each fold is a lane with a deep edge and a lit back; all of them narrow towards the cord. */
const folds = (cloth: Material) => {
  const random = dice(4);
  const widths = times(FOLDS, () => 0.75 + random() * 0.5);
  const total = widths.reduce((sum, width) => sum + width);
  let from = 0;
  const parts = widths.map((part) => {
    const width = part / total;
    const lit = 0.25 + 0.26 * from + random() * 0.07;
    const strip = (start: number, end: number) => lane(from + width * start, from + width * end);
    const painted = {
      body: path(strip(0, 1), cloth.at(lit * 0.8)),
      depth: path(strip(-0.04, 0.2), cloth.at(0.02), { opacity: 0.85 }),
      light:
        path(strip(0.34, 0.92), cloth.at(lit + 0.08), { opacity: 0.9 }) +
        path(strip(0.6, 0.8), cloth.at(lit + 0.22), { opacity: 0.75 }),
    };
    from += width;
    return painted;
  });
  const joined = (name: 'body' | 'depth' | 'light') => parts.map((part) => part[name]).join('');
  return (
    joined('body') +
    group(joined('depth'), { filter: blur(1.6, 0.1) }) +
    group(joined('light'), { filter: blur(1.9, 0.1) })
  );
};

const cord = (metal: Material) => {
  const outline = `M-20 ${TIE.y - 13}Q${TIE.x / 2} ${TIE.y + 12} ${TIE.x + 5} ${TIE.y - 3}`;
  return (
    line(outline, metal.ink, 13) +
    line(outline, vertical([metal.pale, metal.light, metal.dark]), 9.5) +
    stroke(outline, metal.dark, 9.5, { strokeDasharray: '1.6 4.6', opacity: 0.75 })
  );
};

const tassel = (metal: Material) => {
  const ball = radial([metal.white, metal.light, metal.dark], { centre: [0.4, 0.3], radius: 0.75 });
  return (
    path('M-8 22L-13 66Q0 71 13 66L8 22Z', metal.ink) +
    path('M-7 22L-11.5 64Q0 69 11.5 64L7 22Z', vertical([metal.light, metal.base, metal.dark])) +
    line('M-4 26L-6 65M0 26V67M4 26L6 65', metal.ink, 1.4, { opacity: 0.6 }) +
    circle(0, 13, 10.5, metal.ink) +
    circle(0, 13, 9, ball) +
    box(-8.5, 21, 17, 5.5, 2.6, vertical([metal.white, metal.base]), { stroke: metal.ink })
  );
};

/** A curtain at the left side, gathered by a cord. */
export const curtain = (cloth: Material, metal: Material) => {
  const hem = polyline(fold(1).map(([x, y]) => point(x - 2, y)));
  const gold = linearAt([metal.base, metal.pale, metal.light, metal.base], [0, 0], [0, HEIGHT]);
  const shade = vertical([
    stop(0, cloth.ink, 0.75),
    stop(0.22, cloth.ink, 0),
    stop(0.5, cloth.ink, 0.1),
    stop(0.6, cloth.ink, 0.72),
    stop(0.68, cloth.ink, 0.12),
    stop(1, cloth.ink, 0.75),
  ]);
  return (
    at(10, 0, stroke(hem, SHADOW, 22, { opacity: 0.6, filter: blur(9, 0.8) })) +
    within(lane(0, 1), folds(cloth) + box(-20, 0, 260, HEIGHT, 0, shade)) +
    stroke(hem, metal.dark, 5) +
    stroke(hem, gold, 2.8) +
    cord(metal) +
    at(TIE.x - 6, TIE.y + 2, tassel(metal))
  );
};
