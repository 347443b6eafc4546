import { camera, type Point3 } from '../core/camera';
import type { Material } from '../core/colour';
import { points, polygon, polyline, rounded, type Point } from '../core/geometry';
import { linearAt, stop, vertical, type Stop } from '../core/paint';
import { at, line, mirrored, path, stroke } from '../core/shapes';
import { edition } from '../editions';
import { GOLD } from '../tones';
import { item } from './item';

const { see } = camera({ yaw: -30, pitch: 20, origin: [-2, 76], distance: 700 });

/** Corners of an upright or lying side, from its upper left, clockwise. */
type Side = readonly [Point3, Point3, Point3, Point3];

const paintedAlong = (corners: readonly Point[], colours: readonly Stop[]) =>
  linearAt(colours, corners[0]!, corners[3]!);

const side = (corners: Side, colours: readonly Stop[], seam?: string) => {
  const seen = corners.map(see);
  return path(rounded(seen, 3), paintedAlong(seen, colours), seam ? { stroke: seam, strokeWidth: 1.5 } : {});
};

const front = (half: number, depth: number, foot: number, top: number): Side => [
  [-half, top, depth],
  [half, top, depth],
  [half, foot, depth],
  [-half, foot, depth],
];
const right = (half: number, depth: number, foot: number, top: number): Side => [
  [depth, top, half],
  [depth, top, -half],
  [depth, foot, -half],
  [depth, foot, half],
];
const above = (halfWidth: number, halfDepth: number, height: number): Side => [
  [-halfWidth, height, -halfDepth],
  [halfWidth, height, -halfDepth],
  [halfWidth, height, halfDepth],
  [-halfWidth, height, halfDepth],
];

/** Two sides of a box with a band of ribbon; the right side lies in the shade. */
const box = (half: number, foot: number, top: number, paper: Material, band: number) =>
  side(front(half, half, foot, top), [paper.at(0.66), paper.at(0.5), paper.at(0.34)]) +
  side(right(half, half, foot, top), [paper.at(0.42), paper.at(0.28), paper.at(0.18)]) +
  side(front(band, half + 0.5, foot, top), [GOLD.white, GOLD.light, GOLD.base], GOLD.dark) +
  side(right(band, half + 0.5, foot, top), [GOLD.light, GOLD.base, GOLD.dark], GOLD.ink);

const lid = (half: number, height: number, paper: Material, band: number) =>
  side(above(half, half, height), [paper.at(0.72), paper.at(0.86)]) +
  side(above(band, half, height), [GOLD.pale, GOLD.white], GOLD.base) +
  side(above(half, band, height), [GOLD.pale, GOLD.white], GOLD.base);

const shade = (corners: Side) => {
  const seen = corners.map(see);
  return path(polygon(seen), paintedAlong(seen, [stop(0, '#2a0030', 0.7), stop(1, '#2a0030', 0)]));
};

const bow = () => {
  const edge = { stroke: GOLD.ink, strokeWidth: 3, strokeLinejoin: 'round' } as const;
  const silk = vertical([GOLD.white, GOLD.light, GOLD.base]);
  const loop =
    path('M0 0C10 -34 46 -50 62 -34C76 -18 46 4 0 2Z', silk, edge) +
    path('M10 -4C20 -24 42 -34 52 -26C58 -18 36 -6 10 -4Z', vertical([GOLD.dark, GOLD.at(0.3)]), {
      stroke: GOLD.dark,
      strokeWidth: 1.5,
    }) +
    line('M14 -22C26 -38 46 -43 56 -35', '#ffffff', 4) +
    path('M2 2C16 8 30 12 40 26L26 26L22 36C14 22 6 12 -2 6Z', vertical([GOLD.pale, GOLD.base]), edge);
  return (
    mirrored(loop) +
    path(rounded(points('-11,-12 11,-12 12,9 -12,9'), 7), silk, edge) +
    line('M-5 -7H4', '#ffffff', 3.4)
  );
};

export const gift = ({ paper = edition().accent, cover = edition().enamel } = {}) => {
  const [x, y] = see([0, 92, 0]);
  const lidEdge = polyline([see([-51, 88, 51]), see([51, 88, 51]), see([51, 88, -51])]);
  return item(
    box(44, 0, 66, paper, 10) +
      shade(front(44, 44.6, 54, 66)) +
      shade(right(44, 44.6, 54, 66)) +
      box(51, 62, 88, cover, 11) +
      lid(51, 88, cover, 11) +
      stroke(lidEdge, '#ffffff', 2.4, { opacity: 0.8 }) +
      at(x, y + 2, bow()),
  );
};
