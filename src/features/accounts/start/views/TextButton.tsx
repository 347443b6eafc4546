/*
 * Draws a label as pressable text with the button role and a dimmed look while pressed. `style`
 * goes to the text and `holderStyle` to the pressable around it, listed after the default padding
 * so that it can override it.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { RichText } from '#/components/text/RichText';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import type { TextLook } from '#/theme/themeStyles';

type Props = {
  label: string;
  onPress: () => void;
  style?: StyleProp<TextLook>;
  holderStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A text link, padded to a comfortable touch size. */
export const TextButton = ({ label, onPress, style, holderStyle, testID }: Props) => (
  <Pressable testID={testID} role="button" onPress={onPress} style={dimWhenPressed([styles.holder, holderStyle])}>
    <RichText style={style}>{label}</RichText>
  </Pressable>
);

const styles = StyleSheet.create({
  holder: { padding: rf(12) },
});
