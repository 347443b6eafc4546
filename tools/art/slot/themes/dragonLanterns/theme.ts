import { vertical } from '../../../core/paint';
import { at, box, circle, line, mirrored, path } from '../../../core/shapes';
import { dragonLanterns } from '../../../icons/games/dragonLanterns';
import { ball, stretched } from '../../../icons/parts/figure';
import { scales } from '../../../icons/textures';
import { bothSidesOf } from '../../grid';
import { cardLetter, type CardLetter } from '../../symbol';
import type { SlotTheme } from '../../theme';
import { blossomBranch, bonus, foldingFan, glowingLantern, redPanda, teapot, wild } from './symbols';

const letter = (name: CardLetter) => () =>
  cardLetter(name, { texture: scales('#7a1a00', 11) }, at(20, 26, blossomBranch(), { scale: 0.85 }));

const ROOF = 'M-118 -4Q-50 0 -40 -18L40 -18Q50 0 118 -4L100 6L-100 6Z';

/** Curved roofs, one above the other, with lit windows between them. */
const pagoda = () => {
  const storey = (y: number, half: number) => {
    const wall = box(-half * 0.6, 0, half * 1.2, 30, 0, '#7a0a14');
    const windows = mirrored(box(half * 0.1, 8, half * 0.3, 16, 0, '#ffc84a'));
    return at(0, y, wall + windows + path(stretched(ROOF, half / 100, 1), vertical(['#4a1a3a', '#1c0618'])));
  };
  return line('M0 -128V-96', '#ffcf4a', 4) + storey(-80, 28) + storey(-42, 38) + storey(-4, 48);
};

const hangingLantern = (x: number, y: number, scale: number) =>
  line(`M${x} 0V${y - 30 * scale}`, '#ffcf4a', 1.6, { opacity: 0.8 }) + at(x, y, glowingLantern(), { scale });

export const dragonLanternsSlot: SlotTheme = {
  game: dragonLanterns,
  symbols: {
    wild: { name: 'Wild', draw: wild },
    bonus: { name: 'Bonus', draw: bonus },
    first: { name: 'Red panda', draw: redPanda },
    second: { name: 'Lantern', draw: glowingLantern },
    third: { name: 'Fan', draw: foldingFan },
    fourth: { name: 'Teapot', draw: teapot },
    ace: { name: 'Ace', draw: letter('A') },
    king: { name: 'King', draw: letter('K') },
    queen: { name: 'Queen', draw: letter('Q') },
    jack: { name: 'Jack', draw: letter('J') },
  },
  landscape: {
    sky: ['#2a0418', '#8a0a1a', '#e0441a', '#ffb04a'],
    light: '#ffc86a',
    lightOpacity: 0.35,
    haze: '#a81a1a',
    hills: '#7a0a1c',
    flanks: ['#8a1020', '#3a0414'],
    ground: ['#c8402a', '#8a1a1a', '#4a0812'],
  },
  props: () => [
    bothSidesOf(at(64, 330, pagoda(), { scale: 1.1 })),
    hangingLantern(24, 262, 0.55) +
      hangingLantern(822, 238, 0.6) +
      hangingLantern(700, 40, 0.42) +
      hangingLantern(130, 34, 0.42),
  ],
  emblem: () => at(0, 0, glowingLantern(), { scale: 0.42 }),
  guest: redPanda,
  colours: {
    ink: '#2a0410',
    reel: ['#2a0412', '#7a0a1c', '#b81f24'],
    frame: ['#3fe0c0', '#0a8a7a', '#044a48'],
    panel: ['#d8302a', '#8a0a18', '#3a0410'],
  },
  bead: (large) =>
    circle(0, 0, large ? 3.4 : 1.9, ball('#fffbe0', '#ffd24a', '#a85a00'), { stroke: '#3a1400', strokeWidth: 0.6 }),
  corner: () => at(0, 0, blossomBranch(), { scale: 0.9 }),
};
