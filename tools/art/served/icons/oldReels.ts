import { roundedBox, times } from '../../core/geometry';
import { shine } from '../../core/light';
import { horizontal, radial, stop, vertical } from '../../core/paint';
import { at, box, circle, line, path, within } from '../../core/shapes';
import type { Game } from '../../icons/gameIcon';
import { ball, inked, modelled } from '../../icons/parts/figure';
import { GILT, rivet, STEEL } from '../../icons/parts/metal';
import { backdrop, darkCorners, rays } from '../../icons/scenery';
import { aroundTile, band, downTheTile, GOLD_BAND, tileFrame } from '../../icons/tile';
import { SEVEN } from '../../objects/slotMachine';

const cherries = () =>
  line('M-6 4Q-2 -10 8 -14M8 6Q8 -6 8 -14', '#3a7a1a', 2.4) +
  circle(-7, 8, 7.4, ball('#ffb0a0', '#e8202a', '#7a0410')) +
  circle(8, 10, 7.4, ball('#ffb0a0', '#e8202a', '#7a0410'));

const seven = () =>
  at(0, 0, path(SEVEN, vertical(['#ff6a5a', '#d0101f', '#7a0412']), { stroke: '#4a0208', strokeWidth: 0.8 }), {
    scale: 2.5,
  });

const bell = () =>
  path('M-13 9Q-9 4 -9 -4Q-8 -14 0 -15Q8 -14 9 -4Q9 4 13 9Z', GILT, { stroke: '#5a2400', strokeWidth: 1.4 }) +
  circle(0, 12, 3.4, '#8a4a08');

const reel = (x: number, picture: string) => {
  const paper = vertical([stop(0, '#5a4a3a'), stop(0.25, '#f4e8c8'), stop(0.6, '#fffaea'), stop(1, '#6a5844')]);
  return box(x, 86, 40, 58, 3, paper) + at(x + 20, 115, picture, { scale: 1.12 });
};

const cabinet = () => {
  const iron = vertical(['#e8a06a', '#b4582a', '#6a2810']);
  return [
    modelled(
      { depth: 6, softness: 4, light: 0.8, shade: '#3a1004' },
      path('M68 196V84Q68 34 150 28Q232 34 232 84V196Q232 206 220 206H80Q68 206 68 196Z', iron),
    ),
    modelled(
      { depth: 2, softness: 1.4 },
      path('M96 68Q106 46 150 42Q194 46 204 68Q150 56 96 68Z', GILT),
      path(roundedBox(78, 76, 144, 78, 9) + roundedBox(85, 83, 130, 64, 5), GILT, { fillRule: 'evenodd' }),
      box(100, 164, 100, 26, 8, GILT),
    ),
    box(85, 83, 130, 64, 5, '#1a0c08'),
    within(roundedBox(85, 83, 130, 64, 5), reel(88, cherries()) + reel(130, seven()) + reel(172, bell())),
    box(106, 170, 88, 14, 5, '#2a1008'),
    rivet(82, 192, 3.4) + rivet(218, 192, 3.4) + rivet(80, 66, 3) + rivet(220, 66, 3),
  ].join('');
};

const lever = () =>
  modelled(
    { depth: 2.4, softness: 1.6 },
    box(230, 128, 20, 26, 6, GILT),
    path('M240 136L256 66L263 68L249 140Z', STEEL),
    circle(260, 58, 13, ball('#ffd0c0', '#e8202a', '#7a0410')),
  );

/** A cabinet of cast iron from the first days of the game. */
export const oldReels: Game = {
  name: 'Old Reels',
  scene: () => [
    backdrop(radial(['#f8e0b0', '#c89458', '#6a3c1c'], { centre: [0.5, 0.4], radius: 0.75 })),
    rays({ from: [150, 112], radius: 250, count: 16, colour: '#fff4d0', opacity: 0.5 }),
    times(9, (i) => box(i * 36 - 6, 0, 3, 300, 0, '#6a3c1c', { opacity: 0.2 })).join(''),
    path('M0 214H300V300H0Z', horizontal(['#4a2410', '#8a4c22', '#4a2410'])),
    shine(150, 110, 110, '#fff6d8', 0.6),
    darkCorners('#2a1004', 0.55),
  ],
  frame: () =>
    tileFrame({
      bands: [band(4, GOLD_BAND), band(9, downTheTile('#8a5230', '#5a2c14', '#2a1006')), band(3, GOLD_BAND)],
      seam: '#1a0a04',
      ornaments: [aroundTile(32, 8.5, () => circle(0, 0, 2, '#ffdf9a', { opacity: 0.9 }))],
    }),
  light: { colour: '#fff0c8', softness: 8, opacity: 0.7 },
  figure: () => [inked('#2a0c06', lever(), cabinet())],
  glints: [[92, 50, 9]],
  title: {
    lines: [
      { text: 'OLD', y: 224, width: 76, height: 19, spacing: 60, fill: vertical(['#ffffff', '#ffe4b0']) },
      { text: 'REELS', y: 277, width: 236, height: 48, top: 7, bottom: -3 },
    ],
    fill: vertical(['#fff8e0', '#ffdf9a', '#e09a3a', '#a85a14']),
    rim: '#fff3d0',
    outline: '#3a1408',
    side: '#1a0804',
  },
};
