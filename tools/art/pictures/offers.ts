// The two offers. The app puts a plate with the amounts, and the buttons, on the lower middle.
import { badge } from '../controls/badge';
import type { Pictures } from '../core/picture';
import { at } from '../core/shapes';
import { clock } from '../objects/clock';
import { coinBurst, coinPile, coinStack } from '../objects/coinHeaps';
import { gem } from '../objects/gem';
import { gift } from '../objects/gift';
import { lightning } from '../objects/lightning';
import { slotMachine } from '../objects/slotMachine';
import { poster } from './poster';

/** Stacks side by side, each as `[x, y, coins]`. */
export const stacks = (size: number, places: readonly (readonly [number, number, number])[]) =>
  places.map(([x, y, count], seed) => at(x, y, coinStack({ size, count, seed }))).join('');

/**
 * Centred at 350 in both scenes, a radius of 290 spans 60 to 640 of the 700 wide poster. Only the
 * seed differs.
 */
const shower = (seed: number) => coinBurst({ radius: 290, count: 34, smallest: 16, largest: 44, flat: 0.34, seed });

/**
 * `poster` draws a scene over its window and corner piles, but below the title. Neither title is
 * shrunk: 16 letters would fit up to about 57, above the 52 asked for.
 */
export const offers: Pictures = {
  'LTO_Promo_Image/LTO_Promo_Image.png': poster({
    title: 'SPECIAL OFFER',
    size: 54,
    // The bolts come before the clock, which covers their inner ends. Stacks are listed from back
    // to front, the lowest last.
    scene: () =>
      at(350, 206, shower(3)) +
      at(124, 268, gift(), { scale: 0.82, turn: -6 }) +
      stacks(70, [
        [548, 318, 13],
        [616, 326, 9],
        [572, 344, 5],
      ]) +
      at(612, 196, badge('%', { height: 54 }), { turn: 12 }) +
      at(260, 146, lightning(), { scale: 0.42, turn: -18 }) +
      at(440, 146, lightning(), { scale: 0.42, turn: 22 }) +
      at(350, 142, clock(), { scale: 0.56, turn: 8 }) +
      at(186, 346, gem({ size: 38, colour: 'blue' })),
  }),
  'Out_Of_Coins_Assets/Out_Of_Coins_StaticImage.png': poster({
    title: 'NEED MORE COINS?',
    size: 52,
    // The machine stands in front of the pile, so it is drawn after it. The stacks mirror each
    // other around 350, 212 and 272 away.
    scene: () =>
      at(350, 206, shower(8)) +
      at(350, 262, coinPile({ width: 400, height: 76, size: 44, rows: 5 })) +
      at(356, 174, slotMachine(), { scale: 0.72 }) +
      stacks(66, [
        [138, 300, 12],
        [78, 316, 7],
        [562, 300, 12],
        [622, 316, 7],
      ]),
  }),
};
