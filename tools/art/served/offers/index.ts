// Rewards of the reward centre: cards, the slides of their details, categories, and small signs for the history.
import type { Picture, Pictures } from '../../core/picture';
import { at } from '../../core/shapes';
import { coinPile } from '../../objects/coinHeaps';
import { gift } from '../../objects/gift';
import { houseMark } from '../../objects/houseMark';
import { ticket } from '../../objects/ticket';
import type { RampName } from '../../tones';
import { forAll } from '../forAll';
import { scene } from './scene';
import { cocktail, dinner, freePlay, hotel, jacket, shopping, show, spa } from './things';

const coins = (rows: number) => () =>
  at(0, 70, coinPile({ width: 190, height: 40 + rows * 12, size: 46, rows, seed: rows }));

/** What the player gets, and behind it on the second slide something that goes with it. */
const OFFERS: Record<string, { draw: () => string; colour: RampName; beside: () => string }> = {
  'coins-100k': { draw: coins(4), colour: 'violet', beside: gift },
  'coins-1m': { draw: coins(8), colour: 'orange', beside: gift },
  'vip-pass': { draw: () => ticket(), colour: 'pink', beside: coins(5) },
  'free-play': { draw: freePlay, colour: 'teal', beside: coins(5) },
  dinner: { draw: dinner, colour: 'red', beside: cocktail },
  cocktails: { draw: cocktail, colour: 'blue', beside: dinner },
  hotel: { draw: hotel, colour: 'blue', beside: spa },
  spa: { draw: spa, colour: 'green', beside: hotel },
  show: { draw: show, colour: 'violet', beside: cocktail },
  jacket: { draw: jacket, colour: 'orange', beside: shopping },
  'gift-card': { draw: shopping, colour: 'teal', beside: jacket },
};

const CATEGORIES: Record<string, { draw: () => string; colour: RampName }> = {
  coins: { draw: coins(7), colour: 'orange' },
  'high-limit': { draw: () => ticket(), colour: 'violet' },
  entertainment: { draw: show, colour: 'pink' },
  hotel: { draw: hotel, colour: 'blue' },
  dining: { draw: dinner, colour: 'red' },
  'free-play': { draw: freePlay, colour: 'teal' },
  shop: { draw: shopping, colour: 'green' },
};

/** In a card's frame, which shows all of it. */
const CARD = { width: 127, height: 150, scale: 3 };
/** The app cuts it to its slide. */
const SLIDE = { width: 200, height: 330, scale: 2, size: 0.88 };

const sign = (draw: () => string): Picture => ({
  width: 40,
  height: 40,
  scale: 3,
  draw: () => at(20, 20, draw(), { scale: 0.185 }),
});

const pair = (front: () => string, back: () => string) => () =>
  at(24, -62, back(), { scale: 0.8, turn: 6 }) + at(-16, 52, front(), { scale: 0.95, turn: -4 });

const rewards: Pictures = {
  ...Object.fromEntries(
    Object.entries(OFFERS).flatMap(([name, { beside, ...offer }]) => [
      [`${name}.jpg`, scene({ ...CARD, ...offer })],
      [`${name}-1.jpg`, scene({ ...SLIDE, ...offer, seed: 2 })],
      [`${name}-2.jpg`, scene({ ...SLIDE, ...offer, draw: pair(offer.draw, beside), seed: 3 })],
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(CATEGORIES).flatMap(([name, category]) => [
      [`categories/${name}.jpg`, scene({ ...CARD, ...category, size: 0.8, seed: 4 })],
      [`icons/${name}.png`, sign(category.draw)],
    ]),
  ),
  // Until a slide's own picture has arrived.
  'ui/default_reward_tile.jpg': scene({
    ...SLIDE,
    colour: 'violet',
    draw: () => at(0, 0, houseMark(), { scale: 1.6 }),
    size: 0.6,
  }),
};

export const offers = forAll(
  Object.fromEntries(Object.entries(rewards).map(([name, picture]) => [`app/images/offers/${name}`, picture])),
);
