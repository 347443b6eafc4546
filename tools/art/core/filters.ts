// Effects for the `filter` attribute. They follow the edge of the shape they are applied to, so they fit any shape.
import { short } from './geometry';
import { define } from './paint';

/** A filter from SVG primitives. `margin` is the room around the shape, as a fraction of its size. */
export const filter = (primitives: string, margin = 0.3) =>
  define((id) => {
    const size = short(1 + 2 * margin);
    const area = `x="${-margin}" y="${-margin}" width="${size}" height="${size}"`;
    return `<filter id="${id}" ${area} color-interpolation-filters="sRGB">${primitives}</filter>`;
  });

export const blur = (softness: number, margin = 0.6) =>
  filter(`<feGaussianBlur stdDeviation="${short(softness)}"/>`, margin);

/** A soft shadow straight below. */
export const drop = (distance = 3, softness = 3, opacity = 0.45, colour = '#12001f', margin = 0.25) => {
  const flood = `flood-color="${colour}" flood-opacity="${opacity}"`;
  return filter(`<feDropShadow dx="0" dy="${short(distance)}" stdDeviation="${short(softness)}" ${flood}/>`, margin);
};

const flood = (colour: string, opacity = 1) => `<feFlood flood-color="${colour}" flood-opacity="${opacity}"/>`;

const merge = (...layers: string[]) =>
  `<feMerge>${layers.map((layer) => `<feMergeNode in="${layer}"/>`).join('')}</feMerge>`;

export interface Relief {
  /** How far light and shade reach into the shape. */
  depth?: number;
  softness?: number;
  light?: string;
  lightOpacity?: number;
  shade?: string;
  shadeOpacity?: number;
  /** The shade reaches a little deeper than the light, unless told otherwise. */
  shadeDepth?: number;
  shadeSoftness?: number;
  /** Room around the shape, as a fraction of its size: an outline needs more of it on a narrow shape. */
  margin?: number;
}

/** Gives a flat shape volume: a light band inside its upper edge, a dark band inside its lower edge. */
export const raised = ({
  depth = 2,
  softness = 1,
  light = '#ffffff',
  lightOpacity = 0.9,
  shade = '#000000',
  shadeOpacity = 0.45,
  shadeDepth = depth * 1.3,
  shadeSoftness = softness * 1.3,
  margin = 0.2,
}: Relief = {}) => {
  // An inner shadow: the shape's surroundings, offset and blurred, clipped to the shape.
  const band = (distance: number, soft: number, colour: string, opacity: number, result: string) =>
    `<feOffset in="outside" dy="${short(distance)}"/><feGaussianBlur stdDeviation="${short(soft)}" result="moved"/>` +
    `${flood(colour, opacity)}<feComposite in2="moved" operator="in"/>` +
    `<feComposite in2="SourceAlpha" operator="in" result="${result}"/>`;
  return filter(
    '<feComponentTransfer in="SourceAlpha" result="outside">' +
      '<feFuncA type="table" tableValues="1 0"/></feComponentTransfer>' +
      band(depth, softness, light, lightOpacity, 'light') +
      band(-shadeDepth, shadeSoftness, shade, shadeOpacity, 'shade') +
      merge('SourceGraphic', 'shade', 'light'),
    margin,
  );
};

// Dilates the shape by `width`: blurs its alpha, then steepens it into a hard edge again.
const widened = (width: number) =>
  `<feGaussianBlur in="SourceAlpha" stdDeviation="${short(width * 0.73)}"/>` +
  '<feComponentTransfer result="wide"><feFuncA type="linear" slope="14" intercept="-0.7"/></feComponentTransfer>';

const aroundWide = (softness: number, colour: string, opacity: number, result: string) =>
  `<feGaussianBlur in="wide" stdDeviation="${short(softness)}" result="soft"/>` +
  `${flood(colour, opacity)}<feComposite in2="soft" operator="in" result="${result}"/>`;

export interface Outline {
  /** Visible width of the line, outside the shape. */
  width?: number;
  colour?: string;
  /** A soft shadow below the line. */
  shadow?: { distance: number; softness: number; opacity: number };
  /** Coloured light behind everything. */
  glow?: { colour: string; softness: number; opacity: number };
}

/** One even dark line around a whole group, however many parts it has. */
export const outlined = ({ width = 2.5, colour = '#1c0528', shadow, glow }: Outline = {}) =>
  filter(
    widened(width) +
      `${flood(colour)}<feComposite in2="wide" operator="in" result="line"/>` +
      (glow ? aroundWide(glow.softness, glow.colour, glow.opacity, 'glow') : '') +
      (shadow
        ? aroundWide(shadow.softness, colour, shadow.opacity, 'below') +
          `<feOffset in="below" dy="${short(shadow.distance)}" result="shadow"/>`
        : '') +
      merge(...(glow ? ['glow'] : []), ...(shadow ? ['shadow'] : []), 'line', 'SourceGraphic'),
    0.25,
  );

/** A shape's glow without the shape, for a light that belongs to the scene behind a figure. */
export const aura = (colour: string, softness = 9, opacity = 0.9) =>
  filter(widened(2) + aroundWide(softness, colour, opacity, 'light'), 0.25);
