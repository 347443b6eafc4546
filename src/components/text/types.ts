import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ColorStop, TextLook } from '#/theme/themeStyles';

export type StrokedTextProps = {
  strokeColor: string;
  strokeWidth: number;
  style?: StyleProp<ViewStyle>;
  /** Plain texts only: phones render them several times. */
  children: ReactNode;
};

export type GradientTextProps = {
  /** Its `height` is added to the font size. */
  style: StyleProp<TextLook>;
  children?: string | number;
  stops?: ColorStop[];
  textShadow?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};
