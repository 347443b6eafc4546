/*
 * Builds the start screen from a logo and a bottom area, where a stretched bar lies behind a row
 * of picture buttons and the footer. The row holds Facebook on the left, the member button in the
 * middle and Apple or Google on the right, with the guest link placed over its lower edge. Sizes
 * come partly from the theme and partly from the styles below, and presses go to the handlers in
 * start. Whether there is a footer text decides how tall the bar is and how high the row sits.
 */
import appleButton from '@edition/images/Start/Buttons/Apple_Button.png';
import facebookButton from '@edition/images/Start/Buttons/Facebook_Button.png';
import googleButton from '@edition/images/Start/Buttons/Google_Button.png';
import memberButton from '@edition/images/Start/Buttons/Member_Button.png';
import bar from '@edition/images/Start/Splash_Bar_Backing/Splash_Bar_Backing.png';
import logo from '@edition/images/Start/start-screen-logo.png';
import { StyleSheet, View } from 'react-native';
import { PictureButton } from '#/components/button/PictureButton';
import { Picture } from '#/components/image/Picture';
import { availableLoginMethodsCount } from '#/features/accounts/availableLoginMethodsCount';
import type { Start } from '#/features/accounts/start/useStart';
import { IS_IOS } from '#/platform/device/platformChecks';
import { getText } from '#/services/texts/getText';
import { TestIds } from '#/shared/testIds';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { FooterText } from './FooterText';
import { TextButton } from './TextButton';

/** One large button for members between two for social accounts; guests have a link below. */
export const PlixStart = (start: Start) => {
  const theme = useThemeContext().Start;
  // Uses the same text that FooterText checks, so the extra room is made exactly when the footer
  // is drawn.
  const hasFooter = getText('FOOTER_TEXT') !== '';
  // The bar comes first so that the row and footer are drawn over it. The left view stays even
  // without Facebook, because its share of the space keeps the member button centred. On the
  // right, IS_IOS picks the picture, label and handler; these three have to change together, or a
  // button would start the wrong sign-in.
  return (
    <>
      <View style={styles.logo}>
        <Picture source={logo} style={theme.Logo} />
      </View>
      <View style={styles.bottom}>
        <Picture source={bar} resizeMode="stretch" style={[styles.bar, hasFooter && styles.barWithFooter]} />
        <View style={[theme.ActionContainer, styles.row, hasFooter && styles.raised]}>
          <View style={styles.left}>
            {start.hasFacebook && (
              <PictureButton
                source={facebookButton}
                label="Facebook"
                resizeMode="stretch"
                pictureStyle={theme.FacebookButton}
                onPress={start.onFacebookActivate}
              />
            )}
          </View>
          <PictureButton
            source={memberButton}
            label="Member log in"
            resizeMode="stretch"
            pictureStyle={styles.memberButton}
            style={styles.member}
            testID={TestIds.LOGIN_BUTTON}
            onPress={start.onAccountActivate}
          />
          {availableLoginMethodsCount().isGuestAvailable && (
            <TextButton
              label={getText('PLAY_AS_GUEST')}
              style={[theme.GuestText, styles.guestText]}
              holderStyle={styles.guest}
              testID={TestIds.LOGIN_GUEST_BUTTON}
              onPress={start.onGuestActivate}
            />
          )}
          <View style={styles.right}>
            <PictureButton
              source={IS_IOS ? appleButton : googleButton}
              label={IS_IOS ? 'Apple' : 'Google'}
              resizeMode="stretch"
              pictureStyle={theme.GoogleButton}
              onPress={IS_IOS ? start.onAppleActivate : start.onGoogleActivate}
            />
          </View>
        </View>
        <FooterText style={styles.footer} />
      </View>
    </>
  );
};

/**
 * The shares 1, 1.2 and 1 give the member button 1.2 / 3.2 = 37.5% of the space and each side
 * 31.25%. The guest link is absolute and takes no share; it spans the middle 40%, and the member
 * button's bottom margin leaves space for it. With a footer, the bar grows from 65% to 75% on
 * tablets and from 70% to 85% on phones, and "raised" overrides the bottom of "row" because it
 * comes later in the style list.
 */
const styles = StyleSheet.create({
  logo: { flex: 2, alignItems: 'center', justifyContent: 'center' },
  bottom: { flex: 1, alignItems: 'flex-end', justifyContent: 'flex-end' },
  bar: { position: 'absolute', left: 0, bottom: 0, width: '100%', height: tabletPhone('65%', '70%') },
  barWithFooter: { height: tabletPhone('75%', '85%') },
  row: { bottom: 0, marginBottom: 0 },
  raised: { bottom: rf(16) },
  left: { flex: 1, alignItems: 'flex-end' },
  member: { flex: 1.2, marginBottom: rf(tabletPhone(30, 34)) },
  memberButton: { width: rf(tabletPhone(230, 190)), height: rf(tabletPhone(100, 77)) },
  right: { flex: 1, alignItems: 'flex-start' },
  guest: { position: 'absolute', left: '30%', right: '30%', bottom: 0, padding: rf(8) },
  guestText: { marginBottom: 0 },
  footer: { marginTop: 0, marginBottom: rf(4) },
});
