import { blur, drop } from '../core/filters';
import { roundedBox } from '../core/geometry';
import { word } from '../core/lettering';
import { vertical } from '../core/paint';
import { at, box, group, line, path, turned, within } from '../core/shapes';
import { INK } from './item';

export const SUITS = {
  heart:
    'M0 34C-12 22 -34 8 -34 -12C-34 -26 -24 -34 -15 -34C-8 -34 -3 -30 0 -24' +
    'C3 -30 8 -34 15 -34C24 -34 34 -26 34 -12C34 8 12 22 0 34Z',
  diamond: 'M0 -37Q11 -14 27 0Q11 14 0 37Q-11 14 -27 0Q-11 -14 0 -37Z',
  spade:
    'M0 -36C8 -18 34 -8 34 12C34 24 24 29 16 27C10 26 6 22 4 18C5 26 8 31 13 36H-13' +
    'C-8 31 -5 26 -4 18C-6 22 -10 26 -16 27C-24 29 -34 24 -34 12C-34 -8 -8 -18 0 -36Z',
  club:
    'M0 -36A16 16 0 0 1 13 -11A16 16 0 1 1 4 14C5 25 8 31 13 36H-13' +
    'C-8 31 -5 25 -4 14A16 16 0 1 1 -13 -11A16 16 0 0 1 0 -36Z',
};
export type Suit = keyof typeof SUITS;

const WIDTH = 76;
const HEIGHT = 108;

const RED = { sign: '#d80d3c', large: ['#ff5f8a', '#e0103c', '#a8002c'] };
const BLACK = { sign: '#2c0a55', large: ['#6c3aa8', '#2c0a55', '#16032e'] };

/** One card, centred on 0, 0. */
export const playingCard = (rank: string, suit: Suit) => {
  const colour = suit === 'heart' || suit === 'diamond' ? RED : BLACK;
  const [left, top] = [-WIDTH / 2, -HEIGHT / 2];
  const sign = SUITS[suit];
  const edge = { stroke: vertical(['#ffffff', '#c9b3de']), strokeWidth: 2.2 };
  const reflection = line('M-24 -6C-24 -18 -18 -24 -12 -24', '#ffffff', 6, { opacity: 0.6 });
  return (
    box(left - 3, top - 3, WIDTH + 6, HEIGHT + 6, 13, INK) +
    box(left, top, WIDTH, HEIGHT, 10, vertical(['#ffffff', '#fffaff', '#e3d3f0'])) +
    box(left + 1.2, top + 1.2, WIDTH - 2.4, HEIGHT - 2.4, 9, 'none', edge) +
    at(left + 16, top + 27, word(rank, 27, { fill: colour.sign })) +
    at(left + 16, top + 39, path(sign, colour.sign), { scale: 0.25 }) +
    at(6, 14, path(sign, vertical(colour.large)) + at(0, colour === RED ? 0 : 16, reflection), { scale: 0.74 })
  );
};

const HAND: { rank: string; suit: Suit }[] = [
  { rank: '10', suit: 'club' },
  { rank: 'Q', suit: 'diamond' },
  { rank: 'K', suit: 'spade' },
  { rank: 'A', suit: 'heart' },
];
/** Degrees between two cards, and the distance from their middle to the point on which they turn. */
const SPREAD = 22;
const REACH = 82;

/** Turns a card about the point where the hand holds it. */
const held = (degrees: number, inner: string) => at(0, REACH, turned(degrees, at(0, -REACH, inner)));

export const playingCards = () => {
  const face = roundedBox(-WIDTH / 2 - 3, -HEIGHT / 2 - 3, WIDTH + 6, HEIGHT + 6, 12);
  const shadow = box(-50, -57, 90, 116, 11, '#2a0040', { opacity: 0.5, filter: blur(4) });
  const cards = HAND.map(({ rank, suit }, i) => {
    const covered = i < HAND.length - 1;
    const card = playingCard(rank, suit) + (covered ? within(face, held(SPREAD, shadow)) : '');
    return held((i - (HAND.length - 1) / 2) * SPREAD, card);
  });
  return group(at(0, -4, cards.join('')), { filter: drop(5, 4, 0.5) });
};
