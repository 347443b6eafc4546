import type { Material } from '../core/colour';
import { blur } from '../core/filters';
import { xy, type Point } from '../core/geometry';
import { horizontal, linear, radial, vertical } from '../core/paint';
import { at, box, circle, ellipse, stroke } from '../core/shapes';
import { GOLD } from '../tones';

/** A brass post, standing on 0, 0. */
const stand = () => {
  const ball = radial([GOLD.white, GOLD.pale, GOLD.light, GOLD.dark], { centre: [0.4, 0.32], radius: 0.72 });
  return (
    ellipse(0, 2, 26, 7, '#000000', { opacity: 0.55, filter: blur(3) }) +
    ellipse(0, 0, 19, 5.4, GOLD.ink) +
    ellipse(0, -2, 18, 5, linear([GOLD.pale, GOLD.base, GOLD.dark], [0, 0], [1, 0.4])) +
    box(-4.6, -104, 9.2, 102, 0, GOLD.ink) +
    box(-3.6, -104, 7.2, 102, 0, horizontal([GOLD.dark, GOLD.pale, GOLD.white, GOLD.light, GOLD.dark])) +
    box(-8, -100, 16, 7, 2.4, vertical([GOLD.white, GOLD.light, GOLD.dark]), { stroke: GOLD.ink }) +
    circle(0, -111, 9.6, GOLD.ink) +
    circle(0, -111, 8.4, ball)
  );
};

const rope = (from: Point, to: Point, sag: number, width: number, velvet: Material) => {
  const across = to[0] - from[0];
  const first = xy([from[0] + across * 0.25, from[1] + sag]);
  const second = xy([from[0] + across * 0.7, to[1] + sag]);
  const outline = `M${xy(from)}C${first} ${second} ${xy(to)}`;
  return (
    stroke(outline, velvet.ink, width + 3) +
    stroke(outline, velvet.at(0.36), width) +
    at(0, -width * 0.2, stroke(outline, velvet.at(0.62), width * 0.3, { opacity: 0.9 }))
  );
};

/** A velvet rope between two posts, leading into the room from the lower left corner. */
export const barrier = (velvet: Material) =>
  rope([-30, 300], [48, 288], 52, 10, velvet) +
  rope([48, 288], [142, 256], 44, 8.4, velvet) +
  at(142, 342, stand(), { scale: 0.84 }) +
  at(48, 384, stand());
