// The app's icon on a phone's home screen and in a browser's tab.
import { mix } from '../core/colour';
import { drop } from '../core/filters';
import { fan } from '../core/geometry';
import { radialAt, stop } from '../core/paint';
import type { Pictures } from '../core/picture';
import { at, box, ellipse, group, path } from '../core/shapes';
import { edition } from '../editions';
import { motif } from '../motifs';

const SIZE = 256;
const MIDDLE = SIZE / 2;

/** The casino's own object before the rays of its start screen. No text: it is also shown 16 pixels wide. */
const draw = () => {
  const {
    wall: [light, middle, dark],
    rays: [heart, near, far],
  } = edition().room;
  const ground = [stop(0, mix(light, near, 0.5)), stop(0.6, middle), stop(1, dark)];
  const beams = [stop(0, heart, 0.8), stop(0.5, near, 0.6), stop(1, far, 0.4)];
  const glow = [stop(0, heart, 0.9), stop(0.45, heart, 0.4), stop(1, near, 0)];
  return (
    box(0, 0, SIZE, SIZE, 0, radialAt(ground, [MIDDLE, MIDDLE], 180)) +
    at(MIDDLE, MIDDLE, path(fan(12, 190), radialAt(beams, [0, 0], 180)), { turn: 8 }) +
    ellipse(MIDDLE, MIDDLE, 118, 118, radialAt(glow, [MIDDLE, MIDDLE], 118)) +
    at(MIDDLE, MIDDLE, group(motif(), { filter: drop(4, 5, 0.5) }), { scale: 1.04 })
  );
};

/** Square, because phones round the corners themselves. */
export const appIcon: Pictures = { 'App_Icon.png': { width: SIZE, height: SIZE, scale: 4, smooth: true, draw } };
