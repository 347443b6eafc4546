import { vertical } from '../../core/paint';
import { at } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { chips } from '../parts/chips';
import { inked } from '../parts/figure';
import { dealt, felt, tableFrame } from './table';

const SHADE = '#04200f';

export const blackjack: Game = {
  name: 'Blackjack',
  scene: () => felt('#5ae07a', '#0c8a3a', '#02301a'),
  frame: () => tableFrame('#1fa050', '#0a5a2a', '#022410'),
  light: { colour: '#eaffd0', softness: 10, opacity: 0.75 },
  figure: () => [
    dealt('A', 'spade', { x: 112, y: 112, scale: 1.32, turn: -13 }),
    dealt('J', 'heart', { x: 188, y: 116, scale: 1.32, turn: 11 }),
    inked(
      { colour: SHADE, width: 2.1 },
      at(56, 172, chips({ radius: 30, count: 4, tone: 'red' })),
      at(246, 180, chips({ radius: 30, count: 3, tone: 'blue' })),
    ),
  ],
  glints: [[78, 52, 9]],
  title: {
    lines: [
      { text: 'BLACK', y: 232, width: 196, height: 35, top: 5 },
      { text: 'JACK', y: 280, width: 186, height: 40, bottom: -3, fill: vertical(['#fff6c0', '#ffd23a', '#f08a00']) },
    ],
    fill: vertical(['#ffffff', '#f0fff0', '#a8e0b8']),
    rim: '#fff3c0',
    outline: '#043818',
    side: '#011508',
  },
};
