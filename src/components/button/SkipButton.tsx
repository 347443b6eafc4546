import skip from '@edition/images/FTUE/skip_button.png';
import { Pressable, StyleSheet, type ViewStyle } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { dimWhenPressed } from './dimWhenPressed';

type Props = { place: ViewStyle; testID?: string; onPress: () => void };

/** The skip button of the tutorials, at the left edge. `place` gives its top and size. */
export const SkipButton = ({ place, testID, onPress }: Props) => (
  <Pressable
    role="button"
    aria-label="Skip"
    testID={testID}
    onPress={onPress}
    style={dimWhenPressed([styles.button, place])}
  >
    <Picture source={skip} style={StyleSheet.absoluteFill} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: { position: 'absolute', left: 10, zIndex: 10 },
});
