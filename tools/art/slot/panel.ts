// The bar under the reels: balance, bet and win. All that can be touched stays clear of the rounded corners of a phone.
import { label } from '../controls/label';
import { well } from '../controls/well';
import { blur } from '../core/filters';
import { roundedBox } from '../core/geometry';
import { shine } from '../core/light';
import { vertical } from '../core/paint';
import { at, box, within } from '../core/shapes';
import { modelled } from '../icons/parts/figure';
import { coin } from '../objects/coin';
import { betButton } from './domeButton';
import type { SlotTheme } from './theme';

const EDGE = vertical(['#fff3b0', '#ffc93c', '#a86206']);
const CREAM = ['#ffffff', '#ffe9a8'];
const WIN_GOLD = ['#fffbe0', '#ffd83a', '#ff9a0a'];

export interface Amounts {
  balance: string;
  bet: string;
  win: string;
}

const caption = (text: string) =>
  label(text, 10, { colours: ['#d8f0ff', '#a8d8ff'], ink: '#0a0a3a', inkWidth: 1.6, depth: 0.4 });
const amount = (text: string) => label(text, 17, { colours: CREAM, ink: '#0a0a3a', inkWidth: 2.4 });

const winField = (win: string) => {
  const inside = roundedBox(421, 319, 250, 38, 17);
  return [
    modelled(
      { depth: 1.2, softness: 0.8 },
      box(418, 316, 256, 44, 20, EDGE),
      box(421, 319, 250, 38, 17, vertical(['#4a0a78', '#1c0234'])),
    ),
    within(inside, shine(546, 338, 90, '#ff8af0', 0.35)),
    at(452, 338, label('WIN', 14, { colours: ['#ffe0fb', '#ffb8f5'], ink: '#3a0458' })),
    at(560, 337, label(win, 29, { colours: WIN_GOLD, ink: '#3a0458' })),
  ].join('');
};

export const panel = ({ colours }: SlotTheme, { balance, bet, win }: Amounts) =>
  [
    box(44, 313, 660, 56, 28, colours.ink, { opacity: 0.6, filter: blur(5, 0.5) }),
    modelled(
      { depth: 1.6, softness: 1 },
      box(44, 310, 660, 56, 28, EDGE),
      box(47, 313, 654, 50, 25, vertical(colours.panel)),
    ),
    at(58, 321, well({ width: 164, height: 34 })),
    at(75, 338, coin({ size: 25 })),
    at(150, 330, caption('BALANCE')) + at(150, 345, amount(balance)),
    at(252, 321, well({ width: 132, height: 34 })),
    at(318, 330, caption('TOTAL BET')) + at(318, 345, amount(bet)),
    at(250, 338, betButton('less', { size: 42 })) + at(386, 338, betButton('more', { size: 42 })),
    winField(win),
  ].join('');
