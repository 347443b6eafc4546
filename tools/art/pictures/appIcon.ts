import { mix } from '../core/colour';
import { fan } from '../core/geometry';
import { glint } from '../core/light';
import { fading, radialAt, stop } from '../core/paint';
import type { Pictures } from '../core/picture';
import { at, box, circle, path } from '../core/shapes';
import { coin } from '../objects/coin';
import { GOLD, VIOLET } from '../tones';

/** One for all editions: phones cut its corners, so nothing of weight stands there. */
const draw = () => {
  const ground = radialAt(
    [stop(0, '#ff8cf0'), stop(0.32, '#b02ad0'), stop(0.7, VIOLET.dark), stop(1, VIOLET.ink)],
    [256, 250],
    370,
  );
  const rays = radialAt(
    [stop(0, '#ffffff', 0.5), stop(0.6, mix(VIOLET.pale, '#ffffff', 0.4), 0.24), stop(1, VIOLET.pale, 0)],
    [0, 0],
    380,
  );
  return (
    box(0, 0, 512, 512, 0, ground) +
    at(256, 256, path(fan(14, 400, 12), rays)) +
    circle(256, 262, 236, fading('#ffd75e', 0.85)) +
    at(256, 258, coin({ size: 344, metal: GOLD, tilt: 14, edge: 60 })) +
    at(122, 128, glint(46)) +
    at(402, 372, glint(36)) +
    at(396, 118, glint(20))
  );
};

export const appIcon: Pictures = { '../icon.png': { width: 512, height: 512, scale: 2, smooth: true, draw } };
