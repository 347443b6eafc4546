// SVG elements as strings. The results can be joined with +, grouped, or positioned with `at`.
import { roundedBox, short } from './geometry';
import { blur } from './filters';
import { clip, define } from './paint';

export interface Attributes {
  fill?: string;
  fillRule?: 'evenodd';
  stroke?: string;
  strokeWidth?: number;
  strokeOpacity?: number;
  strokeLinecap?: 'round' | 'butt';
  strokeLinejoin?: 'round' | 'miter';
  strokeDasharray?: string;
  opacity?: number;
  filter?: string;
  clipPath?: string;
  mask?: string;
  transform?: string;
  style?: string;
}

const written = (attributes: Attributes) =>
  Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => {
      const attribute = name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
      return ` ${attribute}="${typeof value === 'number' ? short(value) : value}"`;
    })
    .join('');

export const path = (outline: string, fill: string, more: Attributes = {}) =>
  `<path d="${outline}"${written({ fill, ...more })}/>`;

/** A plain line with flat ends. */
export const stroke = (outline: string, colour: string, width: number, more: Attributes = {}) =>
  path(outline, 'none', { stroke: colour, strokeWidth: width, ...more });

/** A line with round ends and corners. */
export const line = (outline: string, colour: string, width: number, more: Attributes = {}) =>
  stroke(outline, colour, width, { strokeLinecap: 'round', strokeLinejoin: 'round', ...more });

/** A shape expanded on all sides by `by`: for outlines, seams, and the dark base under a part. */
export const swollen = (outline: string, colour: string, by: number, more: Attributes = {}) =>
  path(outline, colour, { stroke: colour, strokeWidth: by * 2, strokeLinejoin: 'round', ...more });

export const circle = (x: number, y: number, radius: number, fill: string, more: Attributes = {}) =>
  `<circle cx="${short(x)}" cy="${short(y)}" r="${short(radius)}"${written({ fill, ...more })}/>`;

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, more: Attributes = {}) =>
  `<ellipse cx="${short(x)}" cy="${short(y)}" rx="${short(rx)}" ry="${short(ry)}"${written({ fill, ...more })}/>`;

export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number,
  fill: string,
  more: Attributes = {},
) => path(roundedBox(x, y, width, height, radius), fill, more);

export const group = (inner: string, attributes: Attributes) => `<g${written(attributes)}>${inner}</g>`;

/** Positions a part: scaled first, then rotated (degrees, clockwise), then translated. */
export const at = (x: number, y: number, inner: string, { scale = 1, turn = 0 } = {}) => {
  const turned = turn ? ` rotate(${short(turn)})` : '';
  const scaled = scale === 1 ? '' : ` scale(${+scale.toFixed(4)})`;
  return group(inner, { transform: `translate(${short(x)} ${short(y)})${turned}${scaled}` });
};

export const scaled = (scale: number, inner: string) => at(0, 0, inner, { scale });

export const turned = (degrees: number, inner: string) => at(0, 0, inner, { turn: degrees });

/** The mirror image of a part, left for right. */
export const flipped = (inner: string, axis = 0) =>
  group(inner, { transform: `translate(${short(2 * axis)} 0) scale(-1 1)` });

/** A part and its mirror image. */
export const mirrored = (inner: string, axis = 0) => inner + flipped(inner, axis);

/**
 * Shows only what lies inside the outline.
 *
 * Nothing with an opacity or a filter may lie wholly outside the picture here: resvg-js 2.6 then ends the process.
 */
export const within = (outline: string, inner: string, rule?: 'evenodd') =>
  group(inner, { clipPath: clip(outline, rule) });

/** Lets a drawing fade out towards the edges of its picture, so that no light ends in a straight line. */
export const feathered = (width: number, height: number, edge: number, inner: string) => {
  const middle = box(edge, edge, width - 2 * edge, height - 2 * edge, edge, '#ffffff', { filter: blur(edge * 0.42) });
  const mask = define(
    (id) =>
      `<mask id="${id}" maskUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}">${middle}</mask>`,
  );
  return group(inner, { mask });
};
