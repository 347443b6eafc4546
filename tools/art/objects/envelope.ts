import { material, mix, type Material } from '../core/colour';
import { blur } from '../core/filters';
import { points, rounded, starPoints } from '../core/geometry';
import { linear, vertical } from '../core/paint';
import { at, circle, line, path, swollen, within } from '../core/shapes';
import { edition } from '../editions';
import { GOLD } from '../tones';
import { houseMark } from './houseMark';
import { embossed, item, rimmed } from './item';

const SHAPE = rounded(points('-84,-50 84,-50 84,62 -84,62'), 13);

/** White paper with the edition's colour in its folds. */
const paper = () => {
  const { dark, base, light, pale } = edition().enamel;
  return material([
    dark,
    base,
    mix(light, pale, 0.3),
    mix(pale, '#ffffff', 0.25),
    mix(pale, '#ffffff', 0.75),
    '#ffffff',
  ]);
};

/** A fold of paper and its soft shadow on the fold below. */
const fold = (sheet: Material, outline: string, shadowShift: number, opacity: number) =>
  at(0, shadowShift, path(outline, sheet.ink, { opacity, filter: blur(3.2) })) +
  path(outline, vertical([sheet.white, sheet.pale, sheet.light]));

const seal = () => {
  const { accent } = edition();
  const wax = (radius: number) => rounded(starPoints(12, radius, radius * 0.86), 4);
  return (
    at(0, 4, path(wax(33), accent.ink, { opacity: 0.5, filter: blur(1.5) })) +
    path(wax(32), vertical([accent.light, accent.base, accent.dark]), { filter: embossed(accent, 1.8) }) +
    circle(0, 0, 21, vertical([accent.ink, accent.dark, accent.base])) +
    at(0, -2, houseMark(), { scale: 0.41 })
  );
};

export const envelope = () => {
  const sheet = paper();
  const slope = { from: [0, 0], to: [1, 0.3] } as const;
  const left = linear([sheet.light, sheet.base], slope.from, slope.to);
  const right = linear([sheet.base, sheet.at(0.34)], slope.from, slope.to);
  const folds =
    path('M-86 -52L4 16L-86 66Z', left) +
    path('M86 -52L-4 16L86 66Z', right) +
    fold(sheet, 'M-92 70L-12 4Q0 -5 12 4L92 70Z', -6, 0.4) +
    fold(sheet, 'M-92 -62H92V-48L12 17Q0 26 -12 17L-92 -48Z', 8, 0.55) +
    line('M-92 -50L-12 15Q0 24 12 15L92 -50', '#ffffff', 2.6);
  return item(
    at(
      0,
      -4,
      rimmed(SHAPE, GOLD, 6.5) +
        swollen(SHAPE, GOLD.dark, 1.25) +
        path(SHAPE, vertical([sheet.light, sheet.base])) +
        within(SHAPE, folds) +
        at(0, 13, seal()),
    ),
  );
};
