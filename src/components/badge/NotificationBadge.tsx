/*
 * Draws a count in a small circle that lies over its parent. The caller's styles come last in both
 * style arrays, so they override the defaults, the computed font size included.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FontText } from '#/components/text/FontText';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import type { TextLook } from '#/theme/themeStyles';

type Props = {
  /**
   * Its length as text picks the size: `7` gets `rf(11)`, `12` gets `rf(9)`. A 0 is drawn too, so
   * hiding the badge is up to the caller.
   */
  count: number | string;
  /** Style that positions the badge on its button. */
  theme?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextLook>;
};

/** The red counter on a button. */
export const NotificationBadge = ({ count, theme, textStyle }: Props) => (
  <View style={[styles.badge, theme]}>
    <FontText weight={600} style={[styles.count, { fontSize: rf(String(count).length > 1 ? 9 : 11) }, textStyle]}>
      {count}
    </FontText>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    zIndex: 1,
    width: wp(2.6),
    height: wp(2.6),
    borderRadius: wp(1.3),
    borderWidth: wp(0.1),
    borderColor: palette.common[1],
    backgroundColor: palette.common[41],
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { lineHeight: rf(14), textAlign: 'center' },
});
