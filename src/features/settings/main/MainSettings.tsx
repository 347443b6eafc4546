import primaryButton from '@edition/images/RoundedRect_Primary.png';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { useNotification } from '#/components/notices/useNotification';
import { FontText } from '#/components/text/FontText';
import type { SettingsRenderProps } from '#/features/settings/SettingsRenderProps';
import { SettingsScreensEnum } from '#/features/settings/SettingsScreensEnum';
import { signOut } from '#/features/settings/signOut';
import { DeviceInfoAccessor } from '#/platform/device/DeviceInfoAccessor';
import { SoundManager } from '#/services/audio/soundManager';
import { openPopup } from '#/services/navigation/openPopup';
import { getText } from '#/services/texts/getText';
import { Routes } from '#/shared/routes';
import { TestIds } from '#/shared/testIds';
import { useAppSelector } from '#/state/store';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { DefaultTermsAndConditions } from './DefaultTermsAndConditions';
import { ListButton, SwitchRow } from './rows';

/**
 * Needs nothing from the component, as the popup is opened through the navigation service, so it
 * can live outside and keep one identity across renders.
 */
const onClickCheatMenu = () => {
  SoundManager.onClick();
  openPopup(Routes.CheatMenu);
};

export const MainSettings = ({ onChangeComponentHandler: open }: SettingsRenderProps) => {
  const { Settings: theme } = useThemeContext();
  const { addNotification } = useNotification();
  // Read through a selector, so the entry appears or goes when the player's data changes.
  const showCheatMenu = useAppSelector(({ playerInfo }) => playerInfo.isDevUser);
  // An empty text counts as none. The line is then left out below, since an empty one would still
  // take up the foot's gap.
  const copyright = getText('SETTINGS_COPYRIGHT');

  // Does not end the session itself. It only raises the question, and nothing is cleared until the
  // player presses LEAVE.
  const logoutHandle = () => {
    SoundManager.onClick();
    // The close and help buttons are hidden, which leaves a plain choice between LEAVE and cancel.
    // `signOut` is passed uncalled, so it reads the store when the button is pressed, not when the
    // question appears.
    addNotification({
      title: getText('SIGN_OUT'),
      message: getText('CONFIRM_LOG_OUT'),
      button: getText('LEAVE'),
      buttonAction: signOut,
      hasCancelButton: true,
      hideCloseButton: true,
      hideHelpButton: true,
    });
  };

  return (
    <View style={styles.screen}>
      <View style={styles.columns}>
        <View style={styles.column}>
          <ListButton label={getText('CONTACT_SUPPORT')} onPress={() => open(SettingsScreensEnum.customerSupport)} />
          <DefaultTermsAndConditions />
        </View>
        <View style={styles.column}>
          <ListButton label={getText('ACCOUNT')} onPress={() => open(SettingsScreensEnum.account)} />
          <SwitchRow label={getText('SOUND_EFFECTS')} setting="soundEffects" />
          <SwitchRow label={getText('MUSIC')} setting="music" />
        </View>
      </View>
      <View style={styles.foot}>
        <Button
          testID={TestIds.SETTINGS_SIGN_OUT_BUTTON}
          imageSource={primaryButton}
          label={getText('SIGN_OUT')}
          textStyle={theme.SignOutButton}
          textStroke={BUTTON_STROKES.PRIMARY}
          onPress={logoutHandle}
        />
        <FontText style={theme.SmallPrint}>
          {`${getText('VERSION').trimEnd()} ${DeviceInfoAccessor.getBundleVer()}`}
        </FontText>
        {copyright ? <FontText style={theme.SmallPrint}>{copyright}</FontText> : null}
      </View>
      {showCheatMenu && (
        <FontText style={styles.cheatMenu} onPress={onClickCheatMenu}>
          {getText('CHEAT_MENU')}
        </FontText>
      )}
    </View>
  );
};

/**
 * The columns take the height that the foot leaves, and the rows in each share it equally. Both
 * columns hold three rows, because `DefaultTermsAndConditions` adds two without a wrapper, so the
 * rows line up across. A row added to one column alone would break that. The cheat menu is placed
 * absolutely and takes no room from the rest.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: rf(26), paddingVertical: rf(tabletPhone(16, 8)), gap: rf(tabletPhone(22, 10)) },
  columns: { flex: 1, flexDirection: 'row', gap: rf(28) },
  column: { flex: 1 },
  foot: { alignItems: 'center', gap: rf(2) },
  cheatMenu: {
    position: 'absolute',
    right: '3%',
    bottom: '10%',
    padding: rf(8),
    fontSize: rf(12),
    textDecorationLine: 'underline',
  },
});
