import { View, type ViewStyle } from 'react-native';
import { rimThickness } from './rimThickness';
import type { StrokedTextProps } from './types';

/** Draws a rim round the texts inside. The browser's own stroke lies half under the letters, so it is twice as wide. */
export const StrokedText = ({ strokeColor, strokeWidth, style, children }: StrokedTextProps) => {
  const rim = { WebkitTextStroke: `${2 * rimThickness(strokeWidth)}px ${strokeColor}`, paintOrder: 'stroke fill' };
  return <View style={[rim as ViewStyle, style]}>{children}</View>;
};
