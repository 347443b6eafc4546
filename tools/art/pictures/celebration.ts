// What a purchase ends with: treasure in a burst of light. The app writes below it, on its own panel.
import { mix } from '../core/colour';
import { fan } from '../core/geometry';
import { glint, shine } from '../core/light';
import { radialAt, stop } from '../core/paint';
import type { Picture } from '../core/picture';
import { at, feathered, group, path } from '../core/shapes';
import { edition } from '../editions';
import { chest } from '../objects/chest/chest';
import { coin } from '../objects/coin';
import { coinPile } from '../objects/coinHeaps';
import { crown } from '../objects/crown';
import { gem } from '../objects/gem';
import { ticket } from '../objects/ticket';
import { stacks } from './offers';
import { headline } from './poster';

const WIDTH = 736;
const HEIGHT = 266;
const MIDDLE = WIDTH / 2;

/**
 * Rays over the whole width: white at their source, in the edition's own light towards the edges. They fade in an oval
 * that fits the picture: on a tablet there is room around it, where straight edges of light would show.
 */
const burst = (y: number) => {
  const { barLight } = edition();
  const rays = radialAt(
    [
      stop(0, '#fffbe6', 0.9),
      stop(0.36, mix(barLight, '#fff6d8', 0.5), 0.46),
      stop(0.7, barLight, 0.2),
      stop(1, barLight, 0),
    ],
    [0, 0],
    MIDDLE,
  );
  const light = shine(0, 0, 240, '#fff0c0', 0.8) + path(fan(26, MIDDLE, 6.6), rays);
  return feathered(WIDTH, HEIGHT, 26, at(MIDDLE, y, group(light, { transform: `scale(1 ${(y / MIDDLE) * 1.15})` })));
};

/** Sparkles: place and size. */
const sparkles = (list: readonly (readonly [x: number, y: number, size: number])[]) =>
  list.map(([x, y, size]) => at(x, y, glint(size))).join('');

/** Coins in the air at both sides: place and size. Between them they would take on the light of the treasure. */
const flying = [
  [232, 62, 22],
  [196, 104, 18],
  [156, 52, 26],
  [118, 112, 30],
  [74, 128, 24],
  [100, 34, 20],
  [506, 72, 22],
  [548, 110, 18],
  [586, 48, 27],
  [622, 106, 31],
  [664, 130, 24],
  [640, 30, 20],
]
  .map(([x = 0, y = 0, size = 0], i) =>
    at(x, y, coin({ size, tilt: 14 + ((i * 29) % 56), edge: i * 67, spin: i * 23 - 40 })),
  )
  .join('');

const celebration = (treasure: () => string): Picture => ({
  width: WIDTH,
  height: HEIGHT,
  scale: 1.5,
  draw: treasure,
});

export const coinsBought = celebration(
  () =>
    burst(126) +
    flying +
    at(MIDDLE, 240, coinPile({ width: 570, height: 110, size: 44, rows: 6, seed: 4 })) +
    stacks(54, [
      [184, 196, 10],
      [552, 196, 10],
      [136, 218, 6],
      [600, 218, 6],
    ]) +
    // The chest has a light of its own, which must not end at the picture's edge.
    feathered(WIDTH, HEIGHT, 20, at(MIDDLE, 220, chest({ lid: 104 }), { scale: 0.87 })) +
    at(MIDDLE, 249, coinPile({ width: 620, height: 36, size: 42, rows: 3, seed: 8 })) +
    at(222, 230, gem({ size: 38, colour: 'red' }), { turn: -14 }) +
    at(516, 232, gem({ size: 38, colour: 'blue' }), { turn: 12 }) +
    sparkles([
      [50, 78, 16],
      [692, 70, 18],
      [84, 168, 11],
      [660, 166, 12],
      [268, 30, 13],
      [482, 28, 13],
    ]),
);

export const passBought = celebration(
  () =>
    burst(162) +
    at(0, 44, flying) +
    at(MIDDLE - 124, 184, ticket(), { scale: 0.82, turn: -6 }) +
    at(MIDDLE + 124, 184, ticket(), { scale: 0.82, turn: 22 }) +
    at(MIDDLE, 190, crown(), { scale: 0.78 }) +
    at(MIDDLE, 58, headline('WELCOME, VIP', 440, 52)) +
    sparkles([
      [66, 74, 17],
      [672, 78, 18],
      [132, 222, 13],
      [612, 218, 13],
    ]),
);
