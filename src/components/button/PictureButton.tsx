import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Picture, type PictureSource } from '../image/Picture';

type Props = {
  label: string;
  source: PictureSource;
  isCurrent?: boolean;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
};

/** A button whose face is only a picture. `style` gives its size; `label` is for screen readers. */
export const PictureButton = ({ label, source, isCurrent, onPress, style }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    aria-current={isCurrent}
    hitSlop={8}
    onPress={onPress}
    style={({ pressed }) => [style, pressed && styles.pressed]}
  >
    <Picture source={source} style={StyleSheet.absoluteFill} />
  </Pressable>
);

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
