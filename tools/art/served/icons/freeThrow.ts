import { disc, times } from '../../core/geometry';
import { shine } from '../../core/light';
import { horizontal, radial, vertical } from '../../core/paint';
import { at, box, circle, ellipse, line, path, within } from '../../core/shapes';
import type { Game } from '../../icons/gameIcon';
import { flame, gleam, inked, modelled } from '../../icons/parts/figure';
import { backdrop, darkCorners, rays } from '../../icons/scenery';
import { aroundTile, band, downTheTile, GOLD_BAND, tileFrame } from '../../icons/tile';

export const basketball = () => {
  const leather = radial(['#ffd08a', '#ff8a2a', '#d8560f', '#7a2404'], { centre: [0.4, 0.3], radius: 0.75 });
  const seams = 'M0 -62V62M-62 0Q0 14 62 0M-46 -42Q-14 -6 -40 48M46 -42Q14 -6 40 48';
  return (
    modelled({ depth: 6, softness: 5, light: 0.8, shade: '#5a1400' }, circle(0, 0, 62, leather)) +
    within(disc(62), line(seams, '#2a0a04', 4.4) + at(1, 1.6, line(seams, '#ffc07a', 1, { opacity: 0.6 })))
  );
};

const net = () => {
  const cords = times(7, (i) => {
    const [top, foot] = [88 + i * 21, 108 + i * 14];
    return `M${top} 172L${foot + 14} 232M${top} 172L${foot - 14} 232`;
  });
  return line(cords.join('') + 'M96 192Q150 202 204 192M102 212Q150 220 198 212', '#ffffff', 2.6, { opacity: 0.95 });
};

const board = () =>
  modelled(
    { depth: 3, softness: 2 },
    box(56, 34, 188, 122, 10, vertical(['#f4fbff', '#cfe6fa', '#9cc4ea'])),
    box(62, 40, 176, 110, 7, 'none', { stroke: '#e8402a', strokeWidth: 5 }),
    box(112, 84, 76, 56, 4, 'none', { stroke: '#e8402a', strokeWidth: 5 }),
  );

/** Tongues of fire that the ball draws behind it. */
const tail = () => {
  const tongue = (x: number, y: number, length: number, width: number, turn: number, bend: number) =>
    flame([x, y], length, width, turn, horizontal(['#ffe27a', '#ff8a1a', '#f0301a']), bend);
  return modelled(
    { depth: 2, softness: 1.6, shade: '#8a1a00' },
    tongue(128, 64, 58, 32, -122, 0.14),
    tongue(102, 92, 66, 34, -156, -0.12),
    tongue(112, 74, 78, 44, -138, 0.04),
    flame([116, 78], 50, 26, -138, horizontal(['#ffffff', '#ffe27a']), 0.04),
  );
};

/** A burning ball over the hoop, a moment before the last point. */
export const freeThrow: Game = {
  name: 'Free Throw',
  scene: () => [
    backdrop(vertical(['#2a0a5a', '#7a1f9a', '#e0503a', '#ffb04a'])),
    rays({ from: [150, 110], radius: 270, count: 22, colour: '#ffe0a0', opacity: 0.4 }),
    shine(30, 30, 70, '#ffffff', 0.7) + shine(270, 30, 70, '#ffffff', 0.7),
    board(),
    path('M0 248Q150 236 300 248V300H0Z', vertical(['#e09a4a', '#8a4a1a'])),
    darkCorners('#1a0438', 0.5),
  ],
  frame: () =>
    tileFrame({
      bands: [band(4, GOLD_BAND), band(9, downTheTile('#ff9a4a', '#c24a10', '#5a1a04')), band(3, GOLD_BAND)],
      seam: '#2a0a04',
      ornaments: [aroundTile(64, 8.5, (i) => circle(0, 0, i % 4 ? 1.1 : 2.4, '#ffe0b0', { opacity: 0.85 }))],
    }),
  light: { colour: '#fff0b0', softness: 8, opacity: 0.8 },
  figure: () => [
    at(
      21,
      -2,
      inked(
        '#2a0a14',
        ellipse(150, 172, 70, 15, 'none', { stroke: vertical(['#7a1404', '#b02a10']), strokeWidth: 9 }),
        tail(),
        at(154, 108, basketball(), { turn: -18 }),
        net(),
        path('M80 172A70 15 0 0 0 220 172', 'none', {
          stroke: vertical(['#ffb08a', '#ff4a1a', '#a81a04']),
          strokeWidth: 10,
          strokeLinecap: 'round',
        }),
      ) + gleam(130, 74, 14, -34, 0.8),
      { scale: 0.86 },
    ),
  ],
  glints: [[190, 58, 11]],
  title: {
    lines: [
      { text: 'FREE', y: 222, width: 118, height: 22, spacing: 50, fill: vertical(['#ffffff', '#ffe9a0']) },
      { text: 'THROW', y: 277, width: 242, height: 48, top: 8, bottom: -4 },
    ],
    fill: vertical(['#fffbe0', '#ffd84a', '#ff8a1a', '#f04a0a']),
    rim: '#fff3c0',
    outline: '#4a0a2a',
    side: '#20041a',
  },
};
