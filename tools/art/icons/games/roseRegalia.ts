import { drop } from '../../core/filters';
import { horizontal, radial, vertical } from '../../core/paint';
import { at, box, group, line, path } from '../../core/shapes';
import { crown } from '../../objects/crown';
import type { Game } from '../gameIcon';
import { bothSides, inked } from '../parts/figure';
import { GILT } from '../parts/metal';
import { leaf, rose } from '../parts/plants';
import { backdrop, darkCorners, rays } from '../scenery';
import { polish } from '../textures';
import { aroundTile, band, downTheTile, GOLD_BAND, tileFrame } from '../tile';

const WINE = '#3a0a30';

/** A velvet curtain, held back by a golden tie. */
const curtain = () => {
  const velvet = horizontal(['#3d0a6e', '#8a3ae0', '#4a0f88']);
  const fold = (x: number, width: number) => {
    const outline = `M0 0C6 90 -14 160 -30 230L${-30 - width} 236C${-width - 4} 150 ${-width} 80 ${-width} 0Z`;
    return at(x, 0, path(outline, velvet));
  };
  return [
    fold(96, 26) + fold(72, 26) + fold(48, 24) + fold(24, 30),
    path('M104 0C100 40 60 56 0 62V0Z', vertical(['#a95cf5', '#5a169c'])),
    line('M104 0C100 40 60 56 0 62', '#ffcf45', 5),
    box(20, 150, 30, 9, 4, GILT),
  ].join('');
};

const cornerRose = () => {
  const blush = { light: '#fff0f6', colour: '#ff9cc4', shade: '#e0508c', deep: '#8a1450' };
  return inked({ colour: WINE, width: 1.4 }, at(34, 32, leaf(30, 20) + leaf(30, 82)), at(32, 30, rose(19, blush)));
};

const foliage = () => bothSides(at(204, 160, leaf(66, 22)), at(200, 186, leaf(56, 4)), at(190, 120, leaf(58, -20)));

const scroll = (i: number) => (i % 3 ? path('M-11 0Q-5 -6 0 0Q5 6 11 0Q5 -6 0 0Q-5 6 -11 0Z', '#c98a1a') : '');

/** A crowned rose between the curtains of a palace. */
export const roseRegalia: Game = {
  name: 'Rose Regalia',
  scene: () => [
    backdrop(radial(['#ffe9ff', '#d99aff', '#7a35d0', '#2d0a66'], { centre: [0.5, 0.4], radius: 0.75 })),
    rays({ from: [150, 120], radius: 250, count: 18 }),
    group(bothSides(curtain()), { filter: drop(4, 5, 0.5, '#000000') }),
    darkCorners('#14002e'),
  ],
  frame: () =>
    tileFrame({
      bands: [band(4, GOLD_BAND), band(6, downTheTile('#ffffff', '#f6d8ec', '#b98ac0')), band(4, GOLD_BAND)],
      seam: WINE,
      shade: '#2d0a66',
      ornaments: [aroundTile(12, 7, scroll), bothSides(cornerRose())],
    }),
  light: { colour: '#ffffff', softness: 8, opacity: 0.75 },
  figure: () => [inked('#3a0018', foliage(), at(150, 146, rose(76))), at(150, 62, crown(), { scale: 0.62 })],
  glints: [
    [206, 40, 9],
    [104, 128, 8],
  ],
  title: {
    lines: [
      { text: 'ROSE', y: 250, width: 212, height: 53, top: -9, texture: polish(-46, 66) },
      { text: 'REGALIA', y: 282, width: 130, height: 18, spacing: 80, fill: vertical(['#ffffff', '#ffe08a']) },
    ],
    fill: vertical(['#ffffff', '#ffd6e6', '#ff6aa0', '#e01e66']),
    rim: '#ffe6a0',
    outline: '#4a0a5c',
    side: '#1f022c',
  },
};
