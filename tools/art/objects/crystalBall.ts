import { blur } from '../core/filters';
import { disc } from '../core/geometry';
import { glint } from '../core/light';
import { radial, stop } from '../core/paint';
import { at, circle, ellipse, line, path, stroke, within } from '../core/shapes';
import { GOLD, PINK } from '../tones';
import { embossed, item, polished, stone } from './item';

const FOOT = 'M-58 84Q-62 60 -40 50H40Q62 60 58 84Q0 98 -58 84Z';
const MIST = 'M-80 30C-40 -10 -10 40 20 10C40 -10 60 6 80 -10V80H-80Z';
const VEIL = 'M-60 10C-30 -30 6 14 26 -16C40 -34 60 -26 74 -40';
const REFLECTION = 'M-60 -22C-56 -48 -32 -64 -4 -64C-20 -54 -42 -44 -52 -18C-56 -14 -60 -16 -60 -22Z';

const STARS = [
  [-26, -30, 7],
  [22, -12, 10],
  [-6, 8, 6],
  [34, -42, 5],
  [-40, -2, 4],
  [4, -50, 4],
] as const;

const GLASS = radial(
  [stop(0, '#ffb5ff'), stop(0.3, '#c63df0'), stop(0.65, '#5a10b8'), stop(0.9, '#240064'), stop(1, '#7c46e8')],
  { focus: [0.5, 0.66] },
);

const ball = () =>
  circle(0, 0, 72, GLASS) +
  within(
    disc(71),
    path(MIST, '#ff8df5', { opacity: 0.5, filter: blur(7) }) +
      stroke(VEIL, '#7df3ff', 10, { opacity: 0.5, filter: blur(6) }) +
      ellipse(0, 62, 50, 22, '#ffd0ff', { opacity: 0.75, filter: blur(7) }),
  ) +
  STARS.map(([x, y, size]) => at(x, y, glint(size))).join('') +
  path(REFLECTION, '#ffffff', { opacity: 0.82 }) +
  circle(17, -60, 5, '#ffffff', { opacity: 0.8 }) +
  line('M62 24A67 67 0 0 1 26 61', '#ffffff', 4, { opacity: 0.7 });

export const crystalBall = () => {
  const jewel = ['#ffffff', PINK.light, PINK.dark];
  return item(
    path(FOOT, polished(GOLD), { filter: embossed(GOLD) }) +
      ellipse(0, 52, 44, 12, GOLD.dark) +
      stone(-34, 74, 5.8, jewel) +
      stone(0, 78, 5.8, jewel) +
      stone(34, 74, 5.8, jewel) +
      at(0, -14, ball()) +
      line('M-46 50Q0 68 46 50', GOLD.white, 5),
  );
};
