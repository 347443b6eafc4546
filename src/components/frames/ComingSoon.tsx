/*
 * Draws a bordered, rounded box around one line of text fetched by key. It takes no props and
 * holds no state, so showing, placing and closing it are up to whatever renders it.
 */
import { StyleSheet, View } from 'react-native';
import { RichText } from '#/components/text/RichText';
import { getText } from '#/services/texts/getText';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

/** The placeholder popup for a feature that is not available yet. */
export const ComingSoon = () => (
  <View style={styles.box}>
    <RichText style={styles.title}>{getText('COMING_SOON_TITLE')}</RichText>
  </View>
);

const styles = StyleSheet.create({
  box: {
    padding: rf(20),
    borderRadius: 10,
    borderWidth: 2,
    borderColor: palette.secondary[11],
    backgroundColor: palette.common[28],
  },
  title: { fontSize: rf(28), fontWeight: '500' },
});
