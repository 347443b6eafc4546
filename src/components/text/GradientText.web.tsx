import { StyleSheet, type TextStyle, View } from 'react-native';
import { palette } from '#/theme/palette';
import type { TextLook } from '#/theme/themeStyles';
import { FontText } from './FontText';
import { gradientStops } from './gradientStops';
import type { GradientTextProps } from './types';

/** Fractions of the font size: the baseline's position at line height 1, and the room for glyphs that overflow it. */
const BASELINE = 0.87;
const ROOM = 0.4;

/**
 * A heading with a gradient fill. On the web it is real text, so it is searchable, accessible and sharp. It is
 * positioned to match the phones' version.
 */
export const GradientText = ({ style, children, stops, textShadow = true, containerStyle }: GradientTextProps) => {
  const { height = 0, ...look }: TextLook = StyleSheet.flatten(style) ?? {};
  const { fontSize = 16, fontWeight, fontStyle, substractHeight = 1, stroke, strokeWidth = 0, letterSpacing } = look;
  const boxHeight = fontSize + Number(height);
  const baseline = boxHeight * 0.92 - substractHeight;
  const canvasTop = fontSize * (ROOM + BASELINE - 1) + substractHeight;
  const colors = (stops ?? gradientStops(look)).map(
    ({ offset, color }) =>
      `${color} ${canvasTop + fontSize * (typeof offset === 'string' ? Number.parseFloat(offset) / 100 : offset)}px`,
  );
  const filled = {
    backgroundImage: `linear-gradient(${colors.join(', ')})`,
    backgroundClip: 'text',
    color: 'transparent',
    filter: textShadow ? `drop-shadow(0 ${substractHeight}px 0 ${palette.common[25]})` : undefined,
    WebkitTextStroke: stroke && `${strokeWidth}px ${stroke}`,
  } as unknown as TextStyle;

  return (
    <View style={[{ height: boxHeight }, containerStyle]}>
      <FontText
        style={[
          { fontSize, fontWeight, fontStyle, letterSpacing, lineHeight: fontSize, textAlign: 'center' },
          { paddingVertical: fontSize * ROOM, marginVertical: -fontSize * ROOM, top: baseline - fontSize * BASELINE },
          filled,
        ]}
      >
        {children}
      </FontText>
    </View>
  );
};
