import { vertical } from '../../../core/paint';
import { at, circle, line, path } from '../../../core/shapes';
import { paleMoon, wispManor } from '../../../icons/games/wispManor';
import { ball, inked } from '../../../icons/parts/figure';
import { bothSidesOf } from '../../grid';
import { cardLetter, type CardLetter } from '../../symbol';
import type { SlotTheme } from '../../theme';
import { bat, bonus, cat, potion, pumpkin, wild } from './symbols';

/** Letters with dripping slime. */
const letter = (name: CardLetter, seed: number) => () =>
  cardLetter(name, { cap: { colour: '#a8f03a', shade: '#2a7a0c', thickness: 9, drip: 24, seed } });

const bareTree = () => {
  const branches =
    'M0 0C4 -50 -8 -80 4 -130M0 -66C-16 -84 -30 -84 -40 -110M2 -90C18 -104 26 -106 34 -132' +
    'M-24 -88C-34 -88 -44 -90 -52 -88M20 -106C32 -108 40 -112 48 -112';
  return line('M0 4V-50', '#1a0a44', 17) + line(branches, '#1a0a44', 8);
};

const gravestone = (x: number, y: number, height: number, turn: number) => {
  const stone = `M-17 0V${-height}A17 17 0 0 1 17 ${-height}V0Z`;
  const cross = line(`M0 ${-height - 6}V${-height + 14}M-7 ${-height + 1}H7`, '#4a4480', 3.4);
  return at(
    x,
    y,
    inked({ colour: '#120830', width: 1.6 }, path(stone, vertical(['#b8b0e8', '#7a70b8', '#4a4080'])) + cross),
    { turn },
  );
};

export const wispManorSlot: SlotTheme = {
  game: wispManor,
  symbols: {
    wild: { name: 'Wild', draw: wild },
    bonus: { name: 'Bonus', draw: bonus },
    first: { name: 'Cat', draw: cat },
    second: { name: 'Pumpkin', draw: pumpkin },
    third: { name: 'Bat', draw: bat },
    fourth: { name: 'Potion', draw: potion },
    ace: { name: 'Ace', draw: letter('A', 4) },
    king: { name: 'King', draw: letter('K', 7) },
    queen: { name: 'Queen', draw: letter('Q', 9) },
    jack: { name: 'Jack', draw: letter('J', 12) },
  },
  landscape: {
    sky: ['#1a0a54', '#4a1fa0', '#5a5ac8', '#8af0b0'],
    light: '#c8ffd0',
    lightOpacity: 0.22,
    haze: '#3a1f8a',
    hills: '#2a5a8a',
    flanks: ['#3a1f84', '#160a40'],
    ground: ['#5a4ac0', '#2f1f7a', '#160a40'],
  },
  props: () => [
    at(812, 96, paleMoon(), { scale: 0.74 }),
    bothSidesOf(at(20, 340, bareTree())),
    gravestone(66, 352, 40, -5) + gravestone(118, 350, 28, 6) + gravestone(806, 354, 44, 5),
  ],
  emblem: () => at(0, 0, bat(), { scale: 0.42 }),
  guest: cat,
  colours: {
    ink: '#0c0430',
    reel: ['#0e0636', '#2f1a7a', '#4a32b0'],
    frame: ['#d0ff7a', '#6ac02a', '#1f6a1a'],
    panel: ['#6a4ad8', '#3a1f94', '#160a48'],
  },
  bead: (large) =>
    circle(0, 0, large ? 3.2 : 1.9, ball('#ffffff', '#d8ccff', '#6a5ab8'), { stroke: '#0c0430', strokeWidth: 0.6 }),
  corner: () => at(0, 0, pumpkin(), { scale: 0.36 }),
};
