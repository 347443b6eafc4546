import { camera, type Point3 } from '../core/camera';
import { material, type Material } from '../core/colour';
import { drop, outlined } from '../core/filters';
import { point, points, polar, polygon, times, type Point } from '../core/geometry';
import { linearAt } from '../core/paint';
import { at, group, path, swollen } from '../core/shapes';
import { INK } from './item';

/** Half the length of an edge. */
const HALF = 30;

/** Where a point of a flat side lies in space, and how light falls on that side from top to foot. */
const SIDES = {
  top: { place: (a: number, b: number): Point3 => [a, HALF, -b], light: [0.95, 0.8] },
  front: { place: (a: number, b: number): Point3 => [a, b, HALF], light: [0.74, 0.56] },
  right: { place: (a: number, b: number): Point3 => [HALF, b, -a], light: [0.5, 0.34] },
  left: { place: (a: number, b: number): Point3 => [-HALF, b, a], light: [0.56, 0.4] },
};

type Side = keyof typeof SIDES;

/** Where the pips of each value stand, from 1 to 6: column and row. */
const PIPS = [
  points('0,0'),
  points('-1,-1 1,1'),
  points('-1,-1 0,0 1,1'),
  points('-1,-1 1,-1 -1,1 1,1'),
  points('-1,-1 1,-1 0,0 -1,1 1,1'),
  points('-1,-1 1,-1 -1,0 1,0 -1,1 1,1'),
];

interface Die {
  yaw: number;
  pitch: number;
  size: number;
  colour: Material;
  /** Colours of a pip: its edge, which catches shade, and its floor. */
  pip: readonly [string, string];
  shows: { side: Side; value: number }[];
}

/** A square with round corners, as points that can be projected. */
const roundSquare = (half: number, radius: number) =>
  [0, 90, 180, 270].flatMap((turn) => {
    const centre = polar((half - radius) * Math.SQRT2, turn + 45);
    return times(7, (i) => polar(radius, turn + i * 15, centre));
  });

const circlePoints = (radius: number, centre: Point) => times(20, (i) => polar(radius, i * 18, centre));

const die = ({ yaw, pitch, size, colour, pip, shows }: Die) => {
  const { see } = camera({ yaw, pitch, scale: size, distance: 420 });
  const seen = (side: Side, outline: Point[]) => outline.map(([a, b]) => see(SIDES[side].place(a, b)));
  const hole = (side: Side, [column, row]: Point) => {
    const round = (radius: number, shift: number) =>
      polygon(seen(side, circlePoints(radius, [column * 15, row * 15 + shift])));
    return (
      path(round(6.6, -0.9), colour.at(0.98), { opacity: 0.75 }) +
      path(round(6.3, 0), pip[0]) +
      path(round(4.6, -1.1), pip[1])
    );
  };
  // The edges between the sides are rounded: a body in one tone shows between them.
  const body = shows.map(({ side }) => swollen(polygon(seen(side, roundSquare(HALF, 9))), colour.at(0.71), size * 2.5));
  const sides = shows.map(({ side, value }) => {
    const { light } = SIDES[side];
    const [top, foot] = seen(side, [point(0, HALF), point(0, -HALF)]) as [Point, Point];
    const face = linearAt([colour.at(light[0]!), colour.at(light[1]!)], top, foot);
    const holes = PIPS[value - 1]!.map((place) => hole(side, place));
    return path(polygon(seen(side, roundSquare(HALF - 0.6, 12))), face) + holes.join('');
  });
  return group([...body, ...sides].join(''), { filter: outlined({ width: 3.8, colour: INK }) });
};

const PINK_DIE: Die = {
  yaw: 32,
  pitch: 30,
  size: 1.28,
  colour: material(['#3a0030', '#7a0668', '#b81496', '#e63cc0', '#ff77dc', '#ffd0f4']),
  pip: ['#ffffff', '#ffe3fa'],
  shows: [
    { side: 'front', value: 3 },
    { side: 'left', value: 2 },
    { side: 'top', value: 5 },
  ],
};
const WHITE_DIE: Die = {
  yaw: -32,
  pitch: 28,
  size: 1.42,
  colour: material(['#5a3a7a', '#9a7fc0', '#cdb9e6', '#eee2fb', '#fdf9ff', '#ffffff']),
  pip: ['#3b0170', '#7a1cc4'],
  shows: [
    { side: 'front', value: 5 },
    { side: 'right', value: 4 },
    { side: 'top', value: 6 },
  ],
};

export const dicePair = () => {
  const pair = at(40, -22, die(PINK_DIE)) + at(-32, 34, die(WHITE_DIE));
  return group(at(-4, -9, pair, { scale: 0.95 }), { filter: drop(5, 4, 0.5) });
};
