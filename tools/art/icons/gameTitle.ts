// The name of a game: words bent into bands, with a rim, a dark outline, thickness and a shadow.
import { blur, filter } from '../core/filters';
import { times } from '../core/geometry';
import { fitted, type Band } from '../core/lettering';
import { stop, vertical } from '../core/paint';
import { at, group, path, swollen, within, type Attributes } from '../core/shapes';
import { modelled } from './parts/figure';

export interface TitleLine extends Band {
  text: string;
  /** Where the middle of the baseline lies. */
  x?: number;
  y: number;
  /** One paint for the line, or several that change from letter to letter. */
  fill?: string | readonly string[];
  /** Drawn inside the letters, measured from the middle of the baseline: scales, planks, cracks. */
  texture?: string;
  cap?: Cap;
}

/** Snow, moss or icing on top of the letters. */
export interface Cap {
  colour: string;
  shade: string;
  thickness?: number;
  drip?: number;
  seed?: number;
}

export interface GameTitle {
  lines: readonly TitleLine[];
  /** Paint of the letters, where a line has none of its own. */
  fill: string | readonly string[];
  /** The light line around the letters. */
  rim?: string;
  rimWidth?: number;
  /** The dark line around everything. It takes the deepest colour of the theme. */
  outline: string;
  outlineWidth?: number;
  /** The side of the raised letters. */
  side: string;
  thickness?: number;
  gloss?: number;
}

/** The upper edge of the letters with a dripping lower line: the letters minus themselves, moved down and shaken. */
const capFilter = ({ colour, thickness = 10, drip = 14, seed = 4 }: Cap) =>
  filter(
    `<feTurbulence type="fractalNoise" baseFrequency=".05 .012" numOctaves="2" seed="${seed}" result="noise"/>` +
      `<feOffset in="SourceAlpha" dy="${thickness}" result="lower"/>` +
      `<feDisplacementMap in="lower" in2="noise" scale="${drip}" xChannelSelector="A" yChannelSelector="R"` +
      ' result="ragged"/>' +
      '<feComposite in="SourceAlpha" in2="ragged" operator="out"/><feGaussianBlur stdDeviation="1.3"/>' +
      '<feComponentTransfer result="cap"><feFuncA type="linear" slope="7" intercept="-3"/></feComponentTransfer>' +
      `<feFlood flood-color="${colour}"/><feComposite in2="cap" operator="in"/>`,
    0.12,
  );

const capped = (outline: string, cap: Cap) =>
  modelled(
    { depth: 1.8, softness: 1.1, light: 0.8, shade: cap.shade, shadeOpacity: 0.75 },
    group(swollen(outline, '#000000', 1.5, { filter: capFilter(cap) }), { transform: 'translate(0 -1.5)' }),
  );

/** Light on the upper half of the letters, bent like the line itself. */
const reflection = ({ width, height, top = 0, bottom = 0 }: Band, strength: number) => {
  const [side, sag] = [width / 2 + 9, (top + bottom) / 2];
  const half = -height * 0.52;
  const lit = `M${-side} ${-height * 1.5}H${side}V${half + sag}Q0 ${half - sag} ${-side} ${half + sag}Z`;
  return path(lit, vertical([stop(0, '#ffffff', strength), stop(1, '#ffffff', strength * 0.35)]));
};

export const gameTitle = ({
  lines,
  fill,
  rim = '#ffffff',
  rimWidth = 6,
  outline,
  outlineWidth = 14,
  side,
  thickness = 5,
  gloss = 0.45,
}: GameTitle) => {
  const words = lines.map((line) => {
    const { letters } = fitted(line.text, line);
    return { line, letters, shape: letters.join('') };
  });
  // Each layer is drawn for all lines before the next layer, so that the lines read as one logo.
  const onEachLine = (draw: (word: (typeof words)[number]) => string, dy = 0) =>
    words.map((word) => at(word.line.x ?? 150, word.line.y + dy, draw(word))).join('');
  const grown = (width: number, colour: string, dy = 0, more: Attributes = {}) =>
    onEachLine(({ shape }) => swollen(shape, colour, width / 2, more), dy);
  const painted = ({ line, letters, shape }: (typeof words)[number]) => {
    const paint = line.fill ?? fill;
    if (typeof paint === 'string') return path(shape, paint);
    return letters.map((letter, i) => path(letter, paint[i % paint.length]!)).join('');
  };
  return [
    grown(outlineWidth, side, thickness + 3, { opacity: 0.55, filter: blur(3, 0.2) }),
    ...times(thickness, (i) => grown(outlineWidth, side, thickness - i)),
    grown(outlineWidth, outline),
    rimWidth ? grown(rimWidth, rim) : '',
    grown(2.5, outline),
    modelled(
      { depth: 1.6, softness: 0.8, light: 0.85, shade: outline, shadeOpacity: 0.35 },
      onEachLine((word) => painted(word) + (word.line.texture ? within(word.shape, word.line.texture) : '')),
    ),
    gloss ? onEachLine(({ line, shape }) => within(shape, reflection(line, gloss))) : '',
    onEachLine(({ line, shape }) => (line.cap ? capped(shape, line.cap) : '')),
  ].join('');
};
