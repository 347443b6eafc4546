import type { Material } from '../core/colour';
import { blur } from '../core/filters';
import { regularPoints, rounded, star } from '../core/geometry';
import { stop, vertical } from '../core/paint';
import { at, line, path, scaled, swollen, within } from '../core/shapes';
import { SILVER, TEAL } from '../tones';
import { facetedStar } from './facetedStar';
import { sheen } from './item';

const hexagon = (radius: number) => rounded(regularPoints(6, radius), radius * 0.245);

export interface TokenOptions {
  size: number;
  enamel?: Material;
  metal?: Material;
}

/** A loyalty point: silver rim, enamel, a raised star. Its middle is at 0, 0. */
export const token = ({ size, enamel = TEAL, metal = SILVER }: TokenOptions) => {
  const slope = [
    stop(0, metal.pale),
    stop(0.45, metal.light),
    stop(0.5, metal.base),
    stop(0.9, metal.light),
    stop(1, metal.white),
  ];
  const face = [
    stop(0, enamel.light),
    stop(0.5, enamel.base),
    stop(0.52, enamel.at(0.3)),
    stop(0.85, enamel.base),
    stop(1, enamel.pale),
  ];
  const shape = star(5, 52, 26);
  const emblem =
    at(0, 6, path(shape, enamel.ink, { opacity: 0.55, filter: blur(3) })) +
    swollen(shape, enamel.ink, 4.5) +
    swollen(shape, '#ffffff', 1.5) +
    facetedStar(51, metal);
  return scaled(
    size / 212,
    path(hexagon(106), '#0a1038') +
      path(hexagon(102), sheen(metal)) +
      path(hexagon(95), vertical(slope)) +
      path(hexagon(83), vertical([metal.ink, metal.dark, metal.pale])) +
      path(hexagon(79.5), vertical(face)) +
      line(hexagon(70), enamel.pale, 1.6, { opacity: 0.7 }) +
      at(0, 3, emblem) +
      within(hexagon(79), path('M-100 20L20 -100L48 -72L-72 48Z', '#ffffff', { opacity: 0.26 })) +
      line('M-82 -10V-40Q-82 -48 -75 -52L-30 -78', '#ffffff', 6.5) +
      line('M70 50L34 71', '#ffffff', 4, { opacity: 0.8 }),
  );
};
