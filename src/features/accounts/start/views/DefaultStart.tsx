import bottomBar from '@edition/images/Daily_Spin/DailyBonus_Prizes_BottomBar.png';
import createAccountButton from '@edition/images/Start/Buttons/Guest_Button.png';
import logo from '@edition/images/Start/start-screen-logo.png';
import { StyleSheet, View } from 'react-native';
import { PictureButton } from '#/components/button/PictureButton';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { availableLoginMethodsCount } from '#/features/accounts/availableLoginMethodsCount';
import type { Start } from '#/features/accounts/start/useStart';
import { getText } from '#/services/texts/getText';
import { TestIds } from '#/shared/testIds';
import { titleShadow } from '#/theme/base/titleShadow';
import { tabletPhone } from '#/theme/deviceChoice';
import { hp, responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { FooterText } from './FooterText';
import { SocialButtons } from './SocialButtons';
import { TextButton } from './TextButton';

/** The default layout: the logo above one column of buttons, and a bottom bar for members and guests. */
export const DefaultStart = (start: Start) => {
  const theme = useThemeContext().Start;
  const { isGuestAvailable } = availableLoginMethodsCount();
  const hasFooter = getText('FOOTER_TEXT') !== '';
  return (
    <>
      <View style={styles.logo}>
        <Picture source={logo} style={theme.Logo} />
      </View>
      <View style={theme.ActionContainer}>
        <FontText weight={700} style={styles.divider} testID={TestIds.WELCOME}>
          {getText('WELCOME_START')}
        </FontText>
        <PictureButton
          source={createAccountButton}
          label="Create account"
          resizeMode="stretch"
          pictureStyle={styles.button}
          style={styles.centred}
          testID={TestIds.CREATE_ACCOUNT_BUTTON}
          onPress={start.signupHandler}
        />
        <FontText weight={700} style={styles.divider}>
          {getText('OR')}
        </FontText>
        <SocialButtons
          start={start}
          style={theme.GoogleButton}
          facebookStyle={theme.FacebookButton}
          holderStyle={styles.centred}
        />
      </View>
      <View style={styles.stage}>
        <View style={[styles.bar, theme.BottomBarContainer, hasFooter && styles.tallBar]}>
          <View style={[theme.BottomBarBackground, hasFooter && styles.tallBackground]}>
            <Picture source={bottomBar} resizeMode="stretch" style={StyleSheet.absoluteFill} />
          </View>
          <View style={[styles.links, theme.BottomBarItemsWrapper]}>
            <TextButton
              label={getText('LOG_IN_HERE')}
              style={theme.GuestText}
              testID={TestIds.LOGIN_BUTTON}
              onPress={start.onAccountActivate}
            />
            {isGuestAvailable && (
              <TextButton
                label={getText('PLAY_AS_GUEST')}
                style={theme.GuestText}
                testID={TestIds.LOGIN_GUEST_BUTTON}
                onPress={start.onGuestActivate}
              />
            )}
          </View>
          <FooterText />
        </View>
      </View>
    </>
  );
};

/**
 * The height of the stage in the background picture. The picture (844 x 475) is centred and covers the screen; the
 * stage's edge is 117 of its units below the centre.
 */
const STAGE_HEIGHT = hp(50) - 117 * Math.max(wp(100) / 844, hp(100) / 475);
const BELOW_SCREEN = tabletPhone(0, 20);

const styles = StyleSheet.create({
  /** The touch area is the picture, not the column's width. */
  centred: { alignSelf: 'center' },
  logo: { flex: 2, alignItems: 'center', justifyContent: 'center' },
  /** On phones the buttons end above it; tablets have room to spare. */
  stage: { minHeight: tabletPhone(0, STAGE_HEIGHT), justifyContent: 'flex-end' },
  divider: { fontSize: rf(12), textAlign: 'center', marginVertical: rf(5), ...titleShadow },
  button: { width: rf(180), height: rf(30) },
  /** On phones the bar's lower part is off screen. */
  bar: {
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: -BELOW_SCREEN,
    paddingBottom: BELOW_SCREEN,
  },
  /** Grows with the footer text. */
  tallBar: { height: 'auto', paddingTop: rf(14), paddingBottom: BELOW_SCREEN + rf(5) },
  tallBackground: { top: 0, height: 'auto' },
  /** The negative margin cancels the links' touch padding. */
  links: { flexDirection: 'row', justifyContent: 'space-around', marginVertical: -rf(9) },
});
