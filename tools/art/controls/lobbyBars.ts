// The two bars of the lobby, and the entries of the lower one.
import { mix } from '../core/colour';
import { blur } from '../core/filters';
import { each, roundedBox } from '../core/geometry';
import { linearAt, radial, stop, vertical } from '../core/paint';
import { at, box, ellipse, line, path, stroke, within } from '../core/shapes';
import { edition } from '../editions';
import { METALS, OUTLINE, SHADOW } from '../tones';
import { badge } from './badge';
import { GOLD_LETTERS, label } from './label';

/** The metal line that closes a bar. */
const metalLine = (outline: string) => {
  const { dark, light } = METALS[edition().metal].line;
  return stroke(outline, OUTLINE, 4.4) + stroke(outline, dark, 2.4) + at(0, -0.5, stroke(outline, light, 1.1));
};

/** The upper bar; its middle hangs a little lower, to carry a large button `notch` wide. */
export const topBar = ({ width, height = 42, notch = 140 }: { width: number; height?: number; notch?: number }) => {
  const { bar, barLight } = edition();
  const [left, right] = [(width - notch) / 2, (width + notch) / 2];
  // Down by 8 units and up again.
  const [down, up] = ['c16 0 14 8 32 8', 'c18 0 16 -8 32 -8'];
  const edge = `M-4 ${height}H${left - 26}${down}H${right - 6}${up}H${width + 4}`;
  const shape = `${edge}V-6H-4Z`;
  const colours = [stop(0, bar[0]), stop(0.12, bar[1]), stop(0.55, bar[2]), stop(1, bar[3])];
  return (
    at(0, 4, path(shape, SHADOW, { opacity: 0.6, filter: blur(3, 0.2) })) +
    path(shape, linearAt(colours, [0, 0], [0, height + 8])) +
    at(0, -4, line(edge, barLight, 1, { opacity: 0.55 })) +
    box(0, 0, width, 1, 0, '#ffffff', { opacity: 0.35 }) +
    metalLine(edge)
  );
};

export const bottomBar = ({ width, height = 48 }: { width: number; height?: number }) => {
  const { bar, barLight } = edition();
  const [top, upper, lower, foot] = each(bar, (colour) => mix(colour, '#000000', 0.12));
  const edge = `M-4 0H${width + 4}`;
  return (
    box(-4, -4, width + 8, 12, 0, SHADOW, { opacity: 0.6, filter: blur(3) }) +
    box(0, 0, width, height, 0, vertical([stop(0, top), stop(0.14, upper), stop(0.55, lower), stop(1, foot)])) +
    at(0, 3.6, line(edge, barLight, 1, { opacity: 0.65 })) +
    metalLine(edge)
  );
};

export interface EntryOptions {
  /** An object from `objects/`, or any drawing of 200 units centred on 0, 0. */
  picture: string;
  label: string;
  active?: boolean;
  /** Shown in a badge. */
  count?: string;
  /** Size of the picture, and room for the light of the active entry. */
  size?: number;
  width?: number;
}

/** The glow behind the active entry. */
const activeLight = (width: number, size: number) => {
  const [light, middle, far] = edition().active;
  const column = radial([stop(0, light, 0.95), stop(0.45, middle, 0.5), stop(1, far, 0)]);
  const gleam = radial([stop(0, '#ffffff'), stop(0.5, '#ffeeb0', 0.8), stop(1, '#ffd75e', 0)]);
  const halo = radial([stop(0, '#ffffff', 0.6), stop(1, light, 0)]);
  return (
    within(roundedBox(-width / 2, 1.4, width, 52), ellipse(0, 2, width / 2, 50, column)) +
    ellipse(0, 0, width * 0.46, 1.6, gleam) +
    ellipse(0, 8, size * 0.85, size * 0.62, halo)
  );
};

/** One entry of the lower bar: 0, 0 is its middle on the upper edge of the bar, over which the picture rises. */
export const barEntry = ({ picture, label: text, active = false, count, size = 44, width = 120 }: EntryOptions) => {
  const lettering = label(text, 10, {
    ink: '#22033a',
    inkWidth: 2.6,
    depth: 0.7,
    colours: active ? GOLD_LETTERS : undefined,
  });
  return (
    (active ? activeLight(width, size) : '') +
    at(0, 10, picture, { scale: size / 200 }) +
    at(0, 39, lettering) +
    (count ? at(size * 0.46, -5, badge(count, { height: 16 })) : '')
  );
};
