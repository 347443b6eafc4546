import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Picture } from '#/components/image/Picture';
import type { PictureProps } from '#/components/image/pictureProps';
import { dimWhenPressed } from './dimWhenPressed';

type Props = Pick<PictureProps, 'source' | 'resizeMode' | 'testID' | 'onLoad' | 'onError'> & {
  /** For screen readers. */
  label: string;
  isCurrent?: boolean;
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** The picture's own size. Without it the picture fills the button, which `style` must then size. */
  pictureStyle?: PictureProps['style'];
};

/** A button whose face is only a picture. */
export const PictureButton = ({
  label,
  isCurrent,
  disabled,
  onPress,
  style,
  pictureStyle,
  testID,
  ...picture
}: Props) => (
  <Pressable
    testID={testID}
    role="button"
    aria-label={label}
    aria-current={isCurrent}
    disabled={disabled}
    hitSlop={4}
    onPress={onPress}
    style={dimWhenPressed([styles.button, style])}
  >
    <Picture {...picture} style={pictureStyle ?? StyleSheet.absoluteFill} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
});
