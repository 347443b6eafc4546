import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ColorStop, TextLook } from '../../theme/themeStyles';

export type StrokedTextProps = {
  strokeColor: string;
  strokeWidth: number;
  style?: StyleProp<ViewStyle>;
  /** Plain texts: phones draw them several times. */
  children: ReactNode;
};

export type GradientTextProps = {
  /** Its `height` is added to that of the letters. */
  style: StyleProp<TextLook>;
  children?: string | number;
  stops?: ColorStop[];
  textShadow?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};
