import { times } from '../../core/geometry';
import { shine } from '../../core/light';
import { horizontal, vertical } from '../../core/paint';
import { at, box, circle, line, path } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { bothSides, inked, modelled } from '../parts/figure';
import { swirl, wrappedSweet } from '../parts/sweets';
import { backdrop, darkCorners, rays } from '../scenery';
import { aroundTile, band, tileFrame } from '../tile';

const CANDY = {
  pink: vertical(['#ffc0dc', '#ff3f94', '#d8126a']),
  yellow: vertical(['#fff0a8', '#ffc21f', '#f08a00']),
  blue: vertical(['#c2f4ff', '#2fc0f2', '#0a80c8']),
  green: vertical(['#dcffa8', '#74dc34', '#2f9a10']),
  violet: vertical(['#e6ccff', '#a85cff', '#6a1fd0']),
};

const tent = (x: number, colour: string, white: string) => {
  const [width, top, foot] = [62, 100, 178];
  const cloth = (i: number) => {
    const [left, right] = [(i / 4 - 1) * width, ((i + 1) / 4 - 1) * width];
    const outline =
      `M0 ${top}Q${left * 0.4} 143 ${left} ${foot}Q${(left + right) / 2} ${foot + 14} ${right} ${foot}` +
      `Q${right * 0.4} 143 0 ${top}Z`;
    return path(outline, i % 2 ? colour : white);
  };
  const wall = horizontal([colour, white, colour, white, colour, white, colour]);
  return at(x, 0, times(8, cloth).join('') + box(-53, foot + 3, 106, 80, 0, wall));
};

const bunting = () => {
  const colours = ['#ff5a9c', '#ffd23a', '#3ac8f0', '#7be04a'];
  const pennant = (x: number, i: number) => {
    const y = 49 + 8 * Math.abs(Math.sin(((x - 14) / 136) * Math.PI));
    return path(`M${x - 9} ${y}h18l-9 19Z`, colours[i % 4]!);
  };
  return (
    line('M14 40Q80 76 150 40Q220 76 286 40', '#ffffff', 2) +
    [40, 66, 94, 120, 180, 206, 234, 260].map(pennant).join('')
  );
};

const lollipop = () =>
  box(143, 150, 14, 80, 6, horizontal(['#c9b3d9', '#ffffff', '#c9b3d9'])) +
  modelled(
    { depth: 8, softness: 6, light: 0.75, shade: '#a00a5a' },
    at(150, 104, swirl(75, 12, ['#ff3f94', '#ffffff', '#ffc61f', '#ffffff'], 150)),
  ) +
  line('M92 84A62 62 0 0 1 140 44', '#ffffff', 9, { opacity: 0.9 }) +
  circle(88, 98, 4.5, '#ffffff', { opacity: 0.9 }) +
  line('M206 134A64 64 0 0 1 172 164', '#ffffff', 4, { opacity: 0.55 });

const bow = () =>
  modelled(
    { depth: 3, softness: 2 },
    bothSides(
      path(
        'M150 184C170 164 196 162 200 174C204 188 200 202 190 206C176 208 162 196 150 190Z',
        vertical(['#b98aff', '#7a35e0', '#4a0fa8']),
      ),
    ),
    box(140, 174, 20, 23, 7, vertical(['#d8b8ff', '#8a45f0', '#4a0fa8'])),
  ) + bothSides(line('M162 184Q176 178 188 180', '#3a0888', 2.4));

/** A giant lollipop between the tents of a sweet fair. */
export const lollyParade: Game = {
  name: 'Lolly Parade',
  scene: () => [
    backdrop(vertical(['#8a5cf0', '#e08af5', '#ffc2e4', '#fff0c9'])),
    rays({ from: [150, 118], radius: 260, count: 18 }),
    shine(150, 118, 140, '#ffffff', 0.8),
    tent(52, '#ff9ccb', '#fff6fb') + tent(248, '#7fdcf2', '#f6feff'),
    path('M0 222Q80 196 150 212Q220 196 300 222V300H0Z', vertical(['#ffb3d9', '#e05aa8'])),
    bunting(),
    darkCorners('#a02ad0', 0.3),
  ],
  frame: () =>
    tileFrame({
      bands: [band(2.5, '#ffffff'), band(10, '#ff4fa3'), band(2.5, '#ffffff')],
      seam: '#7a0a52',
      shade: '#8a2ac0',
      ornaments: [
        modelled(
          { depth: 1, softness: 0.8, light: 0.3, shade: '#c0187a', shadeOpacity: 0.5 },
          aroundTile(30, 7.5, () => path('M-6 5L1 -5H8L1 5Z', '#ffffff')),
        ),
      ],
    }),
  light: { colour: '#ffffff' },
  figure: () => [
    inked(
      '#6a0a52',
      at(62, 186, wrappedSweet('#3ac8f0', '#0a6aa8'), { scale: 0.85, turn: -24 }),
      at(240, 184, wrappedSweet('#7be04a', '#2a8a12'), { scale: 0.85, turn: 22 }),
      lollipop(),
      bow(),
    ),
  ],
  glints: [
    [204, 62, 11],
    [70, 140, 8],
  ],
  title: {
    lines: [
      { text: 'LOLLY', y: 252, width: 236, height: 50, wave: 7 },
      { text: 'PARADE', y: 282, width: 118, height: 19, spacing: 70, fill: vertical(['#ffffff', '#ffe27a']) },
    ],
    fill: [CANDY.pink, CANDY.yellow, CANDY.blue, CANDY.green, CANDY.violet],
    rimWidth: 7,
    outline: '#7a0f72',
    outlineWidth: 15,
    side: '#3d0440',
    gloss: 0.6,
  },
};
