import { label } from '../controls/label';
import { blur } from '../core/filters';
import { polyline, type Point } from '../core/geometry';
import { shine } from '../core/light';
import { vertical } from '../core/paint';
import { box, line } from '../core/shapes';
import { inked, modelled } from '../icons/parts/figure';
import { GILT } from '../icons/parts/metal';
import { GRID, middleOf } from './grid';

/** The row on each reel. Odd lines begin at their number on the left, even ones end at theirs on the right. */
export const PAYLINES = [
  { number: 1, colour: '#ff4f6a', rows: [0, 0, 0, 0, 0] },
  { number: 2, colour: '#3fd0ff', rows: [0, 1, 2, 1, 0] },
  { number: 3, colour: '#7be04a', rows: [1, 1, 1, 1, 1] },
  { number: 4, colour: '#ffd83a', rows: [1, 0, 1, 2, 1] },
  { number: 5, colour: '#d06aff', rows: [2, 2, 2, 2, 2] },
  { number: 6, colour: '#ff8a2a', rows: [2, 1, 0, 1, 2] },
] as const;
export type Payline = (typeof PAYLINES)[number];

const isLeft = ({ number }: Payline) => number % 2 === 1;

/** Glow, dark edge, colour and a white core along any line. */
const lit = (outline: string, colour: string, width: number) =>
  line(outline, colour, width * 2.6, { opacity: 0.75, filter: blur(width * 0.8, 0.3) }) +
  line(outline, '#1a0a2a', width * 1.75) +
  line(outline, colour, width) +
  line(outline, '#ffffff', width * 0.34, { opacity: 0.9 });

export const payline = (course: Payline) => {
  const points = course.rows.map((row, reel) => middleOf({ reel, row }));
  const start: Point = [GRID.x - 12, points[0]![1]];
  const end: Point = [GRID.x + GRID.width + 12, points[points.length - 1]![1]];
  return lit(polyline(isLeft(course) ? [start, ...points] : [...points, end]), course.colour, 5);
};

/** The course of a line in miniature, for the pay table: 68 × 24 px from 0, 0. */
export const paylineSketch = ({ rows, colour }: Payline) => {
  const outline = polyline(rows.map((row, reel): Point => [reel * 17, row * 12]));
  return line(outline, '#0a0418', 8) + line(outline, colour, 4.6) + line(outline, '#ffffff', 1.4, { opacity: 0.9 });
};

/** The number of a line on its tab; it lights up when the line wins. */
export const paylineTab = ({ number, colour }: Payline, { active = false } = {}) =>
  (active ? shine(0, 0, 22, '#ffe27a', 0.9) : '') +
  inked(
    { colour: '#04103a', width: 1.1 },
    modelled(
      { depth: 1, softness: 0.7 },
      box(-12, -11, 24, 22, 7, GILT),
      box(-9.5, -8.5, 19, 17, 5, active ? vertical(['#fffbe0', '#ffd83a', '#f08a00']) : colour),
    ),
    box(-8, -7.5, 16, 6, 3, '#ffffff', { opacity: 0.45 }),
  ) +
  label(String(number), 13, { ink: '#1a0a2a' });

/** Where the tab of a line sits on the frame. */
export const tabPlace = (course: Payline): Point => {
  const row = Math.floor((course.number - 1) / 2);
  const [, y] = middleOf({ reel: 0, row });
  return [isLeft(course) ? GRID.x - 10 : GRID.x + GRID.width + 10, y + 1];
};
