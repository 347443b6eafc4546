import { polar, polyline, times } from '../core/geometry';
import { radial, stop, vertical } from '../core/paint';
import { at, circle, line, path, turned } from '../core/shapes';
import { GOLD } from '../tones';
import { embossed, item, polished } from './item';

const HANDS = '#4a0a86';
const EDGE = { stroke: GOLD.dark, strokeWidth: 2 };

const hourMarks = () =>
  times(12, (hour) => {
    const quarter = hour % 3 === 0;
    const mark = polyline([polar(quarter ? 47 : 50, hour * 30), polar(56, hour * 30)]);
    return line(mark, quarter ? HANDS : '#9b7bc4', quarter ? 7 : 4);
  }).join('');

const bell = (lean: number) =>
  turned(
    lean,
    at(
      0,
      -88,
      path('M-21 12A21 18 0 0 1 21 12Z', vertical([GOLD.white, GOLD.light, GOLD.dark]), EDGE) +
        circle(0, -8, 5, GOLD.pale, EDGE) +
        line('M-12 4A14 12 0 0 1 -2 -3', '#ffffff', 4),
    ),
  );

export const clock = () => {
  const face = radial([stop(0, '#ffffff'), stop(0.7, '#f4e9ff'), stop(1, '#c3a6e6')], {
    centre: [0.5, 0.55],
    radius: 0.55,
  });
  return item(
    at(
      0,
      8,
      line('M-44 58L-58 80M44 58L58 80', GOLD.base, 13) +
        bell(-36) +
        bell(36) +
        circle(0, 0, 78, polished(GOLD), { filter: embossed(GOLD) }) +
        circle(0, 0, 66, vertical([GOLD.ink, GOLD.dark, GOLD.pale])) +
        circle(0, 0, 63, face) +
        hourMarks() +
        line('M0 0L-22 -24', HANDS, 10) +
        line('M0 0L28 -36', HANDS, 7) +
        line('M0 0L-4 40', '#f0269e', 3.6) +
        circle(0, 0, 8, '#f0269e', { stroke: HANDS, strokeWidth: 3 }) +
        path('M-56 -20A60 60 0 0 1 46 -36Q0 -34 -56 -20Z', '#ffffff', { opacity: 0.55 }) +
        line('M-70 -16A72 72 0 0 1 -16 -70', '#ffffff', 5),
    ),
  );
};
