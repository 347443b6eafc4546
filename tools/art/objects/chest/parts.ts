// Planks, metal strips and rivets, fixed to any side of the chest.
import type { Material } from '../../core/colour';
import { dice } from '../../core/dice';
import { each, midpoint, polygon, polyline, times, type Point } from '../../core/geometry';
import { linearAt, stop, vertical, type Stop } from '../../core/paint';
import { circle, line, path } from '../../core/shapes';
import { see, type Surface } from './space';

/** A stretch of a side: along it from `from` to `to`, and up from `foot` to `top`. */
export interface Stretch {
  from: number;
  to: number;
  foot: number;
  top: number;
}

/** Upper left, upper right, lower right, lower left. */
export type Corners = readonly [Point, Point, Point, Point];

const corners = (surface: Surface, { from, to, foot, top }: Stretch): Corners =>
  each([surface(from, top), surface(to, top), surface(to, foot), surface(from, foot)], see);

/** Colours from the upper edge of four corners to the lower. */
export const fromTop = ([a, b, c, d]: Corners, colours: readonly Stop[]) =>
  linearAt(colours, midpoint(a, b), midpoint(d, c));

const fromLeft = ([a, b, c, d]: Corners, colours: readonly Stop[]) => linearAt(colours, midpoint(a, d), midpoint(b, c));

const edge = (stroke: string, strokeWidth: number) => ({ stroke, strokeWidth, strokeLinejoin: 'round' }) as const;

export const plank = (surface: Surface, stretch: Stretch, light: number, wood: Material, seed: number) => {
  const { from, to, foot, top } = stretch;
  const random = dice(seed);
  const grain = times(7, (i) => {
    const height = foot + (top - foot) * (0.14 + 0.72 * random());
    const start = from + (to - from) * random() * 0.7;
    const end = Math.min(to, start + (to - from) * (0.12 + random() * 0.4));
    const wave = (k: number) => see(surface(start + ((end - start) * k) / 6, height + Math.sin(k * 0.9 + i) * 0.5));
    return polyline(times(7, wave));
  }).join('');
  const seen = corners(surface, stretch);
  const colours = [
    stop(0, wood.at(light + 0.22)),
    stop(0.12, wood.at(light + 0.06)),
    stop(0.7, wood.at(light - 0.05)),
    stop(1, wood.at(light - 0.2)),
  ];
  return path(polygon(seen), fromTop(seen, colours), edge(wood.ink, 1.5)) + line(grain, wood.ink, 1, { opacity: 0.38 });
};

/** A metal strip lying along the side. */
export const bar = (surface: Surface, stretch: Stretch, light: number, metal: Material) => {
  const seen = corners(surface, stretch);
  const colours = [
    stop(0, metal.at(light + 0.34)),
    stop(0.3, metal.at(light + 0.08)),
    stop(0.65, metal.at(light - 0.1)),
    stop(1, metal.at(light - 0.26)),
  ];
  return (
    path(polygon(seen), fromTop(seen, colours), edge(metal.ink, 2.2)) +
    line(polyline([seen[0]!, seen[1]!]), metal.white, 1.3, { opacity: 0.85 })
  );
};

/** A metal strip standing upright on the side. */
export const band = (surface: Surface, stretch: Stretch, light: number, metal: Material) => {
  const seen = corners(surface, stretch);
  const colours = [metal.at(light + 0.22), metal.at(light + 0.05), metal.at(light - 0.12)];
  return (
    path(polygon(seen), fromLeft(seen, colours), edge(metal.ink, 2.2)) +
    line(polyline([seen[0]!, seen[3]!]), metal.white, 1.3, { opacity: 0.85 })
  );
};

export const rivet = ([x, y]: Point, metal: Material, radius = 2.5) =>
  circle(x, y + radius * 0.35, radius * 1.25, metal.ink, { opacity: 0.75 }) +
  circle(x, y, radius, vertical([metal.white, metal.light, metal.dark]));

/** A thick metal edge along a line. */
export const metalEdge = (outline: string, metal: Material, width: number) =>
  line(outline, metal.ink, width * 1.5) + line(outline, vertical([metal.white, metal.pale, metal.base]), width);
