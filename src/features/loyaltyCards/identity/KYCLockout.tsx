/*
 * Shows a fixed message with a picture and a single button that leads to help. It reads no player
 * state, so whoever renders it must have decided that the player is locked out. The panel gets no
 * help link of its own, and its title is a ready node, which the panel renders without adding a
 * heading.
 */
import chatBox from '@edition/images/Purchase_Flow_Assets/Message_Chat_Box.png';
import { StyleSheet } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { ScrollViewWithCustomBar } from '#/components/scroll/ScrollViewWithCustomBar';
import { FontText } from '#/components/text/FontText';
import { GradientText } from '#/components/text/GradientText';
import { CardButton } from '#/features/loyaltyCards/components/CardButton';
import { CardPanel } from '#/features/loyaltyCards/components/CardPanel';
import { onPressHelp } from '#/services/links/onPressHelp';
import { getText } from '#/services/texts/getText';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';

/**
 * The width is derived from it at 1.5 to 1, so 200 gives 300 by 200 and 100 gives 150 by 100.
 */
const PICTURE_HEIGHT = tabletPhone(200, 100);
/**
 * The button's face is three times as wide as high: 240 by 80 or 180 by 60. This replaces the size
 * that `CardButton` would use.
 */
const BUTTON_HEIGHT = tabletPhone(80, 60);

/** For a player whose identity check has failed for good: only support can help. */
export const KYCLockout = () => (
  <CardPanel title={<GradientText style={styles.title}>{getText('KYC_LOCKOUT_TITLE')}</GradientText>}>
    <ScrollViewWithCustomBar contentContainerStyle={styles.content}>
      <Picture source={chatBox} style={styles.picture} />
      <FontText style={styles.message}>{getText('KYC_LOCKOUT_MESSAGE')}</FontText>
      <CardButton
        label={getText('KYC_LOCKOUT_BUTTON_LABEL')}
        textStyle={useThemeContext().KycLockout.ContactButton}
        imageStyle={styles.button}
        onPress={onPressHelp}
      />
    </ScrollViewWithCustomBar>
  </CardPanel>
);

/**
 * `flexGrow` makes short content fill the scroll view, so that it can be spread evenly, and still
 * lets longer content grow and scroll.
 */
const styles = StyleSheet.create({
  title: { fontSize: rf(18), fontWeight: '700' },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  picture: { width: PICTURE_HEIGHT * 1.5, height: PICTURE_HEIGHT },
  message: { paddingHorizontal: rf(24), fontSize: rf(12), textAlign: 'center' },
  button: { width: BUTTON_HEIGHT * 3, height: BUTTON_HEIGHT },
});
