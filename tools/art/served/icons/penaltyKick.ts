import { polygon, polyline, times, type Point } from '../../core/geometry';
import { shine } from '../../core/light';
import { radial, vertical } from '../../core/paint';
import { at, box, circle, line, path, within } from '../../core/shapes';
import { disc } from '../../core/geometry';
import type { Game } from '../../icons/gameIcon';
import { bothSides, gleam, inked, modelled } from '../../icons/parts/figure';
import { backdrop, darkCorners } from '../../icons/scenery';
import { aroundTile, band, downTheTile, SILVER_BAND, tileFrame } from '../../icons/tile';

type Point3 = readonly [number, number, number];

const GOLDEN = (1 + Math.sqrt(5)) / 2;

/** The twelve black fields of a football lie where an icosahedron has its corners. */
const CORNERS: readonly Point3[] = [-1, 1].flatMap((a) =>
  [-GOLDEN, GOLDEN].flatMap((b): Point3[] => [
    [0, a, b],
    [a, b, 0],
    [b, 0, a],
  ]),
);

const turned = ([x, y, z]: Point3): Point3 => {
  const [a, b] = [0.5, -0.36];
  const [x1, z1] = [x * Math.cos(a) + z * Math.sin(a), z * Math.cos(a) - x * Math.sin(a)];
  return [x1, y * Math.cos(b) - z1 * Math.sin(b), y * Math.sin(b) + z1 * Math.cos(b)];
};

/** A point on the ball between two corners, and whether it faces the viewer. */
const between = (from: Point3, to: Point3, part: number) => {
  const [x, y, z] = turned([0, 1, 2].map((axis) => from[axis]! + (to[axis]! - from[axis]!) * part) as never);
  const length = Math.hypot(x, y, z);
  return { place: [(x / length) * 70, (y / length) * 70] as Point, depth: z / length };
};

const neighbours = (corner: Point3) =>
  CORNERS.filter((other) => Math.abs(Math.hypot(...corner.map((value, i) => value - other[i]!)) - 2) < 0.01);

export const football = () => {
  const white = radial(['#ffffff', '#f4f7ff', '#b9c4de', '#6c7898'], { centre: [0.4, 0.3], radius: 0.75 });
  const seams = CORNERS.flatMap((corner) =>
    neighbours(corner).flatMap((other) => {
      const ends = [1 / 3, 0.5].map((part) => between(corner, other, part));
      return ends.every(({ depth }) => depth > 0) ? [polyline(ends.map(({ place }) => place))] : [];
    }),
  );
  const fields = CORNERS.flatMap((corner) => {
    const { place: middle, depth } = between(corner, corner, 0);
    if (depth < -0.12) return [];
    const edge = neighbours(corner).map((other) => between(corner, other, 1 / 3).place);
    const angle = ([x, y]: Point) => Math.atan2(y - middle[1], x - middle[0]);
    return [polygon(edge.toSorted((a, b) => angle(a) - angle(b)))];
  });
  const dark = radial(['#4a5270', '#141828'], { centre: [0.4, 0.3], radius: 0.8 });
  return modelled(
    { depth: 7, softness: 6, light: 0.8, shade: '#0a1a3a' },
    circle(0, 0, 70, white),
    within(disc(70), line(seams.join(''), '#5a6484', 2.2) + fields.map((field) => path(field, dark)).join('')),
  );
};

const net = () => {
  const across = times(12, (i) => `M0 ${20 + i * 16}Q150 ${32 + i * 15} 300 ${20 + i * 16}`);
  const down = times(17, (i) => `M${6 + i * 18} 0Q${150 + (i - 8) * 15} 110 ${6 + i * 18} 220`);
  return line([...across, ...down].join(''), '#ffffff', 1.4, { opacity: 0.55 });
};

const post = () => box(250, 34, 13, 200, 5, vertical(['#ffffff', '#e4ecff', '#9fb0d4']));

/** The ball on its way into the net, with the light of the stadium behind it. */
export const penaltyKick: Game = {
  name: 'Penalty Kick',
  scene: () => [
    backdrop(vertical(['#07245c', '#1460b8', '#3fb0e8', '#1f8a3a'])),
    shine(40, 20, 90, '#ffffff', 0.8) + shine(260, 20, 90, '#ffffff', 0.8),
    net(),
    path('M0 208Q150 196 300 208V300H0Z', vertical(['#6ad83a', '#1f8a24', '#0a4a1a'])),
    times(5, (i) =>
      path(`M${i * 70 - 20} 300L${i * 46 + 46} 203H${i * 46 + 69}L${i * 70 + 15} 300Z`, '#ffffff', { opacity: 0.12 }),
    ).join(''),
    bothSides(post()) + box(37, 30, 226, 13, 5, vertical(['#ffffff', '#c4d2f0'])),
    darkCorners('#021434', 0.5),
  ],
  frame: () =>
    tileFrame({
      bands: [band(4, SILVER_BAND), band(9, downTheTile('#4fd06a', '#14883a', '#06401c')), band(3, SILVER_BAND)],
      seam: '#04240f',
      ornaments: [aroundTile(40, 8.5, (i) => (i % 2 ? '' : path('M-5 -3H5L0 4Z', '#ffffff', { opacity: 0.9 })))],
    }),
  light: { colour: '#e4f6ff', softness: 10, opacity: 0.9 },
  figure: () => [
    line('M40 186Q78 176 104 156M30 158Q72 150 96 138M52 208Q86 198 112 174', '#ffffff', 5, { opacity: 0.7 }),
    inked('#06142e', at(158, 118, football(), { scale: 1.06 })),
    at(158, 118, gleam(-26, -42, 17, -34, 0.85)),
  ],
  glints: [[206, 66, 12]],
  title: {
    lines: [
      { text: 'PENALTY', y: 247, width: 246, height: 42, top: 8, bottom: 0 },
      { text: 'KICK', y: 281, width: 112, height: 25, spacing: 40, fill: vertical(['#ffffff', '#ffe27a']) },
    ],
    fill: vertical(['#ffffff', '#d8ffc0', '#6ae03a', '#1f9a24']),
    outline: '#06341a',
    side: '#021a0c',
  },
};
