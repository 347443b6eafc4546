import { Pressable, StyleSheet } from 'react-native';
import { Picture, type PictureSource } from '../../../components/image/Picture';
import { responsiveFontSize as rf } from '../../../theme/responsiveSize';

type Props = { source: PictureSource; name: string; onPress: () => void };

/** A button whose words are part of its picture; `name` is for screen readers. */
export const PictureButton = ({ source, name, onPress }: Props) => (
  <Pressable role="button" aria-label={name} onPress={onPress} style={({ pressed }) => pressed && styles.pressed}>
    <Picture source={source} style={styles.face} />
  </Pressable>
);

const styles = StyleSheet.create({ face: { width: rf(110), height: rf(35) }, pressed: { opacity: 0.5 } });
