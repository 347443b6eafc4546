import { View, type ViewStyle } from 'react-native';
import { rimThickness } from './rimThickness';
import type { StrokedTextProps } from './types';

/** Outlines the texts inside. Half of the CSS stroke is hidden behind the glyphs, so its width is doubled. */
export const StrokedText = ({ strokeColor, strokeWidth, style, children }: StrokedTextProps) => {
  const rim = { WebkitTextStroke: `${2 * rimThickness(strokeWidth)}px ${strokeColor}`, paintOrder: 'stroke fill' };
  return <View style={[rim as ViewStyle, style]}>{children}</View>;
};
