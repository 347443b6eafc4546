import { outlined } from '../core/filters';
import { point, times, xy } from '../core/geometry';
import { vertical } from '../core/paint';
import { at, circle, flipped, group, line, path, stroke } from '../core/shapes';
import { wordmark } from './wordmark';

const CREAM = '#f6e7c4';
const TIP = point(62, -82);

/** Barbs along one side of the shaft, longest in its middle. */
const barbs = (side: 'outer' | 'inner') =>
  times(15, (i) => {
    const part = 0.26 + i * 0.05;
    const length = 17 * Math.sin(Math.PI * (0.12 + i / 17)) + 3;
    const [control, end] =
      side === 'outer'
        ? [point(length * 0.75, -length * 0.1), point(length * 1.05, -length * 0.75)]
        : [point(-length * 0.5, -length * 0.55), point(-length * 0.25, -length * 1.15)];
    return `M${xy([TIP[0] * part, TIP[1] * part])}q${xy(control)} ${xy(end)}`;
  }).join('');

/** A quill is the tail of the Q. */
export const quilborne = () => {
  const gold = vertical(['#fffaf0', '#f3dcae', '#c89a52']);
  const quill =
    stroke(`M-6 9L0 0L${xy(TIP)}`, '#00303f', 9) +
    line(`M-10 14L0 0L${xy(TIP)}`, CREAM, 2.2) +
    line(barbs('outer') + barbs('inner'), gold, 2.9);
  const name = wordmark('QUILBORNE', 25.5, gold, { font: { family: 'Montserrat', weight: 500 }, spacing: 4.2 });
  const mark =
    circle(-6, -24, 31, 'none', { stroke: gold, strokeWidth: 6.4 }) +
    circle(-6, -24, 25, 'none', { stroke: CREAM, strokeWidth: 1, opacity: 0.7 }) +
    at(23, 5, flipped(quill), { scale: 0.84 }) +
    at(0, 41, name.drawing) +
    line('M-96 54H-12M12 54H96', CREAM, 1.2, { opacity: 0.75 }) +
    path('M0 49L6 54L0 59L-6 54Z', gold);
  // Its thin pale lines need a dark outline to be legible on any background.
  return at(0, -1, group(mark, { filter: outlined({ width: 1.8, colour: '#00222f' }) }));
};
