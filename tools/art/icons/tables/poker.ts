import { vertical } from '../../core/paint';
import { at, path } from '../../core/shapes';
import { SUITS } from '../../objects/playingCards';
import type { Game } from '../gameIcon';
import { chips } from '../parts/chips';
import { inked } from '../parts/figure';
import { polish } from '../textures';
import { dealt, felt, tableFrame } from './table';

const SHADE = '#1c0434';

const royalFlush = () =>
  ['10', 'J', 'Q', 'K', 'A'].map((rank, i) => {
    const side = i - 2;
    return dealt(rank, 'heart', { x: 150 + side * 36, y: 97 + side ** 2 * 8.8, scale: 1.02, turn: side * 20 });
  });

export const poker: Game = {
  name: 'Poker',
  scene: () => felt('#d88aff', '#7a1fc0', '#260046'),
  frame: () => tableFrame('#9a3fe0', '#4a1080', '#1c0434'),
  light: { colour: '#ffe0ff', softness: 10, opacity: 0.75 },
  figure: () => {
    const spade = at(0, 0, path(SUITS.spade, '#ffe08a'), { scale: 1.4 });
    return [
      ...royalFlush(),
      inked(
        { colour: SHADE, width: 2.1 },
        at(150, 184, chips({ radius: 40, tone: 'black', mark: spade })),
        at(84, 198, chips({ radius: 30, tone: 'red' })),
        at(216, 198, chips({ radius: 30, tone: 'green' })),
      ),
    ];
  },
  glints: [[150, 40, 10]],
  title: {
    lines: [{ text: 'POKER', y: 276, width: 232, height: 52, top: 9, bottom: -4, texture: polish(-54, 54) }],
    fill: vertical(['#fffbe0', '#ffe05a', '#ff9a0a', '#ffc93a']),
    outline: '#3a0a6a',
    side: '#16022c',
  },
};
