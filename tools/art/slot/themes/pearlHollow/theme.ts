import { polar, smooth, times } from '../../../core/geometry';
import { horizontal, radial } from '../../../core/paint';
import { at, circle, flipped, path } from '../../../core/shapes';
import { pearlHollow } from '../../../icons/games/pearlHollow';
import { ball, flame, inked, modelled } from '../../../icons/parts/figure';
import { bubble, coral, pearl, shell } from '../../../icons/parts/sea';
import { crown } from '../../../objects/crown';
import { cardLetter } from '../../symbol';
import type { SlotTheme } from '../../theme';
import { bonus, crab, octopus, pufferFish, turtle, wild } from './symbols';

const starfish = () => {
  const outline = smooth(
    times(10, (i) => polar(i % 2 ? 11 : 26, i * 36 - 90)),
    { tension: 0.8 },
  );
  const dots = times(10, (i) => circle(...polar(i % 2 ? 9 : 15, Math.floor(i / 2) * 72 - 90), 1.8, '#fff6c8'));
  const skin = radial(['#fff6b0', '#ffc02a', '#f07a0a'], { centre: [0.45, 0.3], radius: 0.7 });
  return inked(
    { colour: '#0a0a3a', width: 1.4 },
    modelled({ depth: 2, softness: 1.3, shade: '#8a2a00' }, path(outline, skin)),
    ...dots,
  );
};

const seaweed = () => {
  const green = horizontal(['#065a5a', '#19b89a', '#b8fff0']);
  const blades =
    flame([0, 0], 44, 9, -82, green, -0.1) +
    flame([8, 0], 34, 9, -88, green, 0.15) +
    flame([-7, 0], 28, 9, -98, green, -0.15);
  return inked({ colour: '#0a0a3a', width: 1.3 }, modelled({ depth: 1.4, softness: 1 }, blades));
};

const smallCoral = () => inked({ colour: '#0a0a3a', width: 1.9 }, coral('#ff7ab0', '#b01a5c'));

const fish = (x: number, y: number, size: number) =>
  at(x, y, path('M0 0q1 -.7 2 0l.7 -.5v1l-.7 -.5q-1 .7 -2 0Z', '#0a5a9c', { opacity: 0.7 }), { scale: size });

export const pearlHollowSlot: SlotTheme = {
  game: pearlHollow,
  symbols: {
    wild: { name: 'Wild', draw: wild },
    bonus: { name: 'Bonus', draw: bonus },
    first: { name: 'Octopus', draw: octopus },
    second: { name: 'Puffer fish', draw: pufferFish },
    third: { name: 'Crab', draw: crab },
    fourth: { name: 'Turtle', draw: turtle },
    ace: { name: 'Ace', draw: () => cardLetter('A', {}, at(20, 25, starfish(), { scale: 0.62, turn: 14 })) },
    king: { name: 'King', draw: () => cardLetter('K', {}, at(-24, 40, seaweed(), { scale: 0.8 })) },
    queen: { name: 'Queen', draw: () => cardLetter('Q', {}, at(-1, -3, pearl(9.5))) },
    jack: { name: 'Jack', draw: () => cardLetter('J', {}, at(-21, 7, smallCoral(), { scale: 0.52 })) },
  },
  landscape: {
    sky: ['#8ff5ee', '#1fb8d8', '#0a6cb4', '#06286a'],
    light: '#f0ffff',
    haze: '#1188b8',
    hills: '#0a5a9c',
    flanks: ['#0f6aa8', '#053070'],
    ground: ['#fff3c8', '#f5d898', '#d0a468'],
  },
  props: () => [
    fish(36, 60, 9) + fish(60, 74, 7) + fish(20, 82, 6) + fish(790, 44, 7) + fish(768, 56, 6),
    at(22, 356, coral('#ff6a9a', '#a8124a'), { scale: 1.5 }) +
      at(100, 354, coral('#ffb02e', '#b35a06'), { scale: 1.1 }),
    at(824, 358, flipped(coral('#ff7a4a', '#a92a1e')), { scale: 1.5 }),
    bubble(26, 150, 9) +
      bubble(40, 120, 5) +
      bubble(690, 20, 8) +
      bubble(818, 170, 8) +
      bubble(806, 140, 4) +
      bubble(140, 300, 6),
  ],
  emblem: () => at(0, 0, shell(), { scale: 0.2 }),
  guest: () => octopus() + at(5, -52, crown(), { scale: 0.26, turn: 9 }),
  colours: {
    ink: '#04103f',
    reel: ['#071c55', '#1756ae', '#2a86dc'],
    frame: ['#8af5ea', '#1fa8c0', '#0a5a8a'],
    panel: ['#2a78d8', '#123c94', '#071c55'],
  },
  bead: (large) =>
    circle(0, 0, large ? 3.2 : 1.9, ball('#ffffff', '#f3dff5', '#9d8ed0'), { stroke: '#0a3a66', strokeWidth: 0.6 }),
  corner: () => at(0, 0, starfish(), { scale: 0.6 }),
};
