import { blur } from '../core/filters';
import { roundedBox, times } from '../core/geometry';
import { radial, stop, vertical } from '../core/paint';
import { at, box, circle, ellipse, path, scaled, within } from '../core/shapes';
import { edition } from '../editions';
import { OUTLINE, SHADOW } from '../tones';
import { polished, polishedInside } from './surface';
import { well } from './well';

/** Colours of the fill from top to bottom. */
const FILLS = {
  green: ['#e6ff8a', '#6fdc1e', '#2f9a08', '#b8ff4a'],
  gold: ['#fff7b8', '#ffb81f', '#e07b00', '#ffe25a'],
  pink: ['#ffd0f7', '#f04fd8', '#b3169f', '#ff9af0'],
  blue: ['#d0f4ff', '#2fb4ff', '#0f6fd0', '#8ae0ff'],
} as const;
export type FillName = keyof typeof FILLS;

/** The lit part of a bar, with slanting stripes. */
export const barFill = (width: number, height: number, name: FillName) => {
  const [light, upper, lower, glow] = FILLS[name];
  const step = height * 1.1;
  const stripes = times(Math.ceil(width / step) + 1, (i) => {
    const x = (i - 1) * step;
    return `M${x} ${height}l${height * 0.8} ${-height}h${height * 0.5}l${-height * 0.8} ${height}Z`;
  });
  const outline = roundedBox(0, 0, width, height, height / 2);
  return (
    path(outline, vertical([stop(0, light), stop(0.25, upper), stop(0.6, lower), stop(1, glow)])) +
    within(outline, path(stripes.join(''), '#ffffff', { opacity: 0.2 })) +
    box(height * 0.22, height * 0.12, Math.max(0, width - height * 0.44), height * 0.3, height, '#ffffff', {
      opacity: 0.6,
    })
  );
};

const SPARK = 'M0-72Q5-5 40 0Q5 5 0 72Q-5 5-70 0Q-5-5 0-72Z';

/** The glowing end of a fill, centred on 0, 0. */
export const barTip = (height: number, name: FillName) => {
  const [light, , , glow] = FILLS[name];
  const halo = radial([stop(0, '#ffffff', 0.95), stop(0.25, light, 0.7), stop(1, glow, 0)]);
  const core = radial([stop(0, '#ffffff'), stop(0.4, '#ffffff', 0.8), stop(1, '#ffffff', 0)]);
  return (
    circle(0, 0, height * 1.1, halo) +
    ellipse(0, 0, height * 0.3, height * 0.5, core) +
    scaled(height / 100, path(SPARK, '#ffffff'))
  );
};

/** The prize at the end of a bar: an object in a round frame. */
export const barPrize = (size: number, picture: string) => {
  const { metal, enamel } = edition();
  const ground = radial([stop(0, enamel.light), stop(0.6, enamel.base), stop(1, enamel.ink)], {
    centre: [0.5, 0.4],
    radius: 0.65,
  });
  return scaled(
    size / 40,
    circle(0, 2.4, 19, SHADOW, { opacity: 0.6, filter: blur(1.7) }) +
      circle(0, 0, 20.6, OUTLINE) +
      circle(0, 0, 20, polished(metal)) +
      circle(0, 0, 17.8, polishedInside(metal)) +
      circle(0, 0, 16.9, ground) +
      at(0, -1, picture, { scale: 0.16 }),
  );
};

export interface ProgressBarOptions {
  width: number;
  height: number;
  /** The progress, from 0 to 1. */
  part: number;
  fill?: FillName;
}

export const progressBar = ({ width, height, part, fill = 'green' }: ProgressBarOptions) => {
  const inner = height - 4;
  // Never shorter than it is high, or the round ends would not fit.
  const length = Math.max(inner, (width - 4) * part);
  const tip = part > 0 && part < 1 ? at(2 + length - height * 0.22, height / 2, barTip(height, fill)) : '';
  return well({ width, height }) + at(2, 2, barFill(length, inner, fill)) + tip;
};
