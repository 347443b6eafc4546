import { roundedBox, times } from '../core/geometry';
import { stop, vertical } from '../core/paint';
import { at, box, circle, path, scaled, swollen, within } from '../core/shapes';
import { GOLD } from '../tones';
import { item, polished } from './item';

/** One of the two striped bars, from the middle of its left end. */
const stick = () => {
  const stripes = times(5, (i) => `M${i * 14 - 3} 9.2l6-10h7l-6 10Z`).join('');
  const face = box(0, 0, 54, 8.4, 0, '#ffffff') + path(stripes, '#2a1148');
  return within(roundedBox(0, 0, 54, 8.4, 2), face + box(0, 0, 54, 3, 0, '#ffffff', { opacity: 0.35 }));
};

/** A film's clapperboard with a play sign: a reward for watching. */
export const clapperboard = () => {
  const slate = vertical([stop(0, '#4aa5ff'), stop(0.45, '#1b5fd0'), stop(1, '#0b2c80')]);
  const green = vertical([stop(0, '#d8ff9a'), stop(0.45, '#5fce24'), stop(1, '#2c8a0a')]);
  const drawing =
    box(-27, -8, 54, 34, 5, polished(GOLD)) +
    box(-24.6, -5.6, 49.2, 29.2, 3.4, slate) +
    path('M-23-4H23V4Q0 9-23 5Z', '#ffffff', { opacity: 0.25 }) +
    circle(0, 10, 10.6, '#06205c') +
    circle(0, 9.6, 10, green) +
    swollen('M-3.2 4.6L5.6 9.6L-3.2 14.6Z', '#ffffff', 1) +
    at(-27, -13.4, stick()) +
    at(-27, -21.4, stick(), { turn: -13 }) +
    circle(-22.6, -11.6, 3, polished(GOLD), { stroke: GOLD.ink, strokeWidth: 0.8 });
  return item(scaled(3.1, drawing));
};
