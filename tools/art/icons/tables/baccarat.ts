import { blur } from '../../core/filters';
import { polar, times } from '../../core/geometry';
import { fitted } from '../../core/lettering';
import { radial, vertical } from '../../core/paint';
import { at, circle, ellipse, path, swollen } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { chips } from '../parts/chips';
import { inked, modelled } from '../parts/figure';
import { GILT } from '../parts/metal';
import { polish } from '../textures';
import { dealt, felt, tableFrame } from './table';

const SHADE = '#04103a';

/** Nine, the best hand of the game, on a medal. */
const nine = () => {
  const enamel = radial(['#ff6a7a', '#d0102e', '#6a0016'], { centre: [0.5, 0.3], radius: 0.75 });
  const digit = fitted('9', { width: 44, height: 62 }).letters.join('');
  return [
    modelled({ depth: 4, softness: 3, light: 0.9 }, circle(0, 0, 62, GILT)),
    ...times(24, (i) => circle(...polar(55, i * 15), 2.4, '#fff6c8', { stroke: '#8a4a00', strokeWidth: 0.7 })),
    circle(0, 0, 48, enamel, { stroke: '#8a4a00', strokeWidth: 2 }),
    at(0, 31, swollen(digit, '#5a0010', 2.5) + path(digit, vertical(['#ffffff', '#fff0b0', '#ffc02a']))),
    ellipse(0, -32, 34, 11, '#ffffff', { opacity: 0.35, filter: blur(1.5) }),
  ].join('');
};

export const baccarat: Game = {
  name: 'Baccarat',
  scene: () => felt('#6ac8ff', '#1260c0', '#04184a'),
  frame: () => tableFrame('#2f80e0', '#123c8a', '#06163a'),
  light: { colour: '#e0f4ff', softness: 10, opacity: 0.75 },
  figure: () => [
    dealt('4', 'diamond', { x: 80, y: 112, scale: 1.1, turn: -20 }),
    dealt('5', 'club', { x: 222, y: 112, scale: 1.1, turn: 20 }),
    inked(SHADE, at(150, 124, nine())),
    inked(
      { colour: SHADE, width: 2.1 },
      at(56, 197, chips({ radius: 25, count: 2, tone: 'red' })),
      at(244, 197, chips({ radius: 25, count: 2, tone: 'violet' })),
    ),
  ],
  glints: [[188, 84, 11]],
  title: {
    lines: [{ text: 'BACCARAT', y: 264, width: 258, height: 45, top: -7, bottom: -3, texture: polish(-76, 36) }],
    fill: vertical(['#ffffff', '#d8f0ff', '#5ab4ff', '#1f78e0']),
    rim: '#ffe9a0',
    outline: '#06205a',
    side: '#020a24',
  },
};
