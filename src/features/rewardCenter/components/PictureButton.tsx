/*
 * Makes a picture pressable, with the picture filling the area set by `style`.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Picture, type PictureSource } from '../../../components/image/Picture';

type Props = {
  /**
   * The picture has no text, so this is the name a screen reader speaks.
   */
  label: string;
  source: PictureSource;
  isCurrent?: boolean;
  onPress: () => void;
  /**
   * Must set the size, since the absolutely placed picture adds none.
   */
  style: StyleProp<ViewStyle>;
};

/** A control that is only a picture. */
export const PictureButton = ({ label, source, isCurrent, onPress, style }: Props) => (
  <Pressable role="button" aria-label={label} aria-current={isCurrent} hitSlop={8} onPress={onPress} style={style}>
    <Picture source={source} style={StyleSheet.absoluteFill} />
  </Pressable>
);
