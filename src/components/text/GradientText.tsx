/*
 * Lays an SVG text over a transparent ordinary one. Only the transparent text takes part in the
 * layout; the drawing is positioned absolutely and takes its width from the surrounding view.
 * Screen readers get the outer view's label.
 */
import { StyleSheet, View } from 'react-native';
import type { TextLook } from '#/theme/themeStyles';
import { DrawnText } from './DrawnText';
import { gradientStops } from './gradientStops';
import { RichText } from './RichText';
import type { GradientTextProps } from './types';

/** A heading with a gradient fill. An invisible copy of the text sets its width. */
export const GradientText = ({ style, children, stops, textShadow = true, containerStyle }: GradientTextProps) => {
  // The style's `height` is extra space and not the total: a font size of 20 with a height of 10
  // makes a box of 30.
  const { height = 0, ...look }: TextLook = StyleSheet.flatten(style) ?? {};
  const { fontSize = 16, fontWeight, substractHeight = 1, stroke, strokeWidth } = look;
  return (
    <View
      style={[{ height: fontSize + Number(height) }, containerStyle]}
      accessible
      accessibilityLabel={String(children)}
    >
      <RichText style={{ fontSize, fontWeight, opacity: 0 }}>{children}</RichText>
      <DrawnText
        style={[{ textAlign: 'center' }, look]}
        svgWidth="105%"
        svgHeight={fontSize}
        svgStyle={{ position: 'absolute', bottom: '8%' }}
        gradient={{ x1: 0, y1: 0, x2: 0, y2: fontSize, stops: stops ?? gradientStops(look) }}
        {...{ stroke, strokeWidth, substractHeight, textShadow }}
      >
        {children}
      </DrawnText>
    </View>
  );
};
