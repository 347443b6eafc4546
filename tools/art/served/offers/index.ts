// Rewards of the reward centre: cards, the slides of their details, categories, and small signs for the history.
import { vignette } from '../../core/light';
import type { Picture, Pictures } from '../../core/picture';
import { at } from '../../core/shapes';
import { coinPile } from '../../objects/coinHeaps';
import { gift } from '../../objects/gift';
import { ticket } from '../../objects/ticket';
import { forAll } from '../forAll';
import * as rooms from './rooms';
import { scene } from './scene';
import { type Hour, type Scene, STAGE } from './settings';
import { bandOnStage, pianoOnStage, singerOnStage } from './shows';
import { hotelFront, roofPool, spaBath, suite } from './stays';
import { backBar, laidTable, servedPlate, skyBar, terrace } from './tables';
import { dinner, freePlay, hotel, shopping, show } from './things';

/** A scene at a time of day, optionally zoomed in; `y` is the height that the zoom keeps fixed. */
type Shot = [scene: Scene, hour: Hour, zoom?: number, y?: number];

/** The card, then the two slides. */
const OFFERS: Record<string, [Shot, Shot, Shot]> = {
  hotel: [
    [suite, 'dusk'],
    [suite, 'night', 1.15, 240],
    [roofPool, 'day'],
  ],
  spa: [
    [spaBath, 'day'],
    [spaBath, 'dusk', 1.4, 300],
    [roofPool, 'dusk'],
  ],
  dinner: [
    [laidTable, 'dusk'],
    [laidTable, 'night', 1.25, 260],
    [servedPlate, 'night'],
  ],
  cocktails: [
    [skyBar, 'dusk'],
    [backBar, 'night'],
    [skyBar, 'night'],
  ],
  show: [
    [singerOnStage, 'dusk'],
    [bandOnStage, 'night'],
    [pianoOnStage, 'day'],
  ],
  gala: [
    [terrace, 'night'],
    [terrace, 'dusk'],
    [roofPool, 'night'],
  ],
  'coins-100k': [
    [rooms.stackedCoins, 'day'],
    [rooms.stackedCoins, 'night', 1.3, 280],
    [rooms.casinoFloor, 'dusk'],
  ],
  'coins-1m': [
    [rooms.fullChest, 'dusk'],
    [rooms.fullChest, 'night', 1.2, 260],
    [rooms.heapedCoins, 'day'],
  ],
  'vip-pass': [
    [rooms.vipTable, 'night'],
    [rooms.vipDoor, 'dusk'],
    [rooms.vipTable, 'day', 1.3, 280],
  ],
  'free-play': [
    [rooms.freePlayOnFloor, 'night'],
    [rooms.freePlayOnFloor, 'dusk', 1.2, 280],
    [rooms.casinoFloor, 'day'],
  ],
  jacket: [
    [rooms.jacketOnShow, 'night'],
    [rooms.jacketOnShow, 'day', 1.45, 130],
    [rooms.presentsOnShow, 'dusk'],
  ],
  'gift-card': [
    [rooms.giftCardOnShow, 'dusk'],
    [rooms.giftCardOnShow, 'day', 1.35, 240],
    [rooms.presentsOnShow, 'night'],
  ],
};

const CATEGORIES: Record<string, { shot: Shot; sign: () => string }> = {
  coins: {
    shot: [rooms.heapedCoins, 'night'],
    sign: () => at(0, 70, coinPile({ width: 190, height: 124, size: 46, rows: 7, seed: 7 })),
  },
  'high-limit': { shot: [rooms.vipDoor, 'night'], sign: () => ticket() },
  entertainment: { shot: [bandOnStage, 'day'], sign: show },
  hotel: { shot: [hotelFront, 'dusk'], sign: hotel },
  dining: { shot: [servedPlate, 'night'], sign: dinner },
  'free-play': { shot: [rooms.casinoFloor, 'dusk'], sign: freePlay },
  shop: { shot: [rooms.presentsOnShow, 'day'], sign: shopping },
};

/** A card's window is narrower than the stage, and shows its middle. */
const CARD_WIDTH = 260;

const photo = ([draw, hour, zoom = 1, y = STAGE / 2]: Shot, width = STAGE): Picture => ({
  width,
  height: STAGE,
  scale: 2,
  draw: () =>
    at(width / 2, y, at(-STAGE / 2, -y, draw(hour)), { scale: zoom }) + vignette(width, STAGE, '#10040c', 0.35),
});

const rewards: Pictures = {
  ...Object.fromEntries(
    Object.entries(OFFERS).flatMap(([name, [card, first, second]]) => [
      [`${name}.jpg`, photo(card, CARD_WIDTH)],
      [`${name}-1.jpg`, photo(first)],
      [`${name}-2.jpg`, photo(second)],
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(CATEGORIES).flatMap(([name, { shot, sign }]): [string, Picture][] => [
      [`categories/${name}.jpg`, photo(shot, CARD_WIDTH)],
      [`icons/${name}.png`, { width: 40, height: 40, scale: 3, draw: () => at(20, 20, sign(), { scale: 0.185 }) }],
    ]),
  ),
  // The placeholder while a slide's picture loads, and for an offer without one.
  'ui/default_reward_tile.jpg': scene({ width: 200, height: 200, scale: 2, colour: 'blue', draw: gift, size: 0.55 }),
};

export const offers = forAll(
  Object.fromEntries(Object.entries(rewards).map(([name, picture]) => [`app/images/offers/${name}`, picture])),
);
