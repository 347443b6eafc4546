// The app's icon on a phone's home screen and in a browser's tab, and its parts for Android.
import { mix } from '../core/colour';
import { drop } from '../core/filters';
import { fan } from '../core/geometry';
import { radialAt, stop } from '../core/paint';
import type { Pictures } from '../core/picture';
import { at, box, ellipse, group, path } from '../core/shapes';
import { edition } from '../editions';
import { motif } from '../motifs';
import { emblem } from '../motifs/emblem';

const SIZE = 256;
const MIDDLE = SIZE / 2;

/** The rays of the casino's start screen. */
const ground = () => {
  const {
    wall: [light, middle, dark],
    rays: [heart, near, far],
  } = edition().room;
  const wall = [stop(0, mix(light, near, 0.5)), stop(0.6, middle), stop(1, dark)];
  const beams = [stop(0, heart, 0.8), stop(0.5, near, 0.6), stop(1, far, 0.4)];
  const glow = [stop(0, heart, 0.9), stop(0.45, heart, 0.4), stop(1, near, 0)];
  return (
    box(0, 0, SIZE, SIZE, 0, radialAt(wall, [MIDDLE, MIDDLE], 180)) +
    at(MIDDLE, MIDDLE, path(fan(12, 190), radialAt(beams, [0, 0], 180)), { turn: 8 }) +
    ellipse(MIDDLE, MIDDLE, 118, 118, radialAt(glow, [MIDDLE, MIDDLE], 118))
  );
};

/** The casino's own object. No text: the icon is also shown 16 pixels wide. */
const figure = (scale: number) => at(MIDDLE, MIDDLE, group(motif(), { filter: drop(4, 5, 0.5) }), { scale });

const shape = { width: SIZE, height: SIZE, smooth: true };

export const appIcon: Pictures = {
  /** Square, because phones round the corners themselves. */
  'App_Icon.png': { ...shape, scale: 4, draw: () => ground() + figure(1.04) },
  /** Android cuts its icon out of two layers. Of their width, a circle of 66/108 is sure to be seen. */
  'App_Icon_Foreground.png': { ...shape, scale: 3.5, draw: () => figure(0.7) },
  'App_Icon_Background.png': { ...shape, scale: 432 / SIZE, draw: ground },
  /** Beside a reminder, where Android keeps nothing but the outline. */
  'Notification_Icon.png': { width: 24, height: 24, scale: 4, draw: () => at(12, 12, emblem(), { scale: 0.11 }) },
};
