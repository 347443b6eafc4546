import { mix } from '../core/colour';
import { drop, raised } from '../core/filters';
import { each, short } from '../core/geometry';
import { lettering, type Bend } from '../core/lettering';
import { linearAt, stop, vertical } from '../core/paint';
import { at, group, path, swollen, within } from '../core/shapes';
import { edition } from '../editions';

const FACES = {
  gold: {
    colours: [
      stop(0, '#fffef0'),
      stop(0.3, '#ffee8a'),
      stop(0.5, '#ffc62b'),
      stop(0.52, '#f59300'),
      stop(0.8, '#ffb81f'),
      stop(1, '#ffe987'),
    ],
    outline: '#6a1f00',
    shade: '#9a3a00',
  },
  white: {
    colours: [
      stop(0, '#ffffff'),
      stop(0.48, '#fdf3ff'),
      stop(0.52, '#e3c2f7'),
      stop(0.85, '#f6e4ff'),
      stop(1, '#ffffff'),
    ],
    outline: '#3b0764',
    shade: '#8a4fc0',
  },
};

/** The darkest line, behind everything. */
const NIGHT = '#1d0333';

/** The middle of the word rises and stands a little taller. */
const arch =
  (halfWidth: number, rise: number, growth: number): Bend =>
  ([x, y]) => {
    const side = Math.min(1.1, Math.abs(x / halfWidth));
    const middle = 1 - side * side;
    return [x, y * (1 + growth * middle) - rise * middle];
  };

/** Slanting bands of light: where they stand (in widths of the word from its middle) and how wide they are. */
const BANDS = [
  [-0.3, 0.37],
  [-0.19, 0.09],
  [0.22, 0.26],
  [0.31, 0.07],
] as const;

export interface TitleOptions {
  size: number;
  face?: keyof typeof FACES;
  /** Colours of the outer outline, from top to bottom. */
  edge?: readonly [string, string, string];
  /** How far the middle rises, and how much taller it stands, as fractions of the size. */
  rise?: number;
  growth?: number;
  /** Room for the outline, as a fraction of the word's size: a single letter needs more. */
  margin?: number;
}

const titleEdge = () => {
  const { light, base, dark } = edition().enamel;
  return [light, base, dark] as const;
};

/** Title lettering: glossy face, dark inner and coloured outer outline, depth below. 0, 0 is the middle of its foot. */
export const title = (
  text: string,
  { size, face = 'gold', edge = titleEdge(), rise = 0.3, growth = 0.16, margin }: TitleOptions,
) => {
  const spacing = size * 0.02;
  const font = { family: 'Poppins', weight: 800 } as const;
  const { width } = lettering(text, size, { font, spacing });
  const { letters } = lettering(text, size, { font, spacing, bend: arch(width / 2, rise * size, growth) });
  const word = letters.join('');
  const { colours, outline, shade } = FACES[face];
  const depth = size * 0.1;

  const side = [0, 1, 2, 3, 4].map((step) =>
    at(0, depth * (1 - step / 5), swollen(word, mix(NIGHT, edge[2], step === 4 ? 0.2 : 0.5), size * 0.15)),
  );
  const body = at(0, depth, swollen(word, NIGHT, size * 0.185)) + swollen(word, NIGHT, size * 0.185) + side.join('');
  const top = -size * (0.74 * (1 + growth) + rise);
  const outer = swollen(word, linearAt(edge, [0, top], [0, size * 0.12]), size * 0.145);
  const inner = at(0, size * 0.018, swollen(word, outline, size * 0.075)) + swollen(word, outline, size * 0.065);
  const faces = letters.map((letter) => swollen(letter, vertical(colours), size * 0.007)).join('');
  const light = BANDS.map(([place, thickness]) => {
    const [x, band] = each([place * width, thickness * size], short);
    const slant = short(size * 0.75);
    const shape = `M${x} ${short(size * 0.3)}l${slant} ${short(-size * 1.9)}h${band}l${-slant} ${short(size * 1.9)}Z`;
    return path(shape, '#ffffff', { opacity: 0.42 });
  });

  return (
    group(body, { filter: drop(size * 0.06, size * 0.07, 0.55, '#0b0014', margin) }) +
    group(outer, {
      filter: raised({
        depth: size * 0.018,
        softness: size * 0.008,
        lightOpacity: 0.75,
        shade: NIGHT,
        shadeOpacity: 0.35,
        margin,
      }),
    }) +
    inner +
    group(faces, {
      filter: raised({ depth: size * 0.022, softness: size * 0.01, lightOpacity: 1, shade, shadeOpacity: 0.75 }),
    }) +
    within(word, light.join(''))
  );
};
