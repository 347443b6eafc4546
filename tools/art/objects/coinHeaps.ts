// Many coins at once: a stack, a pile and a burst. A seed changes the arrangement, never the look.
import type { Material } from '../core/colour';
import { dice } from '../core/dice';
import { polar, times } from '../core/geometry';
import { at } from '../core/shapes';
import { GOLD } from '../tones';
import { coin } from './coin';

export interface Stack {
  /** Diameter of a coin. */
  size: number;
  count: number;
  metal?: Material;
  seed?: number;
}

/** Coins lying on one another, seen from a little above. 0, 0 is the middle of the lowest. */
export const coinStack = ({ size, count, metal = GOLD, seed = 1 }: Stack) => {
  const random = dice(seed);
  return times(count, (i) => {
    const x = (random() - 0.5) * size * 0.07;
    const top = i === count - 1;
    return at(x, -i * size * 0.1, coin({ size, metal, tilt: 66, spin: top ? -12 : 0, under: i ? 0.5 : 0 }));
  }).join('');
};

export interface Pile {
  width: number;
  height: number;
  /** Diameter of a coin. */
  size: number;
  metal?: Material;
  rows?: number;
  seed?: number;
}

/** A heap on the ground: 0, 0 is the middle of its foot. Rows run from the back to the front. */
export const coinPile = ({ width, height, size, metal = GOLD, rows = 7, seed = 5 }: Pile) => {
  const random = dice(seed);
  const around = (reach: number) => (random() - 0.5) * reach;
  const row = (depth: number) => {
    const half = (width / 2) * (0.3 + 0.7 * depth ** 0.62) - size * 0.32;
    const count = Math.max(1, Math.round((half * 2) / (size * 0.55)));
    // Coins of one row cover each other in no order, or they would look like scales.
    const shuffled = times(count, (i) => i).toSorted(() => around(1));
    return shuffled.map((i) => {
      const side = count === 1 ? 0 : (i / (count - 1)) * 2 - 1;
      const slope = (1 - depth) ** 0.85 * (1 - side * side * (0.42 - 0.2 * depth)) + side * side * 0.06;
      const [x, y] = [side * half + around(size * 0.25), -height * slope + around(size * 0.16) - size * 0.28];
      const standing = random() < 0.28;
      const leaning = coin({
        size: size * (0.92 + depth * 0.12),
        metal,
        edge: 90 - side * 42 + around(60),
        tilt: standing ? 22 + random() * 22 : 48 + random() * 18,
        spin: around(70),
        under: 0.6,
        dim: random() * 0.16,
      });
      return at(x, y, leaning);
    });
  };
  return times(rows, (i) => row(i / (rows - 1)).join('')).join('');
};

export interface Burst {
  radius: number;
  count?: number;
  smallest?: number;
  largest?: number;
  /** Height against width. */
  flat?: number;
  metal?: Material;
  seed?: number;
}

/** Coins thrown outwards from 0, 0: the farther, the larger. */
export const coinBurst = ({
  radius,
  count = 26,
  smallest = 20,
  largest = 62,
  flat = 0.82,
  metal = GOLD,
  seed = 3,
}: Burst) => {
  const random = dice(seed);
  const thrown = times(count, (i) => {
    const way = i / count;
    // The golden angle spreads the coins without rows or gaps.
    const angle = i * 137.5 + random() * 20;
    const [x, y] = polar(radius * (0.2 + 0.72 * Math.sqrt(way)) * (0.94 + random() * 0.12), angle);
    const size = smallest + (largest - smallest) * way ** 1.5 * (0.75 + random() * 0.35);
    return { x, y: y * flat, size, angle };
  });
  return thrown
    .toSorted((a, b) => a.size - b.size)
    .map(({ x, y, size, angle }) => {
      const edge = angle + 180 + (random() - 0.5) * 80;
      return at(x, y, coin({ size, metal, edge, tilt: 8 + random() * 62, spin: random() * 80 - 40 }));
    })
    .join('');
};
