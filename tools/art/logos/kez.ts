import { raised } from '../core/filters';
import { point, points, polygon, rounded, starPoints } from '../core/geometry';
import { lettering } from '../core/lettering';
import { vertical } from '../core/paint';
import { at, path, swollen } from '../core/shapes';

const INK = '#3a0052';

const letter = (text: string, size: number) => lettering(text, size).letters[0]!;

const LETTERS = [
  { outline: letter('K', 92), x: -60, y: 34, turn: -9, colours: ['#ffffff', '#ffffff', '#ffd9f4'] },
  { outline: letter('E', 76), x: 3, y: 26, turn: 5, colours: ['#ffffff', '#ffffff', '#ffd9f4'] },
  {
    outline: polygon(points('-30,-66 36,-66 6,-36 30,-36 -26,22 -8,-18 -34,-18 -4,-48 -30,-48')),
    x: 62,
    y: 26,
    turn: 6,
    colours: ['#fffde0', '#ffe21f', '#ff9a00'],
  },
];

/** A splash with uneven points. The modulo arithmetic replaces randomness, so that it is the same every time. */
const SPLASH = rounded(
  starPoints(14, 1, 0.8).map(([x, y], i) => point(x * (112 + ((i * 37) % 13)), y * (68 + ((i * 23) % 9)))),
  7,
);

/** Three letters that jump; the Z is a bolt. */
export const kez = () => {
  const backing = (by: number) =>
    LETTERS.map(({ outline, x, y, turn }) => at(x, y, swollen(outline, INK, by), { turn })).join('');
  const relief = raised({ shade: '#a3006e', shadeOpacity: 0.4 });
  const faces = LETTERS.map(({ outline, x, y, turn, colours }) =>
    at(x, y, path(outline, vertical(colours), { filter: relief }), { turn }),
  );
  return at(
    0,
    1,
    path(SPLASH, vertical(['#ff9de8', '#ff3fb4', '#c40e8a']), { stroke: '#4a0052', strokeWidth: 4 }) +
      at(0, 5, backing(10)) +
      backing(8.5) +
      faces.join(''),
  );
};
