// Full-size pictures of the missions screen: its help, and its empty states.
import { label } from '../../controls/label';
import { progressBar } from '../../controls/progressBar';
import { roundButton } from '../../controls/roundButton';
import { times } from '../../core/geometry';
import { glint } from '../../core/light';
import type { Pictures } from '../../core/picture';
import { at } from '../../core/shapes';
import { inEdition } from '../../editions';
import { lines } from '../../pictures/poster';
import { chest } from '../../objects/chest/chest';
import { clock } from '../../objects/clock';
import { coinPile } from '../../objects/coinHeaps';
import { gift } from '../../objects/gift';
import { slotMachine } from '../../objects/slotMachine';
import { target } from '../../objects/target';
import { trophy } from '../../objects/trophy';
import { missionCards } from './missionCards';
import { page } from './page';

/** A finished card, for the pages that explain it. Cards look the same in every edition. */
export const card = (look: 'blue' | 'purple', picture: string, text: string, more = '') => {
  const part = (name: string) => inEdition('plix', missionCards[name]!.draw);
  return (
    at(2.5, 9, part(`cards/card-background/card-${look}.png`)) +
    part(`cards/card-frame/card-${look}-frame.png`) +
    at(80, 118, picture) +
    more +
    at(2.5, 196, part('cards/card-textbox/textbox-orange.png')) +
    reward +
    at(80, 238, label(text, 12.5, { ink: '#7a1410', inkWidth: 2.6 }))
  );
};

const reward = at(80, 211, label('50,000', 13, { ink: '#1c0442', inkWidth: 2.4, colours: ['#ffffff', '#ffe98a'] }));
const time = (text: string) => at(80, 16.5, label(text, 9.5, { ink: '#1c0442', inkWidth: 2 }));

const SIZE = { width: 675, height: 338 };

export const missionPages: Pictures = {
  'tutorial/info-screen/info-screen-1.png': page({
    ...SIZE,
    title: 'CHOOSE A MISSION',
    draw: () => {
      const cards = [
        ['purple', slotMachine(), 'Spin 50 times', 0.72],
        ['blue', target(), 'Win 20 times', 0.8],
        ['purple', chest({ lid: 104 }), 'Collect a bonus', 0.72],
      ] as const;
      return (
        cards
          .map(([look, picture, text, scale], i) =>
            at(
              338 + (i - 1) * 150 - 80 * scale,
              164 - 118 * scale,
              card(look, at(0, i === 2 ? 46 : 0, picture, { scale: 0.56 }), text, time('TIME LEFT: 05h 40m')),
              { scale },
            ),
          )
          .join('') + at(338, 300, lines(['Tap a card to start. One mission runs at a time.'], 16))
      );
    },
  }),
  'tutorial/info-screen/info-screen-2.png': page({
    ...SIZE,
    title: 'PLAY TO MAKE PROGRESS',
    size: 36,
    draw: () =>
      at(190, 170, slotMachine(), { scale: 0.84 }) +
      at(296, 132, progressBar({ width: 300, height: 34, part: 0.62 })) +
      at(446, 149, label('62%', 19, { ink: '#0f3d02' })) +
      at(446, 200, lines(['Spin, win and bet in the game', 'that your mission names:', 'every round counts.'], 16)) +
      at(338, 300, lines(['The bar in the lobby and in the game shows how far you are.'], 14)),
  }),
  'tutorial/info-screen/info-screen-3.png': page({
    ...SIZE,
    title: 'COLLECT AND WIN MORE',
    size: 36,
    draw: () =>
      at(172, 232, coinPile({ width: 210, height: 60, size: 34, rows: 5 })) +
      at(172, 150, gift(), { scale: 0.62 }) +
      at(338, 170, roundButton({ size: 56, sign: 'play', tone: 'green' })) +
      at(502, 164, trophy(), { scale: 0.82 }) +
      at(560, 96, glint(12)) +
      at(
        338,
        274,
        lines(
          ['Collect the reward of each mission before its time is up.', 'Finish them all for the GRAND PRIZE!'],
          15.5,
        ),
      ),
  }),
  'background/no-missions.png': page({
    width: 422,
    height: 250,
    title: 'ALL MISSIONS DONE',
    size: 30,
    draw: () =>
      at(134, 128, target(), { scale: 0.56 }) +
      at(282, 128, trophy(), { scale: 0.56 }) +
      at(211, 202, lines(['New missions are on their way.', 'Come back soon!'], 15)),
  }),
  'background/coming-soon.png': page({
    width: 422,
    height: 250,
    title: 'COMING SOON',
    size: 34,
    draw: () =>
      times(3, (i) => at(211 + (i - 1) * 104, 130, [target(), clock(), gift()][i]!, { scale: 0.5 })).join('') +
      at(211, 202, lines(['Missions with great prizes', 'are almost ready for you.'], 15)),
  }),
};
