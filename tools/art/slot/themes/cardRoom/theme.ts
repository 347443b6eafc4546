// The theme of the table games: cards and chips on green felt.
import { times } from '../../../core/geometry';
import { vertical } from '../../../core/paint';
import { at, circle, path } from '../../../core/shapes';
import { chips, type ChipStack } from '../../../icons/parts/chips';
import { ball, inked } from '../../../icons/parts/figure';
import { blackjack } from '../../../icons/tables/blackjack';
import { wheel } from '../../../icons/tables/roulette';
import { dealt } from '../../../icons/tables/table';
import { dicePair } from '../../../objects/dicePair';
import { SUITS, type Suit } from '../../../objects/playingCards';
import { bothSidesOf } from '../../grid';
import { banner, cardLetter, figureOf, seated, type CardLetter } from '../../symbol';
import type { SlotTheme } from '../../theme';

const GOLD = { fill: vertical(['#fff6c0', '#ffd23a', '#f08a00']), outline: '#5a0418', side: '#240008' };

const stack = (tone: ChipStack['tone'], count = 4) => seated(at(0, -count * 4.6, chips({ radius: 38, tone, count })));

const twoCards = () =>
  dealt('A', 'spade', { x: -13, y: 0, scale: 0.56, turn: -12 }) +
  dealt('K', 'heart', { x: 14, y: 2, scale: 0.56, turn: 12 });

const suitSign = (suit: Suit, scale: number) => {
  const paint = suit === 'heart' || suit === 'diamond' ? vertical(['#ff8a9a', '#f0203f']) : '#ffffff';
  return inked({ colour: '#1a0a08', width: 1.3 }, at(0, 0, path(SUITS[suit], paint), { scale }));
};

const letter = (name: CardLetter, suit: Suit) => () => cardLetter(name, {}, at(30, 28, suitSign(suit, 0.34)));

const chipColumns = () =>
  inked(
    { colour: '#02200f', width: 1.6 },
    at(40, 268, chips({ radius: 30, tone: 'black', count: 9 })),
    at(96, 308, chips({ radius: 28, tone: 'red', count: 5 })),
  );

const hangingSuits = () =>
  times(3, (i) => at(34 + (i % 2) * 46, 64 + i * 56, suitSign((['spade', 'heart', 'club'] as const)[i]!, 0.5))).join(
    '',
  );

export const cardRoomSlot: SlotTheme = {
  game: blackjack,
  symbols: {
    wild: { name: 'Wild', draw: () => figureOf(blackjack, { lift: 2 }) + banner('WILD', GOLD) },
    bonus: { name: 'Bonus', draw: () => seated(at(0, -4, wheel(), { scale: 0.38 })) + banner('BONUS', GOLD) },
    first: { name: 'Cards', draw: twoCards },
    second: { name: 'Dice', draw: () => at(0, 0, dicePair(), { scale: 0.44 }) },
    third: { name: 'Red chips', draw: () => stack('red') },
    fourth: { name: 'Blue chips', draw: () => stack('blue', 2) },
    ace: { name: 'Ace', draw: letter('A', 'spade') },
    king: { name: 'King', draw: letter('K', 'heart') },
    queen: { name: 'Queen', draw: letter('Q', 'diamond') },
    jack: { name: 'Jack', draw: letter('J', 'club') },
  },
  landscape: {
    sky: ['#2a0410', '#5a0a20', '#8a1428', '#b0402a'],
    light: '#ffe0a0',
    lightOpacity: 0.25,
    haze: '#3a0414',
    hills: '#4a0818',
    flanks: ['#0f7a3a', '#02401c'],
    ground: ['#2fb05a', '#0c7a36', '#02301a'],
  },
  props: () => [bothSidesOf(hangingSuits()), bothSidesOf(chipColumns())],
  emblem: () => suitSign('spade', 0.4),
  guest: twoCards,
  colours: {
    ink: '#02180c',
    reel: ['#02301a', '#0a6a30', '#14904a'],
    frame: ['#c9622a', '#7a2c0c', '#3a1204'],
    panel: ['#a0203a', '#5a0a20', '#24020c'],
  },
  bead: (large) =>
    circle(0, 0, large ? 3.2 : 1.9, ball('#ffffff', '#ffe08a', '#b8760c'), { stroke: '#1a0a08', strokeWidth: 0.6 }),
  corner: () => at(0, 0, stack('black', 2), { scale: 0.42 }),
};
