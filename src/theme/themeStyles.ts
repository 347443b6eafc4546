import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

/** One colour of a gradient and where it sits: from 0 to 1, or "25%". */
export type ColorStop = { offset: number | string; color: string; opacity?: number };

/** A text style with the extras of SVG texts: two gradient colours, an outline and a baseline offset. */
export type TextLook = TextStyle & {
  colorStop1?: string;
  colorStop2?: string;
  stroke?: string;
  strokeWidth?: number;
  /** Distance of an SVG text's baseline from the bottom of its row. */
  substractHeight?: number;
};

export const box = (style: ViewStyle) => style;
export const picture = (style: ImageStyle) => style;
export const text = (style: TextLook) => style;
