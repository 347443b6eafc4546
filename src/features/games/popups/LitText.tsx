/*
 * Places a line of text over a stretched picture of light that does not affect the layout.
 */
import lightDivider from '@edition/images/Light_Divider.png';
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

/** A line of text above a glowing divider. */
export const LitText = ({ children }: { children: string }) => (
  <View style={styles.block}>
    <Picture source={lightDivider} resizeMode="stretch" style={styles.light} />
    <FontText style={styles.text}>{children}</FontText>
  </View>
);

/**
 * The light begins at 80% of the block's height and hangs out below it. Its height follows from
 * its width: 300 wide gives 102.5 high.
 */
const styles = StyleSheet.create({
  block: { width: '100%', paddingBottom: '1%' },
  light: { position: 'absolute', top: '80%', width: '100%', aspectRatio: 2.926829268292683 },
  text: { fontSize: rf(11), textAlign: 'center' },
});
