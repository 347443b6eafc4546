import { label } from '../../controls/label';
import { glint } from '../../core/light';
import type { Picture, Pictures } from '../../core/picture';
import { at } from '../../core/shapes';
import { GAMES, type GameKey } from '../../icons/games';
import { clock } from '../../objects/clock';
import { coinPile } from '../../objects/coinHeaps';
import { gift } from '../../objects/gift';
import { title } from '../../objects/title';
import { trophy } from '../../objects/trophy';
import { halo } from '../../pictures/poster';
import { figureOf } from '../../slot/symbol';
import { forAll } from '../forAll';
import { spanner } from '../icons/tools';
import { packageOf } from './packageOf';

/** Two friends from the games behind a heap of coins, the middle of its foot at 0, 0. `side` -1 is the left pair. */
const pair = (behind: GameKey, before: GameKey, side: number) =>
  at(side * -22, -178, figureOf(GAMES[behind], { scale: 0.5 }), { turn: side * -8 }) +
  at(side * 6, -84, figureOf(GAMES[before], { scale: 0.68 })) +
  at(0, -4, coinPile({ width: 170, height: 26, size: 30, rows: 3 }));

const sign = (draw: () => string, words: string): Picture => ({
  width: 170,
  height: 170,
  scale: 2,
  draw: () => at(85, 78, halo(82)) + at(85, 74, draw()) + at(85, 154, label(words, 15, { ink: '#1c0338' })),
});

export const friendsInvite: Pictures = forAll(
  packageOf('FRIENDS_INVITE_FEATURE', 'friends-invite', {
    'title-more-friends.png': {
      width: 640,
      height: 80,
      scale: 2,
      draw: () =>
        at(320, 58, title('MORE FRIENDS, MORE COINS!', { size: 36, rise: 0.12, growth: 0.06 })) +
        at(26, 26, glint(9)) +
        at(612, 30, glint(11)),
    },
    // The app writes into the empty middle.
    'characters.png': {
      width: 700,
      height: 250,
      scale: 2,
      draw: () => at(98, 244, pair('honeyMeadow', 'polarGlow', -1)) + at(602, 244, pair('wispManor', 'sunmane', 1)),
    },
    'limit-reached.png': {
      width: 700,
      height: 169,
      scale: 2,
      draw: () =>
        at(350, 84, halo(220, 0.4)) +
        at(350, 152, coinPile({ width: 460, height: 46, size: 32, rows: 4 })) +
        at(350, 74, trophy(), { scale: 0.7 }) +
        at(222, 110, gift(), { scale: 0.44, turn: -5 }) +
        at(478, 110, gift(), { scale: 0.44, turn: 5 }) +
        at(106, 112, figureOf(GAMES.polarGlow, { scale: 0.46 })) +
        at(594, 112, figureOf(GAMES.sunmane, { scale: 0.46 })),
    },
    'coming-soon.png': sign(() => at(0, 0, clock(), { scale: 0.58 }), 'COMING SOON'),
    'under-maintenance.png': sign(() => at(0, 0, spanner(), { scale: 0.62, turn: 38 }), 'BACK SOON'),
  }),
);
