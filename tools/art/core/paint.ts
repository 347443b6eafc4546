// Paint is defined where it is used: `path(outline, vertical(['#fff', '#000']))`. Every gradient, clip or filter gets
// an id derived from its markup; a picture includes only the definitions that it references.
import { createHash } from 'node:crypto';
import { short, type Point } from './geometry';

/** A gradient stop: an offset from 0 to 1, a colour and an opacity. */
export type PlacedStop = readonly [place: number, colour: string, opacity?: number];

/** Colours without an offset are spread evenly. */
export type Stop = string | PlacedStop;

/** Builds a gradient stop. Prettier keeps a list of these calls on one line, but would break up nested arrays. */
export const stop = (place: number, colour: string, opacity = 1): PlacedStop => [place, colour, opacity];

/** The same colours the other way round. */
export const reversed = (stops: readonly PlacedStop[]) =>
  stops.map(([place, colour, opacity]) => stop(1 - place, colour, opacity)).toReversed();

/** The finished definitions by their id. */
const definitions = new Map<string, string>();

/** A content hash, so that a picture's markup does not depend on what was drawn before it. */
const idOf = (text: string) => `p${createHash('sha1').update(text).digest('hex').slice(0, 12)}`;

/** Registers a definition and returns the reference to it. `write` gets the id that it must carry. */
export const define = (write: (id: string) => string) => {
  const id = idOf(write(''));
  if (!definitions.has(id)) definitions.set(id, write(id));
  return `url(#${id})`;
};

/** All definitions that a piece of markup references, transitively. */
export const definitionsIn = (markup: string) => {
  const found = new Map<string, string>();
  const search = (text: string) => {
    for (const [, id = ''] of text.matchAll(/url\(#(p[\da-f]+)\)/g)) {
      const definition = definitions.get(id);
      if (!definition || found.has(id)) continue;
      found.set(id, definition);
      search(definition);
    }
  };
  search(markup);
  return [...found.values()].join('');
};

const stopElements = (stops: readonly Stop[]) =>
  stops
    .map((entry, i) => {
      const [place, colour, opacity = 1] = typeof entry === 'string' ? [i / (stops.length - 1 || 1), entry] : entry;
      const see = opacity === 1 ? '' : ` stop-opacity="${short(opacity)}"`;
      return `<stop offset="${+place.toFixed(4)}" stop-color="${colour}"${see}/>`;
    })
    .join('');

const linearGradient = (stops: readonly Stop[], from: Point, to: Point, units: string) =>
  define((id) => {
    const [x1, y1, x2, y2] = [...from, ...to].map(short);
    const line = `x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"`;
    return `<linearGradient id="${id}"${units} ${line}>${stopElements(stops)}</linearGradient>`;
  });

const radialGradient = (stops: readonly Stop[], centre: Point, radius: number, focus: Point, units: string) =>
  define((id) => {
    const [cx, cy, r, fx, fy] = [...centre, radius, ...focus].map(short);
    const circle = `cx="${cx}" cy="${cy}" r="${r}" fx="${fx}" fy="${fy}"`;
    return `<radialGradient id="${id}"${units} ${circle}>${stopElements(stops)}</radialGradient>`;
  });

const PICTURE_UNITS = ' gradientUnits="userSpaceOnUse"';

/** A linear gradient in the shape's bounding box: 0, 0 is its upper left corner, 1, 1 its lower right. */
export const linear = (stops: readonly Stop[], from: Point, to: Point) => linearGradient(stops, from, to, '');

export const vertical = (stops: readonly Stop[]) => linear(stops, [0, 0], [0, 1]);
export const horizontal = (stops: readonly Stop[]) => linear(stops, [0, 0], [1, 0]);
export const diagonal = (stops: readonly Stop[]) => linear(stops, [0, 0], [1, 1]);

/** A linear gradient in drawing coordinates: for strokes without a bounding box, and for parts that share one light. */
export const linearAt = (stops: readonly Stop[], from: Point, to: Point) =>
  linearGradient(stops, from, to, PICTURE_UNITS);

/** A radial gradient in the shape's bounding box. `focus` moves the highlight. */
export const radial = (
  stops: readonly Stop[],
  { centre = [0.5, 0.5], radius = 0.5, focus = centre }: { centre?: Point; radius?: number; focus?: Point } = {},
) => radialGradient(stops, centre, radius, focus, '');

/** A radial gradient of one colour that fades to transparent at the shape's edge. */
export const fading = (colour: string, opacity = 1) => radial([stop(0, colour, opacity), stop(1, colour, 0)]);

/** A radial gradient in drawing coordinates. */
export const radialAt = (stops: readonly Stop[], centre: Point, radius: number) =>
  radialGradient(stops, centre, radius, centre, PICTURE_UNITS);

/** Use as `clipPath`; most drawings read better with `within` from shapes. */
export const clip = (outline: string, rule: 'nonzero' | 'evenodd' = 'nonzero') =>
  define((id) => `<clipPath id="${id}"><path d="${outline}" clip-rule="${rule}"/></clipPath>`);
