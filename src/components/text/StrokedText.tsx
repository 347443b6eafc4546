/*
 * Draws one normal copy of the children, which alone takes part in layout and so sizes the box,
 * and eight shifted copies that fill that box behind it. The shifted copies take no touches and
 * are hidden from screen readers, and a transparent stroke skips them altogether.
 */
import { StyleSheet, View } from 'react-native';
import { RimColor } from './FontText';
import { rimThickness } from './rimThickness';
import type { StrokedTextProps } from './types';

const DIRECTIONS = [0, 45, 90, 135, 180, 225, 270, 315].map((degrees) => {
  const angle = (degrees * Math.PI) / 180;
  // Unit vectors, scaled later by the rim: 45 degrees gives about (0.71, 0.71), so diagonal copies
  // lie as far out as straight ones.
  return { key: degrees, x: Math.cos(angle), y: Math.sin(angle) };
});

/** Outlines the texts inside by rendering copies in the stroke colour behind them, offset in all directions. */
export const StrokedText = ({ strokeColor, strokeWidth, style, children }: StrokedTextProps) => {
  const rim = rimThickness(strokeWidth);
  return (
    <View style={style}>
      {strokeColor !== 'transparent' && (
        <View
          style={StyleSheet.absoluteFill}
          pointerEvents="none"
          accessibilityElementsHidden
          importantForAccessibility="no-hide-descendants"
        >
          <RimColor value={strokeColor}>
            {DIRECTIONS.map(({ key, x, y }) => (
              <View
                key={key}
                style={[StyleSheet.absoluteFill, { transform: [{ translateX: x * rim }, { translateY: y * rim }] }]}
              >
                {children}
              </View>
            ))}
          </RimColor>
        </View>
      )}
      {children}
    </View>
  );
};
