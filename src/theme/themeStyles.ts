import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

/** One colour of a gradient and where it sits: from 0 to 1, or "25%". */
export type ColorStop = { offset: number | string; color: string; opacity?: number };

/** A text's style with what drawn texts know besides: the two colours of their gradient, a rim, a raised baseline. */
export type TextLook = TextStyle & {
  colorStop1?: string;
  colorStop2?: string;
  stroke?: string;
  strokeWidth?: number;
  /** How far a drawn text stands above the lower edge of its row. */
  substractHeight?: number;
};

export const box = (style: ViewStyle) => style;
export const picture = (style: ImageStyle) => style;
export const text = (style: TextLook) => style;
