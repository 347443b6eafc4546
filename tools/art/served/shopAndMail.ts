// Small pictures of the shop, the inbox and the loyalty card.
import { badge } from '../controls/badge';
import { label } from '../controls/label';
import { mix } from '../core/colour';
import { fan } from '../core/geometry';
import { glint } from '../core/light';
import { fading, horizontal, radialAt, stop, vertical } from '../core/paint';
import type { Picture, Pictures } from '../core/picture';
import { at, box, circle, path } from '../core/shapes';
import { chest } from '../objects/chest/chest';
import { coin } from '../objects/coin';
import { coinPile, coinStack } from '../objects/coinHeaps';
import { crown } from '../objects/crown';
import { envelope } from '../objects/envelope';
import { gem } from '../objects/gem';
import { gift } from '../objects/gift';
import { memberCard, type TierName } from '../objects/memberCard';
import { slotMachine } from '../objects/slotMachine';
import { star } from '../objects/star';
import { ticket } from '../objects/ticket';
import { token } from '../objects/token';
import { RAMPS, type RampName } from '../tones';
import { forAll } from './forAll';

/** A row of the shop is low: coins lie side by side. The larger the package, the higher the heap. */
const goods = (draw: () => string): Picture => ({
  width: 92,
  height: 48,
  scale: 4,
  draw: () => at(46, 1, draw(), { scale: 0.86 }),
});

const packages: Pictures = {
  'coins-1.png': goods(
    () =>
      at(-20, 30, coin({ size: 30, tilt: 30 })) +
      at(4, 26, coin({ size: 34 })) +
      at(26, 32, coin({ size: 28, tilt: 34, edge: 20 })),
  ),
  'coins-2.png': goods(
    () =>
      at(-18, 38, coinStack({ size: 34, count: 4 })) +
      at(18, 40, coinStack({ size: 32, count: 3, seed: 4 })) +
      at(0, 41, coinStack({ size: 34, count: 6, seed: 2 })),
  ),
  'coins-3.png': goods(() => at(0, 46, coinPile({ width: 72, height: 22, size: 19, rows: 4 }))),
  'coins-4.png': goods(() => at(0, 47, coinPile({ width: 84, height: 28, size: 18, rows: 5 })) + at(28, 12, glint(5))),
  'coins-5.png': goods(
    () =>
      at(0, 39, chest(), { scale: 0.255 }) +
      at(-28, 47, coinPile({ width: 26, height: 8, size: 13, rows: 2 })) +
      at(30, 47, coinPile({ width: 26, height: 8, size: 13, rows: 2, seed: 8 })) +
      at(34, 10, glint(5)),
  ),
  'coins-6.png': goods(
    () =>
      at(0, 47, coinPile({ width: 86, height: 30, size: 18, rows: 5, seed: 7 })) +
      at(0, 12, crown(), { scale: 0.115 }) +
      at(-20, 29, gem({ size: 14, colour: 'red' })) +
      at(21, 31, gem({ size: 14, colour: 'blue' })),
  ),
};

const ROW = { width: 620, height: 84 };

/** Behind a message: the app writes into its left and middle. */
const row = (colour: RampName, treasure: () => string): Picture => ({
  ...ROW,
  scale: 1.6,
  draw: () => {
    const [ink, dark, base, light] = RAMPS[colour];
    const rays = radialAt([stop(0, '#ffffff', 0.28), stop(1, '#ffffff', 0)], [0, 0], 220);
    return (
      box(0, 0, ROW.width, ROW.height, 0, horizontal([mix(ink, dark, 0.4), dark, mix(dark, base, 0.6), base])) +
      at(500, 42, path(fan(18, 220, 10), rays) + circle(0, 0, 90, fading(light, 0.6))) +
      treasure() +
      box(0, 0, ROW.width, ROW.height * 0.42, 0, vertical([stop(0, '#ffffff', 0.2), stop(1, '#ffffff', 0)]))
    );
  },
});

const sign = (draw: () => string): Picture => ({
  width: 70,
  height: 70,
  scale: 3,
  draw: () => at(35, 35, draw(), { scale: 0.33 }),
});

const heap = (rows: number) => () => at(0, 74, coinPile({ width: 190, height: 40 + rows * 12, size: 46, rows }));

const messages: Pictures = {
  'coins.jpg': row('violet', () => at(500, 92, coinPile({ width: 260, height: 62, size: 38, rows: 4 }))),
  'points.jpg': row(
    'teal',
    () => at(452, 50, token({ size: 74 })) + at(520, 42, token({ size: 62 })) + at(574, 56, token({ size: 66 })),
  ),
  'offer.jpg': row('orange', () => at(500, 82, chest(), { scale: 0.5 })),
  'gift.jpg': row('pink', () => at(470, 44, gift(), { scale: 0.38 }) + at(550, 44, gift(), { scale: 0.34, turn: 8 })),
  'game.jpg': row('blue', () => at(500, 44, slotMachine(), { scale: 0.4 })),
  'news.jpg': row(
    'red',
    () =>
      at(500, 42, star(), { scale: 0.4 }) + at(436, 50, star(), { scale: 0.24 }) + at(564, 50, star(), { scale: 0.24 }),
  ),
  'coins.png': sign(heap(6)),
  'points.png': sign(() => token({ size: 196 })),
  'offer.png': sign(() => at(2, 66, chest(), { scale: 0.8 }) + at(62, -60, badge('%', { height: 62 }))),
  'gift.png': sign(gift),
  'game.png': sign(() => at(-8, 0, slotMachine(), { scale: 0.9 })),
  'news.png': sign(envelope),
};

const centred = (tier: TierName) => at(-130, -82, memberCard(tier));

/** One way to get VIP access, with its caption. */
const access = (words: string, draw: () => string): Picture => ({
  width: 150,
  height: 137,
  scale: 3,
  draw: () =>
    circle(75, 58, 56, fading('#ffe9b0', 0.5)) +
    at(75, 58, draw(), { scale: 0.5 }) +
    at(75, 124, label(words, 14.5, { ink: '#1c0338' })),
});

const property: Pictures = {
  'member-card.png': { width: 260, height: 172, scale: 1.5, draw: () => memberCard('gold') },
  'daily-wheel-card.png': { width: 96, height: 66, scale: 3, draw: () => at(48, 32, centred('gold'), { scale: 0.35 }) },
  'link-card.png': {
    width: 420,
    height: 190,
    scale: 2,
    draw: () =>
      at(110, 102, centred('silver'), { scale: 0.74, turn: -12 }) +
      at(310, 102, centred('diamond'), { scale: 0.74, turn: 12 }) +
      at(210, 94, centred('gold'), { scale: 0.94 }) +
      at(70, 34, glint(10)) +
      at(352, 30, glint(12)),
  },
  'access-pass.png': access('VIP PASS', ticket),
  'access-card.png': access('GOLD CARD', () => at(0, 0, centred('gold'), { scale: 0.82, turn: -6 })),
  'access-points.png': access('POINTS', () => token({ size: 190 })),
};

const inFolder = (folder: string, pictures: Pictures): Pictures =>
  Object.fromEntries(Object.entries(pictures).map(([name, picture]) => [`app/images/${folder}/${name}`, picture]));

export const shopAndMail = forAll({
  ...inFolder('marketing/coinpkg', packages),
  ...inFolder('inbox_messages', messages),
  ...inFolder('property', property),
});
