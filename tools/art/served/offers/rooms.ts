// The casino's rooms: the vault, the door of the VIP room, the casino floor and the boutique.
import { times } from '../../core/geometry';
import { word } from '../../core/lettering';
import { glint, lamps, shine } from '../../core/light';
import { diagonal, fading, horizontal, radial, vertical } from '../../core/paint';
import { at, box, circle, ellipse, line, mirrored, path } from '../../core/shapes';
import { chest } from '../../objects/chest/chest';
import { coinPile, coinStack } from '../../objects/coinHeaps';
import { gift } from '../../objects/gift';
import { slotMachine } from '../../objects/slotMachine';
import { ticket } from '../../objects/ticket';
import { band, BRASS, drape, garland, type Hour, type Scene, shadow, wineGlass } from './settings';
import { freePlay, jacket, shopping } from './things';

const WALLS: Record<Hour, readonly [string, string]> = {
  day: ['#06343c', '#14848c'],
  dusk: ['#3c0620', '#a01c44'],
  night: ['#100a40', '#4430a8'],
};

/** Panelled walls over a polished floor. */
const room = (hour: Hour) =>
  band(0, 214, WALLS[hour]) +
  times(5, (i) => box(6 + i * 60, 14, 48, 184, 3, 'none', { stroke: '#e8bc6c', strokeWidth: 1, opacity: 0.45 })).join(
    '',
  ) +
  band(212, 300, [WALLS[hour][0], '#0c0410']) +
  times(11, (i) => line(`M${i * 30} 212L${i * 60 - 150} 300`, '#ffffff', 0.6, { opacity: 0.15 })).join('') +
  box(0, 208, 300, 5, 0, vertical(BRASS)) +
  ellipse(150, 250, 140, 40, fading('#ffc860', 0.4));

const vault =
  (hoard: () => string): Scene =>
  (hour) =>
    room(hour) +
    circle(150, 124, 102, diagonal(['#f0f4ff', '#6c7490', '#c0c8dc', '#3c4460'])) +
    times(18, (i) => at(150, 124, circle(0, -93, 3.2, '#343c54'), { turn: i * 20 })).join('') +
    circle(150, 124, 84, radial(['#fff6c8', '#f0a828', '#6c3408'])) +
    at(150, 200, coinPile({ width: 130, height: 56, size: 17, rows: 7 })) +
    shadow(150, 270, 110) +
    hoard() +
    at(96, 120, glint(11)) +
    at(214, 168, glint(9));

export const stackedCoins = vault(() =>
  [
    [84, 8],
    [216, 10],
    [128, 16],
    [172, 13],
    [150, 4],
  ]
    .map(([x = 0, count = 0], i) => at(x, 250 + i * 6, coinStack({ size: 50, count, seed: i })))
    .join(''),
);
export const heapedCoins = vault(() => at(150, 280, coinPile({ width: 250, height: 110, size: 42, rows: 8 })));
export const fullChest = vault(
  () =>
    at(150, 284, coinPile({ width: 280, height: 46, size: 30, rows: 4 })) +
    at(150, 240, chest({ lid: 104 }), { scale: 0.78 }),
);

export const vipDoor: Scene = (hour) => {
  const post = (x: number, y: number) =>
    ellipse(x, y, 11, 3.4, horizontal(BRASS)) +
    box(x - 2.4, y - 50, 4.8, 50, 1, horizontal(BRASS)) +
    circle(x, y - 53, 5.4, diagonal(BRASS));
  return (
    room(hour) +
    shine(150, 140, 130, '#ffc860', 0.6) +
    path('M96 214V116a54 54 0 0 1 108 0V214Z', radial(['#fffbe8', '#ffc050', '#b85c14']), {
      stroke: '#e8bc6c',
      strokeWidth: 7,
    }) +
    mirrored(path('M98 112Q106 72 150 64Q136 130 108 160L114 212H98Z', horizontal(['#6c0420', '#d81c3c'])), 150) +
    path('M112 214H188L236 300H64Z', vertical(['#f03c4c', '#8c0420'])) +
    mirrored(line('M98 180Q82 232 52 228', '#c81434', 5) + post(98, 228) + post(52, 278), 150) +
    at(150, 52, word('VIP', 40, { fill: '#ffe9a8', ink: '#3c1404', inkWidth: 6 }))
  );
};

export const vipTable: Scene = (hour) =>
  room(hour) +
  mirrored(drape(0, 44, 212, ['#54041c', '#c81838']), 150) +
  line('M150 0V40', '#d9a23c', 2) +
  shine(150, 84, 120, '#ffd890', 0.8) +
  path('M112 70Q116 38 150 38Q184 38 188 70Z', horizontal(BRASS)) +
  ellipse(150, 236, 168, 72, vertical(['#7a4424', '#2c1208'])) +
  ellipse(150, 230, 150, 58, radial(['#2cb868', '#08542c']), { stroke: '#e8bc6c', strokeWidth: 2 }) +
  at(232, 206, wineGlass('#ffd868', 7), { scale: 1.3 }) +
  at(66, 226, coinStack({ size: 34, count: 9 })) +
  shadow(150, 258, 60) +
  at(150, 216, ticket(), { scale: 0.66 });

const floor = (hour: Hour) =>
  room(hour) +
  lamps({
    count: 30,
    colours: ['#ffd070', '#ff70c0', '#70e8ff'],
    area: [0, 0, 300, 130],
    radius: [2, 9],
    opacity: 0.7,
  }) +
  garland(14, 20) +
  mirrored(
    box(24, 186, 66, 46, 3, vertical(['#4c2060', '#1c0828'])) + at(60, 150, slotMachine(), { scale: 0.48 }),
    150,
  ) +
  shadow(150, 270, 64) +
  box(100, 204, 100, 66, 4, vertical(['#6c3088', '#1c0828']), { stroke: '#e8bc6c', strokeWidth: 1.6 }) +
  at(154, 146, slotMachine(), { scale: 0.76 });

export const casinoFloor: Scene = floor;
export const freePlayOnFloor: Scene = (hour) => floor(hour) + at(150, 244, freePlay(), { scale: 0.68 });

const boutique =
  (shown: () => string): Scene =>
  (hour) =>
    room(hour) +
    mirrored(
      [92, 166].map((y) => box(10, y, 58, 4, 1, vertical(BRASS))).join('') +
        at(40, 70, gift(), { scale: 0.26 }) +
        at(40, 143, shopping(), { scale: 0.27 }),
      150,
    ) +
    path('M78 240V92a72 72 0 0 1 144 0V240Z', radial(['#fffaf0', '#e8c49c']), { stroke: '#d9a23c', strokeWidth: 4 }) +
    shadow(150, 280, 96) +
    path('M64 246V268Q150 292 236 268V246Z', horizontal(['#b89c88', '#ffffff', '#a88c78'])) +
    ellipse(150, 246, 86, 14, '#fffaf2') +
    shown();

export const jacketOnShow = boutique(
  () =>
    ellipse(150, 246, 28, 5, horizontal(BRASS)) +
    box(147, 70, 6, 176, 2, horizontal(BRASS)) +
    circle(150, 70, 7, diagonal(BRASS)) +
    at(150, 146, jacket(), { scale: 0.86 }),
);

const giftCard = () =>
  box(-80, -51, 160, 102, 10, diagonal(['#3c2c58', '#0c0820']), { stroke: '#e8bc6c', strokeWidth: 2 }) +
  box(-54, -51, 13, 102, 0, horizontal(BRASS)) +
  at(-47, -18, mirrored(path('M0 0C-34 -30 -36 16 0 0L-16 26', 'none', { stroke: '#ffe9a8', strokeWidth: 4.4 }))) +
  at(20, -18, word('GIFT CARD', 15, { fill: '#ffffff', inkWidth: 0 })) +
  at(20, 28, word('$50', 42, { fill: '#ffe08a', inkWidth: 0 }));

export const giftCardOnShow = boutique(
  () => shadow(150, 246, 60, 0.3) + at(150, 184, giftCard(), { turn: -8, scale: 1.05 }) + at(224, 124, glint(12)),
);
export const presentsOnShow = boutique(
  () => at(128, 180, shopping(), { scale: 0.76 }) + at(192, 214, gift(), { scale: 0.46 }),
);
