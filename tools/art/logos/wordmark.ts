import type { Font } from '../core/fonts';
import { lettering } from '../core/lettering';
import { path } from '../core/shapes';

export interface WordmarkOptions {
  font: Font;
  spacing?: number;
}

/** A word as outlines, so that a logo needs no font; every letter has the whole gradient. */
export const wordmark = (text: string, size: number, fill: string, options: WordmarkOptions) => {
  const { letters, width } = lettering(text, size, options);
  return { drawing: letters.map((letter) => path(letter, fill)).join(''), width };
};
