import { polar, star, times } from '../core/geometry';
import { horizontal, radial, stop, vertical } from '../core/paint';
import { at, box, circle, ellipse, line, path, scaled, swollen } from '../core/shapes';
import { edition } from '../editions';
import { GOLD } from '../tones';
import { item } from './item';

const CASE = 'M-25 23V-10C-25-23-14-29.5-3-29.5C8-29.5 19-23 19-10V23Z';
const FRONT = 'M-22 22V-10C-22-21-12.5-26.5-3-26.5C6.5-26.5 16-21 16-10V22Z';
const FRONT_LIGHT = 'M-19.5-12.5C-18.5-20.5-11-24.6-3-24.6C5-24.6 12.5-20.5 13.5-12.5Z';
export const SEVEN = 'M-4.2-6H4.6V-2.9C1.6 0 .5 2.6.4 6.2H-3.5C-3.3 2.4-1.9-.2.3-2.4H-4.2Z';

const gold = vertical([stop(0, '#fff8c4'), stop(0.3, '#ffd851'), stop(0.65, '#f0a01c'), stop(1, '#b56305')]);

const lever = () => {
  const knob = radial([stop(0, '#ffb09a'), stop(0.35, '#f6412c'), stop(1, '#a10812')], {
    centre: [0.38, 0.28],
    radius: 0.75,
  });
  return (
    box(19, 0, 6, 11, 2.5, gold) +
    line('M23.5 5L28-12', horizontal(['#ffffff', '#8a90a8']), 3.4) +
    circle(28.4, -15, 5.6, knob) +
    ellipse(26.8, -17.4, 1.9, 1.3, '#ffffff', { opacity: 0.9 })
  );
};

const reel = () => {
  const paper = vertical([stop(0, '#8b80a6'), stop(0.2, '#ffffff'), stop(0.75, '#ffffff'), stop(1, '#a196bb')]);
  const seven = path(SEVEN, vertical(['#ff5a36', '#c00a18']), {
    stroke: '#6d0010',
    strokeWidth: 0.7,
    strokeLinejoin: 'round',
  });
  return box(-5.4, -10, 10.8, 20.3, 1.2, paper) + seven;
};

const bulbs = () =>
  times(7, (i) => {
    const angle = (i - 3) * 24 - 90;
    const [x, y] = [polar(20.5, angle)[0] - 3, polar(18.5, angle)[1] - 9.5];
    return circle(x, y, 1.25, '#fff8c8', { stroke: GOLD.dark, strokeWidth: 0.5 });
  }).join('');

export const slotMachine = () => {
  const emblem = star(5, 5, 2.4);
  const { pale, light, base, dark, ink } = edition().enamel;
  const enamel = vertical([stop(0, pale), stop(0.25, light), stop(0.7, base), stop(1, dark)]);
  const drawing = [
    lever(),
    path(CASE, gold),
    path(FRONT, enamel),
    path(FRONT_LIGHT, '#ffffff', { opacity: 0.28 }),
    at(-3, -17.2, swollen(emblem, dark, 0.6) + path(emblem, gold)),
    box(-22, -12, 38, 25.5, 3.5, gold) + box(-20, -10, 34, 21.5, 2, ink),
    at(-14, 0.6, reel()) + at(-2.8, 0.6, reel()) + at(8.4, 0.6, reel()),
    bulbs(),
    box(-14, 15.6, 22, 3.4, 1.7, ink) + box(-12.6, 17.6, 19.2, 0.9, 0.4, pale, { opacity: 0.7 }),
    box(-28.5, 20.5, 51, 8, 3.5, gold) + box(-26, 21.6, 46, 1.8, 1, '#ffffff', { opacity: 0.7 }),
  ];
  return item(scaled(3.1, drawing.join('')));
};
