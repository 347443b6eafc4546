import { material } from '../core/colour';
import { polygon, polyline, points, type Point } from '../core/geometry';
import { radial, stop, vertical } from '../core/paint';
import { at, ellipse, line, path, swollen, within } from '../core/shapes';
import { RAMPS } from '../tones';

// A brilliant seen from a little above. Its corners, from the table down to the foot:
const TABLE_LEFT: Point = [-54, -62];
const TABLE_RIGHT: Point = [54, -62];
const INNER_LEFT: Point = [-52, -40];
const INNER_RIGHT: Point = [52, -40];
const LEFT: Point = [-96, -14];
const RIGHT: Point = [96, -14];
const WAIST_LEFT: Point = [-30, -6];
const WAIST: Point = [0, -6];
const WAIST_RIGHT: Point = [30, -6];
const FOOT: Point = [0, 92];

const SHAPE = polygon([TABLE_LEFT, TABLE_RIGHT, RIGHT, FOOT, LEFT]);

/** Corners of a facet and its light at the top and at the foot. Neighbours never share a tone. */
const FACETS: [Point[], number, number][] = [
  // table and crown
  [[TABLE_LEFT, TABLE_RIGHT, INNER_RIGHT, INNER_LEFT], 0.97, 0.84],
  [[TABLE_LEFT, INNER_LEFT, LEFT], 0.9, 0.7],
  [[INNER_LEFT, WAIST_LEFT, LEFT], 0.56, 0.36],
  [[TABLE_RIGHT, RIGHT, INNER_RIGHT], 0.58, 0.42],
  [[INNER_RIGHT, RIGHT, WAIST_RIGHT], 0.36, 0.22],
  [[INNER_LEFT, WAIST, WAIST_LEFT], 0.8, 0.58],
  [[INNER_RIGHT, WAIST, WAIST_RIGHT], 0.5, 0.34],
  [[INNER_LEFT, INNER_RIGHT, WAIST], 1, 0.74],
  [points('-14,-40 14,-40 0,-6'), 0.9, 0.98],
  // pavilion: the light runs together at the foot
  [[LEFT, WAIST_LEFT, FOOT], 0.34, 0.5],
  [[LEFT, [-63, -10], FOOT], 0.56, 0.4],
  [[WAIST_LEFT, WAIST, FOOT], 0.3, 0.86],
  [[[-15, -6], WAIST, FOOT], 0.52, 0.9],
  [[WAIST, WAIST_RIGHT, FOOT], 0.18, 0.72],
  [[[15, -6], WAIST_RIGHT, FOOT], 0.3, 0.6],
  [[WAIST_RIGHT, RIGHT, FOOT], 0.4, 0.3],
  [[[63, -10], RIGHT, FOOT], 0.12, 0.34],
  [points('-78,-1 -50,1 -40,16'), 0.86, 0.6],
  [points('40,2 64,0 36,22'), 0.66, 0.5],
];

/** Edges that catch the light, and how much. */
const EDGES: [Point[], number][] = [
  [[LEFT, WAIST_LEFT, WAIST, WAIST_RIGHT, RIGHT], 0.75],
  [[TABLE_LEFT, INNER_LEFT, WAIST_LEFT], 0.55],
  [[TABLE_RIGHT, INNER_RIGHT, WAIST_RIGHT], 0.35],
  [[INNER_LEFT, INNER_RIGHT], 0.6],
  [[INNER_LEFT, WAIST, INNER_RIGHT], 0.4],
  [[WAIST_LEFT, FOOT, WAIST_RIGHT], 0.35],
];

const REFLECTIONS: [string, number][] = [
  ['M-48 -58L12 -58L0 -44L-45 -44Z', 0.85],
  ['M18 -58L28 -58L15 -44L6 -44Z', 0.6],
  ['M-84 -10L-70 -9L-22 52L-28 56Z', 0.42],
];

export const GEM_COLOURS = ['red', 'blue', 'green', 'violet', 'pink', 'teal'] as const;
export type GemColour = (typeof GEM_COLOURS)[number];

/** A cut stone, centred on 0, 0. */
export const gem = ({ size, colour = 'pink' }: { size: number; colour?: GemColour }) => {
  const stone = material(RAMPS[colour]);
  const facets = FACETS.map(([corners, top, foot]) =>
    path(polygon(corners), vertical([stone.at(top), stone.at(foot)]), {
      stroke: stone.at((top + foot) / 2),
      strokeWidth: 0.7,
      strokeLinejoin: 'round',
    }),
  );
  const fire = radial([stop(0, stone.white, 0.95), stop(0.4, stone.pale, 0.5), stop(1, stone.pale, 0)]);
  return at(
    0,
    -size * 0.07,
    swollen(SHAPE, stone.ink, 7.5) +
      swollen(SHAPE, vertical([stone.white, stone.pale, stone.light]), 3) +
      facets.join('') +
      within(SHAPE, ellipse(0, 78, 44, 44, fire)) +
      EDGES.map(([corners, opacity]) => line(polyline(corners), '#ffffff', 2, { opacity })).join('') +
      REFLECTIONS.map(([shape, opacity]) => path(shape, '#ffffff', { opacity })).join(''),
    { scale: size / 200 },
  );
};
