/*
 * Shows a picture in a pressable square, or a character at 70% of the square's size when no source
 * is given. `label` is never drawn; it names the button for screen readers.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Picture, type PictureSource } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { dimWhenPressed } from './dimWhenPressed';

type Props = {
  label: string;
  source?: PictureSource;
  /** A character shown while there is no picture yet. */
  sign: string;
  /**
   * Below 44 the touch area grows to make up the difference: a size of 30 adds 7 on each side.
   */
  size: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A square button with a remote picture. */
export const IconButton = ({ label, source, sign, size, onPress, style }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    hitSlop={Math.max(0, (44 - size) / 2)}
    onPress={onPress}
    style={dimWhenPressed([styles.button, { width: size, height: size }, style])}
  >
    {source ? (
      <Picture source={source} style={StyleSheet.absoluteFill} />
    ) : (
      <FontText weight={800} style={{ fontSize: size * 0.7 }}>
        {sign}
      </FontText>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
});
