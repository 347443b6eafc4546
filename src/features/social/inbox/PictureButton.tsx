/*
 * Draws an icon that acts as a button, named for screen readers by `label` and faded to half while
 * pressed.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Picture, type PictureSource } from '../../../components/image/Picture';

/**
 * `size` covers the picture alone: 10 with a padding of 2 gives a button 14 wide.
 */
type Props = { label: string; source: PictureSource; size: number; style: StyleProp<ViewStyle>; onPress: () => void };

/** A square icon button. Padding in `style` enlarges its touch area. */
export const PictureButton = ({ label, source, size, style, onPress }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    onPress={onPress}
    style={({ pressed }) => [style, pressed && styles.pressed]}
  >
    <Picture source={source} style={{ width: size, height: size }} />
  </Pressable>
);

const styles = StyleSheet.create({ pressed: { opacity: 0.5 } });
