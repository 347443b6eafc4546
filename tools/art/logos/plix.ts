import { material } from '../core/colour';
import { drop, raised } from '../core/filters';
import { points, rounded } from '../core/geometry';
import { lettering } from '../core/lettering';
import { vertical } from '../core/paint';
import { at, circle, group, line, path, scaled, swollen } from '../core/shapes';
import { RAMPS } from '../tones';

const TILE = rounded(points('-30,-30 30,-30 30,30 -30,30'), 12.6);

const letter = (text: string) => {
  const outline = lettering(text, 46).letters[0]!;
  return (colour: string) => at(0, 16.5, swollen(outline, colour, 1));
};

/** The letters on the tiles, in any colour. The I and the X are simple shapes, friendlier than the font's. */
const SIGNS = {
  P: letter('P'),
  L: letter('L'),
  I: (colour: string) => line('M0 0V12', colour, 12) + circle(0, -14, 6.8, colour),
  X: (colour: string) => line('M-10 -10L10 10M10 -10L-10 10', colour, 12),
};

const tile = (sign: (colour: string) => string, colour: keyof typeof RAMPS) => {
  const enamel = material(RAMPS[colour]);
  const relief = raised({ depth: 2.4, softness: 1.2, shade: enamel.at(0.1), shadeOpacity: 0.5 });
  const face = path(TILE, vertical([enamel.at(0.72), enamel.at(0.5), enamel.at(0.4)]), { filter: relief });
  return (
    group(path(TILE, enamel.at(0.08)), { filter: drop(4, 3, 0.45) }) +
    scaled(0.92, face) +
    at(0, 2.4, group(sign(enamel.at(0.08)), { opacity: 0.55 })) +
    sign('#ffffff')
  );
};

/** Four tiles that fell into place. */
export const plix = () =>
  at(
    0,
    1,
    at(-82, -4, tile(SIGNS.P, 'pink'), { turn: -7 }) +
      at(-28, 6, tile(SIGNS.L, 'orange'), { turn: 4 }) +
      at(27, -5, tile(SIGNS.I, 'green'), { turn: -3 }) +
      at(82, 5, tile(SIGNS.X, 'blue'), { turn: 8 }),
    { scale: 1.08 },
  );
