/*
 * Draws the invitation: pictures, a description, a button that passes the invite link to the
 * platform's share function, and a footer. While inviting is locked it stays mounted as a faint
 * backdrop for the notice in front of it.
 */
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { Picture } from '#/components/image/Picture';
import { RichText } from '#/components/text/RichText';
import { shareText } from '#/platform/share';
import { getText } from '#/services/texts/getText';
import type { AssetsMap } from '#/state/assetsPackage';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';

/**
 * Two flags are needed because the view can be locked with no notice in front, for example while a
 * signed-in player's status is still pending during a refetch. The column then stays faintly
 * visible instead of being hidden.
 */
type Props = { assets: AssetsMap; link?: string; isLocked: boolean; hasNotice: boolean };

export const InviteScreen = ({ assets, link, isLocked, hasNotice }: Props) => {
  const { Text } = useThemeContext().Social;
  // Without a link a press does nothing.
  const invite = () => {
    // Ignored: if the share sheet fails to open, the player can press again.
    if (link) shareText(link).catch(() => {});
  };
  // Fading alone would leave the view usable, so `aria-hidden` takes it from screen readers and
  // `disabled` stops the button while it is locked.
  return (
    <View aria-hidden={isLocked} style={[StyleSheet.absoluteFill, isLocked && styles.locked]}>
      <Picture source={assets.SOCIAL_FRIENDS_CHARACTERS_IMAGE} contentPosition="bottom" style={styles.characters} />
      <Picture source={assets.SOCIAL_FRIENDS_MORE_COINS_TITLE} style={styles.title} />
      <View style={[styles.column, hasNotice && styles.hidden]}>
        <RichText weight={600} style={[Text, styles.description]}>
          {getText('SOCIAL_INVITE_SCREEN_DESCRIPTION')}
        </RichText>
        <Button
          label={getText('SOCIAL_INVITE_SCREEN_BUTTON')}
          imageSource={primaryButton}
          imageStyle={styles.button}
          textStyle={styles.label}
          textStroke={BUTTON_STROKES.PRIMARY}
          disabled={isLocked}
          isDebounce
          onPress={invite}
        />
        <RichText weight={500} style={[Text, styles.footer]}>
          {getText('SOCIAL_INVITE_SCREEN_FOOTER')}
        </RichText>
      </View>
    </View>
  );
};

/**
 * Opacities multiply: under a notice the column is at 0 while the title and characters remain at
 * 0.1. The characters are positioned absolutely and drawn first, so they take no room from the
 * column and lie behind it.
 */
const styles = StyleSheet.create({
  locked: { opacity: 0.1 },
  /** The notice in front stands in the same place, and both could not be read. */
  hidden: { opacity: 0 },
  title: { width: '94%', height: wp(tabletPhone(11, 8)), alignSelf: 'center' },
  characters: { position: 'absolute', bottom: 0, width: '100%', height: '70%' },
  column: { width: wp(tabletPhone(34, 30)), alignSelf: 'center', alignItems: 'center', gap: wp(tabletPhone(1.6, 0.9)) },
  description: { fontSize: wp(tabletPhone(1.9, 1.65)) },
  button: { width: wp(19.4), height: wp(6) },
  label: { fontSize: wp(2.1) },
  footer: { fontSize: wp(1.3) },
});
