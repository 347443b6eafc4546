import { word, type WordStyle } from '../core/lettering';
import { linearAt } from '../core/paint';
import { at } from '../core/shapes';

export const WHITE_LETTERS = ['#ffffff', '#ffffff', '#e9dcf5'] as const;
export const GOLD_LETTERS = ['#fffbd6', '#ffe26a', '#f7a823', '#ffd75e'] as const;
export const FAINT_LETTERS = ['#d3cfdc', '#b3aebf'] as const;

/** Half the cap height, as a fraction of the font size: shifts a text from its baseline to its middle. */
export const HALF_CAPITAL = 0.35;

export interface LabelStyle extends Pick<WordStyle, 'anchor' | 'weight'> {
  /** Colours of the letters from top to bottom. */
  colours?: readonly string[];
  ink?: string;
  inkWidth?: number;
  /** How far the letters stand out. */
  depth?: number;
}

/** Heavy lettering with a dark edge, centred on 0, 0. */
export const label = (
  text: string,
  size: number,
  {
    colours = WHITE_LETTERS,
    ink = '#3a0440',
    inkWidth = size / 4.6,
    depth = size / 13,
    anchor,
    weight,
  }: LabelStyle = {},
) => {
  const baseline = size * HALF_CAPITAL;
  const face = linearAt(colours, [0, -size * 0.74], [0, size * 0.06]);
  const letters = (fill: string) => word(text, size, { fill, ink, inkWidth, anchor, weight });
  return at(0, baseline + depth, letters(ink)) + at(0, baseline, letters(face));
};
