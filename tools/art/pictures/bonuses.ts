// Gifts, videos, the rating prompt, and the chest of the timed bonus.
import { label } from '../controls/label';
import { roundButton } from '../controls/roundButton';
import { layers } from '../controls/surface';
import { times } from '../core/geometry';
import { glint } from '../core/light';
import { vertical } from '../core/paint';
import type { Picture, Pictures } from '../core/picture';
import { at, feathered, group } from '../core/shapes';
import { edition } from '../editions';
import { motif } from '../motifs';
import { chest } from '../objects/chest/chest';
import { clapperboard } from '../objects/clapperboard';
import { clock } from '../objects/clock';
import { coin } from '../objects/coin';
import { coinBurst, coinPile } from '../objects/coinHeaps';
import { envelope } from '../objects/envelope';
import { gift } from '../objects/gift';
import { padlock } from '../objects/padlock';
import { slotMachine } from '../objects/slotMachine';
import { star } from '../objects/star';
import { METALS, OUTLINE, TONES } from '../tones';
import { linkBonus } from './linkBonus';
import { halo, lines, plaque, poster } from './poster';

/** How far the lid of the timed bonus is open, frame by frame: it waits with a gap, opens, and shuts when it is empty. */
const LID = [14, 20, 30, 42, 58, 76, 94, 104, 104, 104, 104, 104, 92, 72, 50, 30, 12, 0];

/** Coins fly while the chest is wide open. */
const flight = (frame: number) => {
  const way = (frame - 5) / 8;
  if (way <= 0 || way >= 1) return '';
  const coins = coinBurst({ radius: 60 + 70 * way, count: 9, smallest: 18, largest: 40, flat: 0.8, seed: 8 });
  return group(at(8, -110 - 26 * way, coins), { opacity: 1 - way ** 3 });
};

/** The app plays the frames from the last number down to the first. */
const chestFrames: Pictures = Object.fromEntries(
  LID.map((lid, frame) => [
    `animation/truck${LID.length - frame}.png`,
    {
      width: 300,
      height: 260,
      scale: 1,
      draw: () => feathered(300, 260, 16, at(146, 222, chest({ lid }) + flight(frame), { scale: 0.92 })),
    },
  ]),
);

/** A sprite sheet: one rotation of a coin in twelve frames, side by side. */
const coinTurn: Picture = {
  width: 12 * 64,
  height: 64,
  scale: 2,
  draw: () =>
    times(12, (i) => {
      const angle = i * 30;
      const tilt = Math.min(angle % 180, 180 - (angle % 180));
      return at(32 + i * 64, 32, coin({ size: 58, tilt, edge: angle % 180 < 90 ? 0 : 180 }));
    }).join(''),
};

const timerBacking = () => {
  const { metal, window } = edition();
  const { layer, shadow } = layers(232, 52, 26);
  return at(
    4,
    2,
    shadow() +
      layer(-0.8, OUTLINE) +
      layer(0, vertical(METALS[metal].rim)) +
      layer(2.4, vertical(['#000000', window[1]])),
  );
};

const sign80 = (draw: () => string): Picture => ({
  width: 100,
  height: 100,
  scale: 2,
  draw: () => at(50, 50, draw(), { scale: 0.48 }),
});

export const bonuses: Pictures = {
  ...chestFrames,
  'spritesheet.png': coinTurn,
  ...linkBonus,
  'Welcome_Bonus_Assets/Welcome_Bonus.png': poster({
    width: 530,
    height: 400,
    title: 'WELCOME BONUS',
    size: 54,
    scene: () =>
      at(265, 178, coinBurst({ radius: 225, count: 24, smallest: 16, largest: 38, flat: 0.36, seed: 6 })) +
      at(152, 228, gift({ paper: edition().enamel, cover: edition().accent }), { scale: 0.54, turn: -10 }) +
      at(384, 230, motif(0), { scale: 0.52, turn: 8 }) +
      at(265, 190, gift(), { scale: 0.98 }) +
      at(140, 276, plaque(250, 54)),
    button: 'COLLECT',
    scale: 2.2,
  }),
  'Watch_and_Earn_Assets/Coins_Tex.png': {
    width: 320,
    height: 160,
    scale: 2,
    draw: () =>
      at(160, 84, halo(158, 0.5)) +
      at(160, 138, coinPile({ width: 260, height: 88, size: 48, rows: 6 })) +
      at(76, 60, clapperboard(), { scale: 0.42 }),
  },
  'Watch_and_Earn_Assets/Watch&Earn_PopupIcon.png': {
    width: 320,
    height: 160,
    scale: 2,
    draw: () =>
      at(160, 84, halo(158, 0.5)) +
      at(128, 82, clapperboard(), { scale: 0.72 }) +
      at(214, 100, clock(), { scale: 0.5 }),
  },
  'Watch_and_Earn_Assets/Timer_Backing.png': { width: 240, height: 62, scale: 2, draw: timerBacking },
  'Stars_Graphic.png': {
    width: 389,
    height: 146,
    scale: 2,
    // From the outside to the middle one, which stands in front.
    draw: () =>
      feathered(389, 146, 6, at(194, 74, halo(192, 0.46))) +
      [-2, 2, -1, 1, 0]
        .map((place) => {
          const far = Math.abs(place);
          return at(194 + place * (86 - far * 6), 76 + far * far * 5, star(), {
            scale: [0.6, 0.5, 0.42][far],
            turn: place * 8,
          });
        })
        .join('') +
      at(64, 30, glint(9)) +
      at(326, 26, glint(10)),
  },
  'Session_Expired_Image/Session_Expired_Image.png': poster({
    title: 'SESSION EXPIRED',
    size: 52,
    scene: () =>
      at(350, 196, clock(), { scale: 0.82 }) +
      at(426, 244, padlock(), { scale: 0.4 }) +
      at(350, 316, lines(["You've been logged out. Please log in again."], 17)),
    button: 'LOG IN',
  }),
  'Checkmark.png': sign80(() => roundButton({ size: 180, sign: 'tick', tone: 'green' })),
  'Quest20_Lock.png': sign80(padlock),
  'Slot_Coins.png': sign80(() => at(-6, 0, slotMachine(), { scale: 0.92 })),
  'VIP_Assets/Access_Options.png': {
    width: 560,
    height: 200,
    scale: 2,
    draw: () => {
      const ways = [
        { text: 'BUY A PASS', picture: coin({ size: 180 }) },
        { text: 'PLAY MORE', picture: slotMachine() },
        { text: 'GET A GIFT', picture: gift() },
      ];
      const { ink } = TONES[edition().plain];
      return ways
        .map(({ text, picture }, i) =>
          at(
            104 + i * 176,
            84,
            halo(84, 0.9) + at(0, 0, picture, { scale: 0.62 }) + at(0, 88, label(text, 20, { ink, inkWidth: 5 })),
          ),
        )
        .join('');
    },
  },
  'Settings/Send_Message_Icon.png': {
    width: 327,
    height: 310,
    scale: 1.2,
    draw: () =>
      at(163, 152, halo(150)) +
      at(160, 156, envelope(), { scale: 1.16 }) +
      at(250, 236, at(0, 0, roundButton({ size: 92, sign: 'tick', tone: 'green' }))) +
      at(60, 70, glint(18)),
  },
};
