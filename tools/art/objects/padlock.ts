import { material } from '../core/colour';
import { points, rounded } from '../core/geometry';
import { linearAt, stop, vertical } from '../core/paint';
import { at, circle, line, path, stroke } from '../core/shapes';
import { GOLD, SILVER } from '../tones';
import { item, jewel } from './item';

const SHACKLE = 'M-36 -10V-38A36 36 0 0 1 36 -38V-10';
const BODY = rounded(points('-55,-8 55,-8 55,74 -55,74'), 17);
const KEYHOLE = 'M-5.5 3L-9 16H9L5.5 3A10 10 0 1 0 -5.5 3Z';
const BRASS = material(['#5c1c00', '#b85600', '#ff9d14', '#ffc93b', '#ffe98a', '#fffce0']);

const STEEL = linearAt(
  [
    stop(0, SILVER.base),
    stop(0.2, SILVER.white),
    stop(0.4, SILVER.light),
    stop(0.7, SILVER.base),
    stop(1, SILVER.dark),
  ],
  [-50, 0],
  [50, 0],
);

export const padlock = () => {
  const shackle =
    stroke(SHACKLE, SILVER.ink, 25) +
    stroke(SHACKLE, STEEL, 20) +
    line('M-40 -14V-38A40 40 0 0 1 10 -77', '#ffffff', 4.5) +
    stroke('M-48 -14H-24M24 -14H48', SILVER.ink, 9, { opacity: 0.5 });
  const keyhole =
    circle(0, 0, 25, GOLD.dark) +
    circle(0, 0, 22, vertical(['#3b0170', '#7a1cc4'])) +
    at(0, -1, path(KEYHOLE, '#ffe98a'));
  const gloss = path('M-60 -10H60V22Q0 40 -60 22Z', '#ffffff', { opacity: 0.3 });
  return item(shackle + jewel(BODY, { enamel: BRASS, rim: 8, gloss }) + at(0, 32, keyhole));
};
