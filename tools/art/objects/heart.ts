import { fading } from '../core/paint';
import { at, ellipse, path } from '../core/shapes';
import { PINK } from '../tones';
import { item, jewel } from './item';

const SHAPE =
  'M0 78C-30 54 -82 20 -82 -26C-82 -56 -60 -74 -38 -74C-20 -74 -7 -64 0 -50' +
  'C7 -64 20 -74 38 -74C60 -74 82 -56 82 -26C82 20 30 54 0 78Z';
const LARGE_REFLECTION =
  'M-70 -28C-70 -50 -54 -62 -38 -62C-24 -62 -14 -54 -10 -44C-26 -42 -54 -34 -62 -14C-66 -16 -70 -22 -70 -28Z';
const SMALL_REFLECTION = 'M14 -50C20 -60 30 -63 40 -62C30 -58 24 -54 20 -46Z';

export const heart = () => {
  const gloss =
    path(LARGE_REFLECTION, '#ffffff', { opacity: 0.8 }) +
    path(SMALL_REFLECTION, '#ffffff', { opacity: 0.65 }) +
    ellipse(0, 74, 50, 34, fading('#ffd6f8', 0.8));
  return item(at(0, 2, jewel(SHAPE, { enamel: PINK, gloss })));
};
