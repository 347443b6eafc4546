// The theme of the sports games: balls and prizes under floodlights.
import { times } from '../../../core/geometry';
import { shine } from '../../../core/light';
import { vertical } from '../../../core/paint';
import { at, box, circle, line, path } from '../../../core/shapes';
import { ball, modelled } from '../../../icons/parts/figure';
import { GILT } from '../../../icons/parts/metal';
import { star } from '../../../objects/star';
import { trophy } from '../../../objects/trophy';
import { derbyDay } from '../../../served/icons/derbyDay';
import { basketball } from '../../../served/icons/freeThrow';
import { football, penaltyKick } from '../../../served/icons/penaltyKick';
import { bothSidesOf } from '../../grid';
import { banner, cardLetter, figureOf, seated, type CardLetter } from '../../symbol';
import type { SlotTheme } from '../../theme';

const LETTERS = { fill: vertical(['#ffffff', '#ffe27a', '#ffb61f']), outline: '#0a2468', side: '#040e30' };
const SHIRTS = ['#ff7a6a', '#ffe27a', '#7ad0ff', '#ffffff', '#c89aff'];

const smallFootball = () => seated(at(0, 0, football(), { scale: 0.6 }));

const medal = () =>
  seated(
    path('M-28 -42H-8L8 -4H-10Z', vertical(['#ff5a6a', '#b00a2c'])) +
      path('M28 -42H8L-8 -4H10Z', vertical(['#5ab0ff', '#0f4ac0'])),
    modelled({ depth: 3, softness: 2 }, circle(0, 15, 27, GILT)),
    at(0, 15, star(), { scale: 0.19 }),
  );

const floodlight = () => {
  const lamps = times(6, (i) => circle(-18 + (i % 3) * 18, -8 + Math.floor(i / 3) * 16, 6.4, '#ffffff')).join('');
  return line('M0 0V190', '#1a2a5a', 7) + shine(0, 0, 90, '#cfeaff', 0.8) + box(-30, -19, 60, 38, 6, '#26366a') + lamps;
};

/** Rows of spectators on the stand, which falls towards the pitch. */
const crowd = () =>
  times(9, (row) =>
    times(4 + row, (seat) =>
      circle(4 + seat * 9 + (row % 2) * 4, 228 + row * 13, 3.8, SHIRTS[(row * 3 + seat * 2) % SHIRTS.length]!, {
        opacity: 0.85,
      }),
    ).join(''),
  ).join('');

const letter = (name: CardLetter) => () => cardLetter(name);

export const stadiumSlot: SlotTheme = {
  game: penaltyKick,
  symbols: {
    wild: { name: 'Wild', draw: () => smallFootball() + banner('WILD', LETTERS) },
    bonus: { name: 'Bonus', draw: () => at(0, -6, trophy(), { scale: 0.43 }) + banner('BONUS', LETTERS) },
    first: { name: 'Racehorse', draw: () => figureOf(derbyDay) },
    second: { name: 'Medal', draw: medal },
    third: { name: 'Basketball', draw: () => seated(at(0, 0, basketball(), { scale: 0.62 })) },
    fourth: { name: 'Football', draw: smallFootball },
    ace: { name: 'Ace', draw: letter('A') },
    king: { name: 'King', draw: letter('K') },
    queen: { name: 'Queen', draw: letter('Q') },
    jack: { name: 'Jack', draw: letter('J') },
  },
  landscape: {
    sky: ['#06103a', '#0f2a7a', '#2a5ac0', '#6aa0e8'],
    light: '#e4f6ff',
    lightOpacity: 0.3,
    haze: '#12286a',
    hills: '#123a7a',
    flanks: ['#24488a', '#0c1c4a'],
    ground: ['#5ad04a', '#1f9a34', '#0a5a20'],
  },
  props: () => [bothSidesOf(at(46, 66, floodlight())), bothSidesOf(crowd())],
  emblem: () => at(0, 0, smallFootball(), { scale: 0.42 }),
  guest: () => at(0, 0, trophy(), { scale: 0.48 }),
  colours: {
    ink: '#040e30',
    reel: ['#06143f', '#123a8a', '#1f58b8'],
    frame: ['#8af05a', '#2fa83a', '#0c5a20'],
    panel: ['#2a6ad8', '#123a94', '#06184a'],
  },
  bead: (large) =>
    circle(0, 0, large ? 3.2 : 1.9, ball('#ffffff', '#e4ecff', '#7a8ab8'), { stroke: '#040e30', strokeWidth: 0.6 }),
  corner: () => at(0, 0, smallFootball(), { scale: 0.4 }),
};
