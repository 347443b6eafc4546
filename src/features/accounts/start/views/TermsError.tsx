/*
 * Shows a failure message as small centred text in an error colour, and nothing for a missing or
 * empty message, so callers can pass theirs unconditionally.
 */
import { StyleSheet } from 'react-native';
import { RichText } from '#/components/text/RichText';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

export const TermsError = ({ failure }: { failure?: string }) =>
  failure ? <RichText style={styles.error}>{failure}</RichText> : null;

const styles = StyleSheet.create({ error: { color: palette.error[2], fontSize: rf(14), textAlign: 'center' } });
