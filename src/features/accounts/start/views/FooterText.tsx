/*
 * Shows the FOOTER_TEXT entry in a centred box, or nothing at all when that text is empty.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FontText } from '#/components/text/FontText';
import { getText } from '#/services/texts/getText';
import { androidIos, tabletPhone } from '#/theme/deviceChoice';
import { hp, responsiveFontSize as rf } from '#/theme/responsiveSize';

/** The small print of operators that have any. */
export const FooterText = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const text = getText('FOOTER_TEXT');
  // Returning null also drops the box's minimum height and margin, so an empty text takes no room
  // in the layout.
  if (!text) return null;
  // The caller's style comes last and so wins over the box, which is how PlixStart replaces the
  // top margin.
  return (
    <View style={[styles.box, style]}>
      <FontText style={styles.text}>{text}</FontText>
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    width: '92%',
    minHeight: hp(2.5),
    marginTop: tabletPhone(androidIos(hp(0.5), 0), hp(1)),
    alignSelf: 'center',
    justifyContent: 'center',
  },
  text: { fontSize: rf(7), textAlign: 'center' },
});
