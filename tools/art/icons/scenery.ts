// Backgrounds for the figures. A scene fills the icon's whole square; the tile clips it to its shape.
import { fan, times, type Point } from '../core/geometry';
import { vignette } from '../core/light';
import { radialAt, stop } from '../core/paint';
import { at, box, circle, group, path } from '../core/shapes';

export const SQUARE = 300;

export const backdrop = (paint: string) => box(0, 0, SQUARE, SQUARE, 0, paint);

/** Shade towards the corners, in a deep colour of the scene: black would make it dirty. */
export const darkCorners = (colour: string, opacity = 0.45) => vignette(SQUARE, SQUARE, colour, opacity * 1.3);

export interface Rays {
  from: Point;
  radius: number;
  count: number;
  colour?: string;
  opacity?: number;
  turn?: number;
  /** The lit part of the circle, from 0 to 1. */
  share?: number;
}

/** Beams of light that fade towards their ends. */
export const rays = ({
  from: [x, y],
  radius,
  count,
  colour = '#ffffff',
  opacity = 0.5,
  turn = 0,
  share = 0.5,
}: Rays) => {
  const faded = radialAt([stop(0, colour), stop(1, colour, 0)], [0, 0], radius);
  return at(x, y, path(fan(count, radius, (360 / count) * share, turn), faded, { opacity }));
};

/** A night sky: small stars and a few larger ones, down to `height`. */
export const stars = (count: number, height = 140, colour = '#ffffff') => {
  const star = (i: number) => circle(((i * 73) % 290) + 5, ((i * 47) % height) + 8, i % 3 ? 0.9 : 1.7, colour);
  return group(times(count, star).join(''), { opacity: 0.9 });
};
