/*
 * Shows a title and a sentence about the lost connection, both looked up by text key. It has
 * neither props nor a button, so closing it is up to whoever renders it.
 */
import { StyleSheet, View } from 'react-native';
import { RichText } from '#/components/text/RichText';
import { getText } from '#/services/texts/getText';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

export const ConnectionLost = () => (
  <View style={styles.notice}>
    <RichText style={styles.title}>{getText('CONNECTION_LOST_TITLE')}</RichText>
    <RichText style={styles.text}>{getText('INTERNET_CONNECTION')}</RichText>
  </View>
);

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: rf(12) },
  title: { fontSize: rf(24), fontWeight: '600', textAlign: 'center' },
  text: { fontSize: rf(16), textAlign: 'center' },
});
