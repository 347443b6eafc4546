import { mix, type Material } from '../core/colour';
import { drop } from '../core/filters';
import { point, polyline, spread, times, xy, type Point } from '../core/geometry';
import { linearAt } from '../core/paint';
import { at, group, line, path } from '../core/shapes';

const LEAFLETS = 19;

interface Frond {
  x: number;
  y: number;
  turn: number;
  length: number;
  /** How far it lies in the dark: 0 to 1. */
  shade: number;
  /** How much its end hangs down. */
  bend: number;
}

/** From the back to the front, all growing from beyond the left edge. */
const FRONDS: Frond[] = [
  { x: -30, y: 60, turn: 36, length: 190, shade: 0.55, bend: 0.3 },
  { x: -26, y: 20, turn: -2, length: 210, shade: 0.4, bend: 0.4 },
  { x: -34, y: 110, turn: 58, length: 170, shade: 0.3, bend: 0.2 },
  { x: -30, y: -16, turn: 14, length: 190, shade: 0.08, bend: 0.36 },
  { x: -20, y: 420, turn: -74, length: 190, shade: 0.5, bend: 0.34 },
  { x: -40, y: 380, turn: -40, length: 200, shade: 0.3, bend: 0.36 },
  { x: -34, y: 408, turn: -16, length: 180, shade: 0.05, bend: 0.2 },
];

const frond = (leaf: Material, { length, shade, bend }: Frond) => {
  const colour = (light: number) => mix(leaf.at(light), leaf.ink, shade);
  const rib = (part: number): Point => [length * part, length * bend * part * part];

  /** A narrow leaf from the rib outwards; `side` -1 is the upper one, which catches more light. */
  const leaflet = (part: number, side: 1 | -1) => {
    const root = rib(part);
    const reach = length * 0.42 * Math.sin(Math.PI * (0.14 + 0.8 * part)) ** 0.8 * (1 - 0.25 * part);
    const angle = Math.atan(2 * bend * part) + side * (1.02 - 0.55 * part);
    const place = (along: number, across: number) =>
      point(
        root[0] + reach * (Math.cos(angle) * along - Math.sin(angle) * across),
        root[1] + reach * (Math.sin(angle) * along + Math.cos(angle) * across),
      );
    const tip = place(1, side * 0.13);
    const [upper, lower] = [place(0.4, -0.115 - side * 0.02), place(0.4, 0.115 - side * 0.02)];
    const light = side < 0 ? 0.52 : 0.34;
    const outline = `M${xy(root)}Q${xy(upper)} ${xy(tip)}Q${xy(lower)} ${xy(root)}Z`;
    return path(outline, linearAt([colour(light - 0.12 + 0.14 * part), colour(light + 0.14 * part)], root, tip), {
      stroke: colour(0),
      strokeWidth: 0.8,
      strokeOpacity: 0.7,
    });
  };

  // The outermost leaflets come first, so that each covers the root of the next one.
  const leaflets = times(LEAFLETS, (i) => (LEAFLETS - i) / LEAFLETS).map(
    (part) => leaflet(part, -1) + leaflet(part, 1),
  );
  const stem = polyline(spread(0, 1, 12).map(rib));
  return leaflets.join('') + line(stem, colour(0), 4.6) + line(stem, colour(0.72), 2.2);
};

/** Palm leaves reaching in from the left. */
export const palms = (leaf: Material) =>
  group(FRONDS.map((entry) => at(entry.x, entry.y, frond(leaf, entry), { turn: entry.turn })).join(''), {
    filter: drop(6, 8, 0.6, '#00090d'),
  });
