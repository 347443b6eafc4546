import { horizontal } from '../../../core/paint';
import { at, circle, line } from '../../../core/shapes';
import { prickleCounty } from '../../../icons/games/prickleCounty';
import { mesa } from '../../../icons/parts/desert';
import { inked, modelled } from '../../../icons/parts/figure';
import { rivet } from '../../../icons/parts/metal';
import { planks } from '../../../icons/textures';
import { bothSidesOf } from '../../grid';
import { cardLetter, type CardLetter } from '../../symbol';
import type { SlotTheme } from '../../theme';
import { badge, bonus, boot, calf, horseshoe, snake, wild } from './symbols';

const letter = (name: CardLetter) => () =>
  cardLetter(name, { texture: planks('#3a1408') }, at(22, 24, badge(), { scale: 0.8, turn: 10 }));

const cactus = () => {
  const body = 'M0 0V-78M0 -26C22 -26 24 -36 24 -56M0 -38C-20 -38 -22 -48 -22 -62';
  return inked(
    { colour: '#0a2a14', width: 1.6 },
    modelled({ depth: 2.5, softness: 2 }, line(body, horizontal(['#2a8a2a', '#8ae04a']), 17, { stroke: '#4fb034' })),
    line(body, '#d8ff9a', 2, { strokeDasharray: '2 9', opacity: 0.8 }),
  );
};

export const prickleCountySlot: SlotTheme = {
  game: prickleCounty,
  symbols: {
    wild: { name: 'Wild', draw: wild },
    bonus: { name: 'Bonus', draw: bonus },
    first: { name: 'Calf', draw: calf },
    second: { name: 'Boot', draw: boot },
    third: { name: 'Rattlesnake', draw: snake },
    fourth: { name: 'Horseshoe', draw: horseshoe },
    ace: { name: 'Ace', draw: letter('A') },
    king: { name: 'King', draw: letter('K') },
    queen: { name: 'Queen', draw: letter('Q') },
    jack: { name: 'Jack', draw: letter('J') },
  },
  landscape: {
    sky: ['#0a9ab8', '#4ad0d0', '#ffe0a0', '#ff9a5a'],
    light: '#fffbe0',
    lightOpacity: 0.5,
    haze: '#f0a070',
    hills: '#e0784a',
    flanks: ['#d8602f', '#8a2a20'],
    ground: ['#ffd89a', '#e89a54', '#b05a2a'],
  },
  props: () => [
    at(84, 346, mesa(86, 118)) + at(800, 346, mesa(110, 142)),
    bothSidesOf(at(26, 364, cactus(), { scale: 1.05 })),
    at(118, 360, cactus(), { scale: 0.55 }),
  ],
  emblem: () => at(0, 0, horseshoe(), { scale: 0.42 }),
  guest: calf,
  colours: {
    ink: '#2a0e08',
    reel: ['#2a1008', '#6a3014', '#9a5428'],
    frame: ['#e0a05a', '#8a4a20', '#4a2010'],
    panel: ['#b86a34', '#7a3a18', '#3a1808'],
  },
  bead: (large) => (large ? rivet(0, 0, 3.2) : circle(0, 0, 1.7, '#ffe0a8')),
  corner: badge,
};
