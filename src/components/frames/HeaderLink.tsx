/*
 * Draws pressable text that reacts to touches up to 10 points outside its bounds. The caller's
 * `style` goes to the text rather than to the pressable, and comes after the default font size, so
 * it can replace it.
 */
import { Pressable, type StyleProp, StyleSheet } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { RichText } from '#/components/text/RichText';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import type { TextLook } from '#/theme/themeStyles';

type Props = { label: string; onPress: () => void; style?: StyleProp<TextLook> };

/** A text link beside the title of a popup or notice. */
export const HeaderLink = ({ label, onPress, style }: Props) => (
  <Pressable role="link" hitSlop={10} onPress={onPress} style={dimWhenPressed(undefined, 0.3)}>
    <RichText style={[styles.label, style]}>{label}</RichText>
  </Pressable>
);

const styles = StyleSheet.create({ label: { fontSize: rf(13) } });
