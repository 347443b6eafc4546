// Tooltips and toasts.
import { blur } from '../core/filters';
import { point, rounded } from '../core/geometry';
import { word } from '../core/lettering';
import { linearAt, stop, vertical, type Stop } from '../core/paint';
import { at, box, path, swollen } from '../core/shapes';
import { edition } from '../editions';
import { OUTLINE, SHADOW } from '../tones';
import { GOLD_LETTERS, HALF_CAPITAL, label } from './label';
import { roundButton } from './roundButton';
import { layers, polished } from './surface';

export interface TooltipOptions {
  width: number;
  height: number;
  /** The first line is the message, the others explain it. */
  lines: string[];
  /** The position of the arrow on the lower edge: 0 left, 1 right. */
  tip?: number;
}

export const tooltip = ({ width, height, lines, tip = 0.3 }: TooltipOptions) => {
  const x = width * tip;
  const corners = [point(0, 0), point(width, 0), point(width, height), point(0, height)];
  const arrow = [point(x + 9, height), point(x, height + 10), point(x - 9, height)];
  const outline = rounded([...corners.slice(0, 3), ...arrow, corners[3]!], [11, 11, 11, 0, 0, 0, 11]);
  const down = (colours: readonly Stop[]) => linearAt(colours, [0, 0], [0, height + 10]);
  const paper = down([stop(0, '#ffffff'), stop(0.6, '#fbeeff'), stop(1, '#e0c4f5')]);
  const edge = down([stop(0, '#fff3b0'), stop(0.4, '#f0ad2c'), stop(0.8, '#c27d18'), stop(1, '#e8a93a')]);
  const text = lines.map((line, i) => {
    const y = height / 2 + (i - (lines.length - 1) / 2) * 13 + 10.5 * HALF_CAPITAL;
    const style = i ? ({ fill: '#6a3f8f', weight: 600 } as const) : ({ fill: '#4b0f83', weight: 700 } as const);
    return at(width / 2, y, word(line, 10.5, style));
  });
  return (
    at(0, 3, path(outline, SHADOW, { opacity: 0.55, filter: blur(2) })) +
    swollen(outline, OUTLINE, 2.5) +
    path(outline, paper, { stroke: edge, strokeWidth: 2.4, strokeLinejoin: 'round' }) +
    text.join('')
  );
};

export interface ToastOptions {
  width: number;
  height: number;
  message: string;
  /** What was won, at the right end. */
  amount?: string;
}

export const toast = ({ width, height, message, amount }: ToastOptions) => {
  const { bar, metal } = edition();
  const { layer, shadow } = layers(width, height);
  const ground = vertical([stop(0, bar[1], 0.95), stop(0.5, bar[2], 0.95), stop(1, bar[3], 0.95)]);
  const light = vertical([stop(0, '#ffffff', 0.3), stop(1, '#ffffff', 0.02)]);
  const numbers = { anchor: 'end', colours: GOLD_LETTERS, ink: '#2c0a00', inkWidth: 2.4 } as const;
  return (
    shadow(3, 2.4) +
    layer(0, ground, { stroke: OUTLINE, strokeWidth: 3.4 }) +
    layer(0, 'none', { stroke: polished(metal), strokeWidth: 1.5 }) +
    box(height * 0.4, 2.2, width - height * 0.8, height * 0.3, height, light) +
    at(height / 2, height / 2, roundButton({ size: height * 0.8, sign: 'tick', tone: 'green' })) +
    at(height * 1.06, height / 2 + 11 * HALF_CAPITAL, word(message, 11, { weight: 600, anchor: 'start' })) +
    (amount ? at(width - height / 2, height / 2, label(amount, 13, numbers)) : '')
  );
};
