import { readFileSync } from 'node:fs';
import opentype from 'opentype.js';
import { fontFile, type Font } from './fonts';
import { polyline, short, times, type Point } from './geometry';

export interface WordStyle {
  fill?: string;
  /** Colour of the outline; the letters are drawn on top of it. */
  ink?: string;
  inkWidth?: number;
  family?: Font['family'];
  weight?: Font['weight'];
  anchor?: 'start' | 'middle' | 'end';
  spacing?: number;
  opacity?: number;
}

/** A straight word on the baseline y = 0, its middle at x = 0. */
export const word = (
  text: string,
  size: number,
  {
    fill = '#ffffff',
    ink = 'none',
    inkWidth = 0,
    family = 'Poppins',
    weight = 800,
    anchor = 'middle',
    spacing = 0,
    opacity = 1,
  }: WordStyle = {},
) => {
  const outline = inkWidth
    ? ` stroke="${ink}" stroke-width="${short(inkWidth)}" stroke-linejoin="round" paint-order="stroke"`
    : '';
  const spaced = spacing ? ` letter-spacing="${short(spacing)}"` : '';
  const seen = opacity === 1 ? '' : ` opacity="${opacity}"`;
  const escaped = text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
  return (
    `<text font-family="${family}" font-weight="${weight}" font-size="${short(size)}" text-anchor="${anchor}"` +
    `${spaced} fill="${fill}"${outline}${seen}>${escaped}</text>`
  );
};

const parsed = new Map<string, opentype.Font>();

const load = (font: Font) => {
  const file = fontFile(font);
  const known = parsed.get(file);
  if (known) return known;
  const { buffer, byteOffset, byteLength } = readFileSync(file);
  const loaded = opentype.parse(buffer.slice(byteOffset, byteOffset + byteLength));
  parsed.set(file, loaded);
  return loaded;
};

const HEAVY: Font = { family: 'Poppins', weight: 900 };

export interface LetterOptions {
  font?: Font;
  /** Extra room between the letters, in the units of `size`. */
  spacing?: number;
}

/** The glyphs of a word with their positions along the baseline, and its total width. */
const typeset = (text: string, size: number, { font = HEAVY, spacing = 0 }: LetterOptions) => {
  const face = load(font);
  const scale = size / face.unitsPerEm;
  const glyphs = face.stringToGlyphs(text);
  let pen = 0;
  const placed = glyphs.map((glyph, i) => {
    const x = pen;
    const next = glyphs[i + 1];
    const kerning = next ? face.getKerningValue(glyph, next) : 0;
    pen += ((glyph.advanceWidth ?? 0) + kerning) * scale + spacing;
    return { glyph, x };
  });
  return { placed, width: pen - spacing };
};

/** A point on a cubic curve; `part` runs from 0 to 1. */
const onCurve = (points: readonly [Point, Point, Point, Point], part: number): Point => {
  const rest = 1 - part;
  const weights = [rest ** 3, 3 * rest ** 2 * part, 3 * rest * part ** 2, part ** 3];
  const sum = (axis: 0 | 1) => points.reduce((total, point, i) => total + point[axis] * weights[i]!, 0);
  return [sum(0), sum(1)];
};

const between = (from: Point, to: Point, part: number): Point => [
  from[0] + (to[0] - from[0]) * part,
  from[1] + (to[1] - from[1]) * part,
];

/** A glyph's contours as points, dense enough to be warped afterwards. */
const contours = (glyph: opentype.Glyph, x: number, size: number) => {
  const lines: Point[][] = [];
  let start: Point = [0, 0];
  let from: Point = [0, 0];
  const add = (steps: number, place: (part: number) => Point) =>
    lines[lines.length - 1]!.push(...times(steps, (i) => place((i + 1) / steps)));
  const straight = (to: Point) => {
    const [a, length] = [from, Math.hypot(to[0] - from[0], to[1] - from[1])];
    add(Math.max(1, Math.ceil(length / (size * 0.08))), (part) => between(a, to, part));
  };
  const curve = (first: Point, second: Point, to: Point) => {
    const points = [from, first, second, to] as const;
    add(8, (part) => onCurve(points, part));
  };
  for (const command of glyph.getPath(x, 0, size).commands) {
    if (command.type === 'Z') {
      straight(start);
      continue;
    }
    const to: Point = [command.x, command.y];
    if (command.type === 'M') {
      lines.push([to]);
      start = to;
    } else if (command.type === 'L') {
      straight(to);
    } else if (command.type === 'C') {
      curve([command.x1, command.y1], [command.x2, command.y2], to);
    } else {
      // A quadratic curve is the cubic one whose handles reach two thirds of the way to its single control point.
      const control: Point = [command.x1, command.y1];
      curve(between(from, control, 2 / 3), between(to, control, 2 / 3), to);
    }
    from = to;
  }
  return lines;
};

export type Bend = (point: Point) => Point;

const pathOf = (lines: Point[][], bend: Bend) => lines.map((points) => polyline(points.map(bend)) + 'Z').join('');

export interface Letters {
  /** Path data, one per letter, so that letters can be painted one by one. */
  letters: string[];
  width: number;
}

/** The outlines of a word, its middle at x = 0 and its baseline at y = 0, every point moved by `bend`. */
export const lettering = (
  text: string,
  size: number,
  { bend = (p: Point) => p, ...options }: LetterOptions & { bend?: Bend } = {},
): Letters => {
  const { placed, width } = typeset(text, size, options);
  return { letters: placed.map(({ glyph, x }) => pathOf(contours(glyph, x - width / 2, size), bend)), width };
};

export interface Band extends LetterOptions {
  width: number;
  height: number;
  /** How much lower the upper edge lies at both ends than in the middle. */
  top?: number;
  /** The same for the lower edge. */
  bottom?: number;
  /** Widens the upper edge against the lower, as a fraction of the width. */
  fan?: number;
  /** Slants the letters, as a part of their height. */
  lean?: number;
  /** Sways the whole line once up and down. */
  wave?: number;
}

/** A word that fills a band exactly: its middle at x = 0, its baseline at y = 0, its capitals as high as the band. */
export const fitted = (
  text: string,
  { width, height, top = 0, bottom = 0, fan = 0, lean = 0, wave = 0, ...options }: Band,
): Letters => {
  const size = 1000;
  const { placed } = typeset(text, size, options);
  const glyphs = placed.map(({ glyph, x }) => contours(glyph, x, size));
  const edges = glyphs.flat(2).map(([x]) => x);
  const [left, right] = [edges.reduce((a, b) => Math.min(a, b)), edges.reduce((a, b) => Math.max(a, b))];
  const capital = -Math.min(
    ...contours(load(options.font ?? HEAVY).charToGlyph('H'), 0, size)
      .flat()
      .map(([, y]) => y),
  );
  const bend: Bend = ([x, y]) => {
    const side = (2 * (x - left)) / (right - left) - 1;
    const up = -y / capital;
    const sway = wave * Math.sin(side * Math.PI);
    const [low, high] = [bottom * side * side, top * side * side - height];
    return [(side * width * (1 + fan * up)) / 2 + lean * up * height, low + (high - low) * up + sway];
  };
  return { letters: glyphs.map((lines) => pathOf(lines, bend)), width };
};
