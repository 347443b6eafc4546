// A tutorial's speech bubble, with the tooltips' rim and lettering and an arrow towards its subject.
import { label } from '../../controls/label';
import { mix } from '../../core/colour';
import { blur } from '../../core/filters';
import { roundedBox } from '../../core/geometry';
import { linearAt } from '../../core/paint';
import type { Picture } from '../../core/picture';
import { at, box, path, swollen } from '../../core/shapes';
import { edition } from '../../editions';
import { METALS, OUTLINE, SHADOW } from '../../tones';

export interface Bubble {
  width: number;
  height: number;
  /** In capitals, above the lines. */
  title?: string;
  /**
   * Each entry becomes one row. Nothing here wraps or measures the text, so the caller has to
   * break the lines and choose a width and height that hold them.
   */
  lines: readonly string[];
  /** The side with the tip, and where it stands along that side, from 0 to 1. */
  tip?: { side: 'top' | 'foot' | 'left' | 'right'; at: number };
  size?: number;
}

const TIP = 13;

export const bubble = ({ width, height, title, lines, tip, size = 13 }: Bubble): Picture => ({
  width,
  height,
  scale: 3,
  draw: () => {
    // The side with the tip gives up 16 units and the others 4, which leaves space for the rim;
    // the foot loses one more for the shadow, which falls 2 lower.
    const room = (side: string) => (tip?.side === side ? TIP + 3 : 4);
    const [left, top] = [room('left'), room('top')];
    const [right, foot] = [width - room('right'), height - room('foot') - 1];
    // The arrow's base is 22 wide and sunk 2 into the body, so no seam opens. The body's corners
    // have a radius of 14, so the tip should stay about 25 from either end: on a body 192 long,
    // between 0.13 and 0.87.
    const arrow = () => {
      if (!tip) return '';
      const [x, y] = [left + (right - left) * tip.at, top + (foot - top) * tip.at];
      return {
        top: `M${x - 11} ${top + 2}L${x} ${top - TIP}L${x + 11} ${top + 2}Z`,
        foot: `M${x - 11} ${foot - 2}L${x} ${foot + TIP}L${x + 11} ${foot - 2}Z`,
        left: `M${left + 2} ${y - 11}L${left - TIP} ${y}L${left + 2} ${y + 11}Z`,
        right: `M${right - 2} ${y - 11}L${right + TIP} ${y}L${right - 2} ${y + 11}Z`,
      }[tip.side];
    };
    const body = roundedBox(left, top, right - left, foot - top, 14);
    const shape = body + arrow();
    const { bar } = edition();
    // The gradient is set in picture coordinates and reaches beyond the body by the tip's length,
    // so an arrow at the top or foot still gets its share of the metal's shading.
    const metal = linearAt(METALS[edition().metal].frame, [0, top - TIP], [0, foot + TIP]);
    const paper = linearAt([bar[1], bar[2]], [0, top], [0, foot]);
    const ink = mix(bar[3], '#000000', 0.5);
    const titleSize = size * 1.25;
    const step = size * 1.28;
    // The text block's height, used to centre it. At size 13, two lines take 2 × 16.64 and a title
    // 20.31, together 53.59. An empty title counts as none and takes no space.
    const whole = lines.length * step + (title ? titleSize * 1.25 : 0);
    const start = (top + foot - whole) / 2;
    const middle = (left + right) / 2;
    const first = start + (title ? titleSize * 1.25 : 0);
    return (
      at(0, 2, path(shape, SHADOW, { opacity: 0.55, filter: blur(2, 0.1) })) +
      swollen(shape, OUTLINE, 3.2) +
      swollen(shape, metal, 2.4) +
      path(shape, paper) +
      box(left + 10, top + 2.4, right - left - 20, 3, 1.5, '#ffffff', { opacity: 0.25 }) +
      (title
        ? at(
            middle,
            start + titleSize * 0.55,
            label(title, titleSize, { ink, colours: ['#fffbd6', '#ffe26a', '#f7a823'] }),
          )
        : '') +
      lines
        .map((line, i) => at(middle, first + i * step + size * 0.62, label(line, size, { ink, inkWidth: 3 })))
        .join('')
    );
  },
});
