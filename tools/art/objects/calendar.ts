import { points, rounded, star, times } from '../core/geometry';
import { linearAt, stop, vertical } from '../core/paint';
import { at, box, line, path, swollen, within } from '../core/shapes';
import { edition } from '../editions';
import { GOLD } from '../tones';
import { item, polished } from './item';

const SHEET = rounded(points('-72,-62 72,-62 72,78 -72,78'), 16);
const COLUMNS = 4;
const DAYS = 12;

const day = (done: boolean) =>
  box(-11.5, -9.5, 23, 19, 5, vertical(done ? ['#7be04a', '#2f8f0c'] : ['#e2d2f4', '#cdb4ea'])) +
  (done ? line('M-5 0L-1 4L6 -4', '#ffffff', 3.4) : '');

const ringAt = (x: number) => {
  const wire = `M${x} -50V-78`;
  const steel = linearAt([GOLD.light, GOLD.white, GOLD.light, GOLD.dark], [x - 6, 0], [x + 6, 0]);
  return line(wire, GOLD.ink, 15) + line(wire, steel, 11);
};

/** A month of gifts: the days already collected are ticked, the last one is the great prize. */
export const calendar = ({ collected = 6 } = {}) => {
  const { accent } = edition();
  const days = times(DAYS, (i) => {
    const [column, row] = [i % COLUMNS, Math.floor(i / COLUMNS)];
    return at(-46.5 + column * 31, 2 + row * 26, day(i < collected));
  }).join('');
  const head =
    box(-80, -66, 160, 44, 0, vertical([accent.light, accent.base, accent.dark])) +
    box(-80, -66, 160, 20, 0, '#ffffff', { opacity: 0.25 }) +
    box(-80, -23, 160, 7, 0, vertical([stop(0, '#5b1a8c', 0.5), stop(1, '#5b1a8c', 0)]));
  const prize = star(5, 17, 9);
  return item(
    at(
      0,
      2,
      swollen(SHEET, polished(GOLD), 5) +
        path(SHEET, vertical(['#ffffff', '#fbf4ff', '#dcc6f2'])) +
        within(SHEET, head) +
        days +
        at(46.5, 54, swollen(prize, GOLD.ink, 4) + swollen(prize, vertical([GOLD.white, GOLD.light, GOLD.base]), 1.5)) +
        ringAt(-40) +
        ringAt(40),
    ),
  );
};
