import { points, rounded, times } from '../core/geometry';
import { vertical } from '../core/paint';
import { circle, path, swollen, turned } from '../core/shapes';
import { item } from './item';

const ARROW = rounded(points('0,-92 74,-10 34,-10 34,66 -34,66 -34,-10 -74,-10'), [12, 12, 6, 10, 10, 6, 12]);
const NOTCH = 'M-25 -95H25L17 -58H-17Z';

/** A casino chip under a bold arrow. Drawn for 17 pixels, where a stack of chips or letters would blur. */
export const higherBet = () =>
  item(
    circle(0, 0, 94, '#8a0418') +
      circle(0, -2, 92.5, vertical(['#ff6a78', '#f0243c', '#b8102a'])) +
      times(4, (i) => turned(i * 90 + 45, path(NOTCH, '#ffffff'))).join('') +
      swollen(ARROW, '#4a0010', 10) +
      path(ARROW, vertical(['#ffffff', '#fff0a0', '#ffc21a'])),
  );
