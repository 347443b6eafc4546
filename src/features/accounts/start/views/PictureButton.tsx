/*
 * Wraps a stretched picture in a pressable area that fades while it is held down.
 */
import { type ImageStyle, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Picture, type PictureSource } from '../../../../components/image/Picture';

type Props = {
  /**
   * Passed on as the aria-label and not drawn, so a screen reader can name what is otherwise just
   * an image.
   */
  source: PictureSource;
  /** The text that is drawn in the picture. */
  label: string;
  onPress: () => void;
  /**
   * Applies to the picture, so its size belongs here.
   */
  style?: StyleProp<ImageStyle>;
  /**
   * Applies to the touch area around the picture. The pressed style comes after it, so an opacity
   * set here gives way during a press.
   */
  holderStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A button whose picture includes its label. */
export const PictureButton = ({ source, label, onPress, style, holderStyle, testID }: Props) => (
  <Pressable
    testID={testID}
    role="button"
    aria-label={label}
    onPress={onPress}
    style={({ pressed }) => [styles.holder, holderStyle, pressed && styles.pressed]}
  >
    <Picture source={source} resizeMode="stretch" style={style} />
  </Pressable>
);

const styles = StyleSheet.create({
  holder: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
