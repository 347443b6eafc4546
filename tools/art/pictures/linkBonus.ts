// Behind a bonus that came by a link. The app writes the amount on the plaque.
import { glint } from '../core/light';
import type { Picture, Pictures } from '../core/picture';
import { at, feathered } from '../core/shapes';
import { coin } from '../objects/coin';
import { coinBurst, coinStack } from '../objects/coinHeaps';
import { token } from '../objects/token';
import { halo, headline, plaque } from './poster';

/** Both pictures are shown equally high, so both are drawn on a sheet of this height and scaled to their own. */
const SHEET = 540;

const promo = (height: number, treasure: () => string): Picture => ({
  width: 766,
  height,
  scale: 1.5,
  draw: () =>
    feathered(
      766,
      height,
      8,
      at(
        383,
        0,
        at(0, 280, halo(380, 0.68)) +
          at(0, 290, treasure()) +
          at(0, 132, headline('CONGRATULATIONS!', 640, 64)) +
          at(-180, 392, plaque(360, 132)) +
          at(-290, 200, glint(16)) +
          at(280, 220, glint(14)),
        { scale: height / SHEET },
      ),
    ),
});

const STACKS = [
  [-150, 104, 11],
  [152, 104, 12],
  [-226, 122, 7],
  [228, 122, 8],
  [-290, 140, 3],
  [290, 140, 4],
] as const;

/** One great coin between rising stacks. */
const coins = () =>
  at(0, -6, coinBurst({ radius: 300, count: 22, smallest: 22, largest: 52, flat: 0.36, seed: 11 })) +
  STACKS.map(([x, y, count]) => at(x, y, coinStack({ size: 92, count, seed: count }))).join('') +
  at(0, 0, coin({ size: 226 }));

const tokens = () =>
  at(-262, 84, token({ size: 92 }), { turn: -14 }) +
  at(262, 84, token({ size: 92 }), { turn: 14 }) +
  at(-160, 36, token({ size: 146 }), { turn: -8 }) +
  at(160, 36, token({ size: 146 }), { turn: 8 }) +
  at(0, 0, token({ size: 236 }));

export const linkBonus: Pictures = {
  'PromoImage_Coins.png': promo(540, coins),
  'PromoImage_Loyalty.png': promo(475, tokens),
};
