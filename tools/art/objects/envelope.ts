import { material } from '../core/colour';
import { blur } from '../core/filters';
import { points, rounded, starPoints } from '../core/geometry';
import { linear, vertical } from '../core/paint';
import { at, circle, line, path, swollen, within } from '../core/shapes';
import { GOLD, PINK } from '../tones';
import { houseMark } from './houseMark';
import { embossed, item, rimmed } from './item';

const SHAPE = rounded(points('-84,-50 84,-50 84,62 -84,62'), 13);
const PAPER = material(['#4a0a6e', '#8a2fc0', '#c77bf0', '#e6b8ff', '#f8e8ff', '#ffffff']);

/** A fold of paper and its soft shadow on the fold below. */
const fold = (outline: string, shadowShift: number, opacity: number) =>
  at(0, shadowShift, path(outline, PAPER.ink, { opacity, filter: blur(3.2) })) +
  path(outline, vertical([PAPER.white, PAPER.pale, PAPER.light]));

const seal = () => {
  const wax = (radius: number) => rounded(starPoints(12, radius, radius * 0.86), 4);
  return (
    at(0, 4, path(wax(33), PINK.ink, { opacity: 0.5, filter: blur(1.5) })) +
    path(wax(32), vertical([PINK.light, PINK.base, PINK.dark]), { filter: embossed(PINK, 1.8) }) +
    circle(0, 0, 21, vertical([PINK.ink, PINK.dark, PINK.base])) +
    at(0, -2, houseMark(), { scale: 0.41 })
  );
};

export const envelope = () => {
  const slope = { from: [0, 0], to: [1, 0.3] } as const;
  const left = linear([PAPER.light, PAPER.base], slope.from, slope.to);
  const right = linear([PAPER.base, PAPER.at(0.34)], slope.from, slope.to);
  const folds =
    path('M-86 -52L4 16L-86 66Z', left) +
    path('M86 -52L-4 16L86 66Z', right) +
    fold('M-92 70L-12 4Q0 -5 12 4L92 70Z', -6, 0.4) +
    fold('M-92 -62H92V-48L12 17Q0 26 -12 17L-92 -48Z', 8, 0.55) +
    line('M-92 -50L-12 15Q0 24 12 15L92 -50', '#ffffff', 2.6);
  return item(
    at(
      0,
      -4,
      rimmed(SHAPE, GOLD, 6.5) +
        swollen(SHAPE, GOLD.dark, 1.25) +
        path(SHAPE, vertical([PAPER.light, PAPER.base])) +
        within(SHAPE, folds) +
        at(0, 13, seal()),
    ),
  );
};
