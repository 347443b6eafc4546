/*
 * Shows the result of a settings action as an optional picture, two lines of text and a DONE
 * button that hands control back through `onDone`.
 */
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import type { Outcome } from '#/features/settings/useSettingsScreens';
import { getText } from '#/services/texts/getText';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

/**
 * The icon is compared with undefined because React Native may represent a bundled picture as a
 * number. The `status` role lets screen readers announce the lines.
 */
export const OutcomeView = ({ outcome, onDone }: { outcome: Outcome; onDone: () => void }) => (
  <View style={styles.content}>
    {outcome.icon !== undefined && <Picture source={outcome.icon} style={styles.icon} />}
    <View role="status" style={styles.lines}>
      <FontText weight={700} style={styles.first}>
        {outcome.lines[0]}
      </FontText>
      <FontText style={styles.second}>{outcome.lines[1]}</FontText>
    </View>
    <Button imageSource={primaryButton} label={getText('DONE')} textStroke={BUTTON_STROKES.PRIMARY} onPress={onDone} />
  </View>
);

/**
 * The icon's width follows from its height: in a content area 500 high it is 180 high and about
 * 190 wide.
 */
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly', paddingHorizontal: rf(30) },
  icon: { height: '36%', aspectRatio: 327 / 310 },
  lines: { gap: rf(5) },
  first: { fontSize: rf(18), textAlign: 'center' },
  second: { fontSize: rf(15), textAlign: 'center' },
});
