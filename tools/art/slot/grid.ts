// Five reels of three cells on a screen of 844 × 390 px. All positions in a slot game derive from this.
import type { Point } from '../core/geometry';
import { mirrored } from '../core/shapes';

export const SCREEN = { width: 844, height: 390 } as const;

const REELS = 5;
const ROWS = 3;
export const CELL = { width: 94, height: 80 } as const;
const GAP = 4;

/** The area of all cells together. */
export const GRID = {
  x: 179,
  y: 48,
  width: REELS * CELL.width + (REELS - 1) * GAP,
  height: ROWS * CELL.height,
} as const;

/** A cell by its place: reels count from the left, rows from the top, both from 0. */
export interface Place {
  reel: number;
  row: number;
}

export const cornerOf = ({ reel, row }: Place): Point => [
  GRID.x + reel * (CELL.width + GAP),
  GRID.y + row * CELL.height,
];

export const middleOf = (place: Place): Point => {
  const [x, y] = cornerOf(place);
  return [x + CELL.width / 2, y + CELL.height / 2];
};

/** Scenery that stands at both sides of the reels, drawn once for the left. */
export const bothSidesOf = (left: string) => mirrored(left, SCREEN.width / 2);
