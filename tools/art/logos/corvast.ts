import { drop, outlined } from '../core/filters';
import { points, polar, polygon, times, xy } from '../core/geometry';
import { glint } from '../core/light';
import { linear, vertical } from '../core/paint';
import { at, group, mirrored, path } from '../core/shapes';
import { GOLD, VIOLET } from '../tones';
import { wordmark } from './wordmark';

const FEATHERS = 6;

/** The right wing. The longest feather comes first, so that the others lie over its root. */
const wing = () =>
  times(FEATHERS, (i) => 1 - i / (FEATHERS - 1))
    .map((part) => {
      const [x, y] = [13 + 9 * part, 10 - 30 * part];
      const [length, angle] = [78 + 50 * part, -12 - 30 * part];
      const tip = polar(length, angle, [x, y]);
      const below = polar(length * 0.5, angle + 30 - 6 * part, [x, y]);
      const above = polar(length * 0.62, angle - 13, [x, y]);
      const outline = `M${xy([x, y + 7])}Q${xy(below)} ${xy(tip)}Q${xy(above)} ${xy([x, y - 6])}Z`;
      return path(outline, linear([GOLD.at(0.95 - 0.1 * part), GOLD.at(0.66), GOLD.at(0.3)], [1, 0], [0, 1]), {
        stroke: GOLD.ink,
        strokeWidth: 1.4,
        strokeLinejoin: 'round',
      });
    })
    .join('');

/** The V in the middle of the name is a bird with raised wings. */
export const corvast = () => {
  const pearl = vertical(['#ffffff', '#f1e4ff', '#c9a8ef']);
  const type = { font: { family: 'Montserrat', weight: 900 }, spacing: 1.2 } as const;
  const [left, right] = [wordmark('COR', 33, pearl, type), wordmark('AST', 33, pearl, type)];
  const letterV = polygon(points('-24,-26 -9,-26 0,10 9,-26 24,-26 7,40 -7,40'));
  const body = polygon(points('-9,-26 0,-44 9,-26 0,8'));
  const mark =
    at(0, 2, mirrored(wing()), { scale: 0.66 }) +
    at(-26 - left.width / 2, 40, left.drawing) +
    at(27 + right.width / 2, 40, right.drawing) +
    path(letterV, vertical([GOLD.white, GOLD.pale, GOLD.light, GOLD.base]), { stroke: GOLD.dark, strokeWidth: 1 }) +
    path(body, vertical([VIOLET.pale, VIOLET.base, VIOLET.dark]), {
      stroke: GOLD.dark,
      strokeWidth: 1.6,
      strokeLinejoin: 'round',
    });
  const finished = group(group(mark, { filter: outlined({ width: 2.9, colour: '#14021f' }) }), {
    filter: drop(3, 3, 0.5),
  });
  return at(0, 8, finished + at(0, -36, glint(9)), { scale: 1.1 });
};
