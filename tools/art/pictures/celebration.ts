// What a purchase ends with: treasure in a burst of light. The app writes below it, on its own panel.
import { mix } from '../core/colour';
import { fan } from '../core/geometry';
import { glint, shine } from '../core/light';
import { radialAt, stop } from '../core/paint';
import type { Picture } from '../core/picture';
import { at, feathered, group, path } from '../core/shapes';
import { edition } from '../editions';
import { chest } from '../objects/chest/chest';
import { coinBurst, coinPile } from '../objects/coinHeaps';
import { crown } from '../objects/crown';
import { gem } from '../objects/gem';
import { ticket } from '../objects/ticket';
import { stacks } from './offers';
import { headline } from './poster';

const WIDTH = 736;
const HEIGHT = 236;
const MIDDLE = WIDTH / 2;

/** Rays over the whole width: white at their source, in the edition's own light towards the edges. */
const burst = (y: number) => {
  const { barLight } = edition();
  const rays = radialAt(
    [stop(0, '#fffbe6', 0.9), stop(0.36, mix(barLight, '#fff6d8', 0.5), 0.42), stop(1, barLight, 0)],
    [0, 0],
    390,
  );
  const light = group(path(fan(26, 390, 6.6), rays), { transform: 'scale(1 0.62)' });
  return feathered(WIDTH, HEIGHT, 26, at(MIDDLE, y, shine(0, 0, 200, '#fff0c0', 0.8) + light));
};

/** Sparkles: place and size. */
const sparkles = (list: readonly (readonly [x: number, y: number, size: number])[]) =>
  list.map(([x, y, size]) => at(x, y, glint(size))).join('');

const celebration = (treasure: () => string): Picture => ({
  width: WIDTH,
  height: HEIGHT,
  scale: 1.5,
  draw: treasure,
});

export const coinsBought = celebration(
  () =>
    burst(112) +
    at(MIDDLE, 116, coinBurst({ radius: 330, count: 30, smallest: 13, largest: 34, flat: 0.3, seed: 9 })) +
    at(MIDDLE, 212, coinPile({ width: 560, height: 96, size: 42, rows: 6, seed: 4 })) +
    stacks(50, [
      [196, 170, 9],
      [540, 170, 9],
      [150, 190, 6],
      [586, 190, 6],
    ]) +
    // The chest has a light of its own, which must not end at the picture's edge.
    feathered(WIDTH, HEIGHT, 7, at(MIDDLE, 192, chest({ lid: 104 }), { scale: 0.8 })) +
    at(MIDDLE, 226, coinPile({ width: 600, height: 34, size: 40, rows: 3, seed: 8 })) +
    at(232, 202, gem({ size: 34, colour: 'red' }), { turn: -14 }) +
    at(506, 204, gem({ size: 34, colour: 'blue' }), { turn: 12 }) +
    sparkles([
      [52, 66, 15],
      [690, 58, 17],
      [96, 150, 10],
      [650, 148, 11],
      [214, 34, 12],
      [520, 28, 12],
    ]),
);

export const passBought = celebration(
  () =>
    burst(146) +
    at(MIDDLE, 142, coinBurst({ radius: 330, count: 30, smallest: 13, largest: 34, flat: 0.3, seed: 9 })) +
    at(MIDDLE - 108, 166, ticket(), { scale: 0.72, turn: -6 }) +
    at(MIDDLE + 108, 166, ticket(), { scale: 0.72, turn: 22 }) +
    at(MIDDLE, 172, crown(), { scale: 0.68 }) +
    at(MIDDLE, 56, headline('WELCOME, VIP', 420, 48)) +
    sparkles([
      [70, 60, 16],
      [668, 64, 17],
      [150, 196, 12],
      [596, 192, 12],
    ]),
);
