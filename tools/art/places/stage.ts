import { blur } from '../core/filters';
import { roundedBox } from '../core/geometry';
import { box, group, line, within } from '../core/shapes';

/** Backgrounds fill a phone in landscape; the middle stays free for the app's content. */
export const WIDTH = 844;
export const HEIGHT = 390;
export const MIDDLE = WIDTH / 2;

/** Fills the whole picture. */
export const filled = (fill: string) => box(0, 0, WIDTH, HEIGHT, 0, fill);

/** Shows only what lies below the edge of the floor. */
export const onFloor = (floor: number, inner: string, depth = HEIGHT - floor) =>
  within(roundedBox(0, floor, WIDTH, depth), inner);

/** The wall's reflection in a polished floor. */
export const mirroredWall = (wall: string, floor: number, opacity: number) =>
  group(wall, { transform: `translate(0 ${floor * 2}) scale(1 -1)`, opacity, filter: blur(3, 0.05) });

/** Round bulbs along a line, each with its glow. */
export const bulbs = (outline: string, gap: number, size: number, light: string, socket: string) => {
  const row = { strokeDasharray: `0.1 ${gap}` };
  return (
    line(outline, light, size * 2.3, { ...row, opacity: 0.55, filter: blur(3, 0.15) }) +
    line(outline, socket, size * 1.4, row) +
    line(outline, '#fffbe6', size, row)
  );
};
