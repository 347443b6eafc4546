// A window for a message or an explanation: frame, title and content.
import { windowFrame } from '../../controls/window';
import { roundedBox } from '../../core/geometry';
import { glint } from '../../core/light';
import { stop, vertical } from '../../core/paint';
import type { Picture } from '../../core/picture';
import { at, box, within } from '../../core/shapes';
import { edition } from '../../editions';
import { halo, headline } from '../../pictures/poster';

export interface Page {
  width: number;
  height: number;
  title: string;
  size?: number;
  draw: () => string;
  scale?: number;
}

export const page = ({ width, height, title, size = 40, draw, scale = 2 }: Page): Picture => ({
  width,
  height,
  scale,
  draw: () => {
    const top = size * 0.5;
    const floor = edition().hall[3];
    const frame = { width: width - 8, height: height - top - 4 };
    const room = roundedBox(13, top + 9, frame.width - 18, frame.height - 18, 18);
    return (
      at(4, top, windowFrame({ ...frame, ground: [edition().hall[1], edition().window[1]] })) +
      within(room, at(width / 2, height * 0.56, halo(width * 0.5, 0.7))) +
      within(room, box(0, height * 0.6, width, height * 0.4, 0, vertical([stop(0, floor, 0), stop(1, floor, 0.5)]))) +
      draw() +
      at(width / 2, top + size * 0.68, headline(title, width - 80, size, 0.1)) +
      at(width * 0.06, top + 8, glint(9)) +
      at(width * 0.95, height * 0.4, glint(7))
    );
  },
});
