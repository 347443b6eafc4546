import { polar, polyline, star, times } from '../core/geometry';
import { radial, stop, vertical } from '../core/paint';
import { at, circle, line, path, stroke, turned } from '../core/shapes';
import { edition } from '../editions';
import { embossed, item, polished } from '../objects/item';
import { GOLD } from '../tones';

/** A brass compass on old paper. */
export const compass = () => {
  const { cloth: paper } = edition().room;
  const face = radial([stop(0, paper.at(0.96)), stop(0.7, paper.at(0.8)), stop(1, paper.at(0.5))]);
  const marks = times(32, (i) => polyline([polar(i % 4 ? 63 : 58, i * 11.25), polar(68, i * 11.25)])).join('');
  const needle = (half: string, colours: readonly string[]) =>
    path(half, vertical(colours), { stroke: '#3a1400', strokeWidth: 1.6, strokeLinejoin: 'round' });
  return item(
    circle(0, 0, 92, polished(GOLD), { filter: embossed(GOLD) }) +
      circle(0, 0, 77, GOLD.ink) +
      circle(0, 0, 74, face) +
      line(marks, '#6a3a10', 2.2) +
      path(star(4, 56, 9), '#b07a38', { opacity: 0.75 }) +
      turned(45, path(star(4, 38, 8), '#b07a38', { opacity: 0.45 })) +
      circle(0, 0, 30, 'none', { stroke: '#8a5a20', strokeWidth: 1.6 }) +
      turned(
        28,
        needle('M0 -62L11 0H-11Z', ['#ff9a6a', '#e0402a', '#9a1408']) +
          needle('M0 62L11 0H-11Z', ['#3a8ac0', '#0a4a7a', '#7ac0ea']),
      ) +
      circle(0, 0, 8, vertical([GOLD.white, GOLD.base]), { stroke: GOLD.ink, strokeWidth: 2 }) +
      stroke('M-60 -30A67 67 0 0 1 -10 -66', '#ffffff', 5, { opacity: 0.7, strokeLinecap: 'round' }) +
      at(0, -98, circle(0, 0, 7, vertical([GOLD.pale, GOLD.dark]), { stroke: GOLD.ink, strokeWidth: 2 })),
  );
};
