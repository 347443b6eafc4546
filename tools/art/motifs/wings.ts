import type { Material } from '../core/colour';
import { polar, times, xy } from '../core/geometry';
import { linear } from '../core/paint';
import { at, mirrored, path } from '../core/shapes';
import { coin } from '../objects/coin';
import { item } from '../objects/item';
import { GOLD } from '../tones';

const FEATHERS = 7;

/** The right wing, raised. The longest feather comes first, so that the others lie over its root. */
export const wing = (metal: Material = GOLD) =>
  times(FEATHERS, (i) => 1 - i / (FEATHERS - 1))
    .map((part) => {
      const [x, y] = [12 + 10 * part, 14 - 34 * part];
      const [length, angle] = [54 + 40 * part, 4 - 52 * part];
      const tip = polar(length, angle, [x, y]);
      const below = polar(length * 0.55, angle + 30 - 6 * part, [x, y]);
      const above = polar(length * 0.62, angle - 14, [x, y]);
      const outline = `M${xy([x, y + 9])}Q${xy(below)} ${xy(tip)}Q${xy(above)} ${xy([x, y - 8])}Z`;
      return path(outline, linear([metal.at(0.95 - 0.1 * part), metal.at(0.66), metal.at(0.3)], [1, 0], [0, 1]), {
        stroke: metal.ink,
        strokeWidth: 1.6,
        strokeLinejoin: 'round',
      });
    })
    .join('');

/** A coin that flies. */
export const wingedCoin = () => item(at(0, 12, mirrored(wing())) + at(0, 14, coin({ size: 86 })));
