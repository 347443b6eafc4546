// Check boxes and page dots.
import { times } from '../core/geometry';
import { stop, vertical, fading } from '../core/paint';
import { at, box, circle, ellipse } from '../core/shapes';
import { edition } from '../editions';
import { OUTLINE, TONES } from '../tones';
import { sign } from './signs';
import { well } from './well';

export interface CheckBoxOptions {
  size: number;
  checked?: boolean;
  disabled?: boolean;
}

/** A check box, from its upper left corner. */
export const checkBox = ({ size, checked = false, disabled = false }: CheckBoxOptions) => {
  const green = vertical([stop(0, '#d3ff9e'), stop(0.25, '#6bd42e'), stop(0.55, '#2f8f0c'), stop(1, '#8cf05a')]);
  const filled =
    box(size * 0.13, size * 0.13, size * 0.74, size * 0.74, size * 0.18, green) +
    box(size * 0.18, size * 0.17, size * 0.64, size * 0.28, size * 0.12, '#ffffff', { opacity: 0.45 }) +
    at(size * 0.52, size * 0.46, sign('tick', { size: size * 0.92, ink: TONES.green.ink }));
  const metal = disabled ? 'dull' : edition().metal;
  return well({ width: size, height: size, radius: size * 0.28, edge: size * 0.09, metal }) + (checked ? filled : '');
};

/** The current page's dot, wider than the others and lit. */
const currentDot = () =>
  ellipse(0, 0, 21, 11, fading('#ffc94a', 0.7)) +
  box(-10.5, -5, 21, 10, 5, OUTLINE) +
  box(-9.5, -4, 19, 8, 4, vertical(['#fff6b0', '#ffc533', '#d07c0a'])) +
  box(-7, -3, 14, 2.4, 1.2, '#ffffff', { opacity: 0.85 });

const dot = () => circle(0, 0, 4.6, '#150220') + circle(0, 0, 3.8, vertical(['#3a1266', '#9a62d0']));

/** Dots in a row, the first one at 0, 0. */
export const pageDots = ({ count, current }: { count: number; current: number }) =>
  times(count, (i) => {
    const shift = i > current ? 12 : i === current ? 6 : 0;
    return at(i * 15 + shift, 0, i === current ? currentDot() : dot());
  }).join('');
