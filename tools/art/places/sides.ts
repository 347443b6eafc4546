// Side pieces of the lobby, each at the left edge; the right one is its mirror image.
import { mix, type Material } from '../core/colour';
import { blur, drop } from '../core/filters';
import { points, polygon, times } from '../core/geometry';
import { horizontal, linearAt, radial, stop, vertical } from '../core/paint';
import { at, box, circle, group, line, path, stroke } from '../core/shapes';
import { candyBlock, type CandySign } from '../motifs/candyBlock';
import { chart } from '../motifs/chart';
import { tallSunflower } from '../motifs/sunflower';
import { SHADOW, WOOD, type RampName } from '../tones';
import { HEIGHT } from './stage';

/** Dark from the edge inwards, so that a side piece stands before something. */
const edgeShade = (width: number) =>
  box(-10, 0, width, HEIGHT, 0, horizontal([stop(0, '#00000c', 0.7), stop(1, '#00000c', 0)]));

export const sunflowerBed = () =>
  edgeShade(170) +
  at(118, 262, tallSunflower(280), { scale: 0.46 }) +
  at(22, 84, tallSunflower(420), { scale: 0.74 }) +
  at(76, 186, tallSunflower(330), { scale: 0.62 }) +
  at(6, 268, tallSunflower(260), { scale: 0.66 }) +
  at(66, 352, tallSunflower(200), { scale: 0.5 });

const BOLT = points('66,-20 4,176 58,170 18,410 150,132 92,138 138,-20');

/** Plates cut like lightning, one behind the other. */
export const thunderWall = (cloth: Material, metal: Material) => {
  const plate = (x: number, y: number, scale: number, shade: number) => {
    const outline = polygon(BOLT);
    const face = [cloth.at(0.86 - shade), cloth.at(0.66 - shade), cloth.at(0.5 - shade), cloth.at(0.36 - shade)];
    return at(
      x,
      y,
      group(
        path(outline, linearAt(face, [0, -20], [0, 410]), {
          stroke: metal.ink,
          strokeWidth: 9,
          strokeLinejoin: 'round',
        }) +
          stroke(outline, linearAt([metal.white, metal.light, metal.dark], [0, -20], [0, 410]), 4, {
            strokeLinejoin: 'round',
          }),
        { filter: drop(5, 7, 0.6) },
      ),
      { scale },
    );
  };
  return edgeShade(210) + plate(44, 20, 0.62, 0.36) + plate(-30, -10, 0.78, 0.1);
};

const STACK: [CandySign, RampName, number, number][] = [
  ['heart', 'blue', 40, 6],
  ['star', 'orange', 44, -5],
  ['spark', 'green', 38, 4],
  ['drop', 'pink', 46, -7],
  ['cross', 'blue', 42, 3],
];

/** Blocks of sugar, one on the other, and a smaller stack before them. */
export const candyStack = () =>
  edgeShade(200) +
  STACK.map(([sign, colour, x, turn], i) => at(x, 346 - i * 80, candyBlock(sign, colour), { scale: 0.5, turn })).join(
    '',
  ) +
  at(118, 350, candyBlock('star', 'pink'), { scale: 0.4, turn: 8 }) +
  at(112, 286, candyBlock('drop', 'green'), { scale: 0.36, turn: -8 });

const rope = (outline: string, width: number) =>
  line(outline, '#2e1808', width + 3) +
  line(outline, '#c89a5a', width) +
  stroke(outline, '#7a5024', width, { strokeDasharray: '2 4.4', opacity: 0.8 });

const lantern = (metal: Material) =>
  circle(0, 0, 74, radial([stop(0, '#ffe6a0', 0.75), stop(0.3, '#ffb84a', 0.3), stop(1, '#ff8a1e', 0)])) +
  path('M-15 -20H15L20 20H-20Z', vertical(['#fff6cc', '#ffd25a', '#ff9a1e']), {
    stroke: metal.dark,
    strokeWidth: 3.4,
  }) +
  stroke('M0 -20V20M-17 0H17', metal.dark, 2.4) +
  path('M-20 -20L0 -36L20 -20Z', vertical([metal.pale, metal.dark]), { stroke: metal.ink, strokeWidth: 1.4 }) +
  box(-23, 18, 46, 8, 3, vertical([metal.pale, metal.dark]), { stroke: metal.ink, strokeWidth: 1.4 }) +
  circle(0, -40, 5, 'none', { stroke: metal.light, strokeWidth: 3 });

/** A mast with ropes, a lantern and a sea chart. */
export const harbour = (metal: Material) => {
  const round = horizontal([WOOD.ink, WOOD.at(0.36), WOOD.at(0.52), WOOD.at(0.28), WOOD.ink]);
  const bands = [64, 214, 330].map((y) =>
    box(2, y, 56, 13, 2, vertical([metal.white, metal.light, metal.dark]), { stroke: metal.ink, strokeWidth: 1.4 }),
  );
  return (
    edgeShade(180) +
    box(58, 0, 18, HEIGHT, 0, SHADOW, { opacity: 0.55, filter: blur(8, 0.8) }) +
    box(5, -4, 50, HEIGHT + 8, 0, round) +
    times(5, (i) => box(12 + i * 9, 0, 1.4, HEIGHT, 0, mix(WOOD.ink, WOOD.dark, 0.4), { opacity: 0.5 })).join('') +
    rope('M58 70Q120 96 196 -10', 7) +
    rope('M58 70Q96 180 58 218', 6) +
    rope('M28 70V-10', 6) +
    bands.join('') +
    at(104, 168, lantern(metal), { scale: 0.92 }) +
    rope('M104 130V84', 3.4) +
    at(80, 318, chart(), { scale: 0.62, turn: -8 }) +
    rope('M-20 386Q30 364 96 392', 9)
  );
};
