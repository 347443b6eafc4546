/*
 * Lays out the account screen from two sources: the profile props passed down by the settings
 * popup and the player's record in the store. Guest status decides the overall shape, and build
 * settings then decide which fields a member may edit. Nothing is saved here directly: the buttons
 * open another screen, call a handler from the props or raise the popup's warning box.
 */
import dangerButton from '@edition/images/RoundedRect_Danger.png';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { LinkGuestAccount } from '#/features/accounts/public';
import { Divider } from '#/features/settings/components/Divider';
import { SettingSwitch } from '#/features/settings/components/SettingSwitch';
import { selectIsGuest } from '#/features/settings/selectIsGuest';
import type { SettingsRenderProps } from '#/features/settings/SettingsRenderProps';
import { SettingsScreensEnum } from '#/features/settings/SettingsScreensEnum';
import { useHasFeature } from '#/services/featureFlags/hasFeature';
import { getText } from '#/services/texts/getText';
import { BuildConfig } from '#/shared/buildConfig';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { isVerified } from '#/shared/identityRule';
import { useAppSelector } from '#/state/store';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { AccountItem } from './AccountItem';
import { EditInfoSection } from './EditInfoSection';

/** The player's ids and e-mail address. Members can edit or delete the account; guests can link it. */
export const AccountSettings = (settings: SettingsRenderProps) => {
  // `open` takes a screen name and is what the EDIT buttons call. The rest of `settings` stays in
  // one object because the switch and the delete button use it further down.
  const { casinoId, email, emailOptIn, onChangeComponentHandler: open } = settings;
  const { Account: theme } = useThemeContext();
  const { playerId, casinoIdStatus: status } = useAppSelector(({ playerInfo }) => playerInfo);
  // A guest sees the address as plain text, without an EDIT button, promotion switch or delete
  // button. The offer to link the account needs both guest status and the feature flag.
  const isGuest = useAppSelector(selectIsGuest);
  const isLinkGuestAccountEnabled = useHasFeature(FeatureFlagKeys.FE_LINK_GUEST_LOGIN);

  // Build settings are strings, so they are compared with 'true'. A plain truth test would take
  // the string 'false' as enabled.
  const editsEmail = !isGuest && BuildConfig.ACCOUNT_EMAIL === 'true';
  const editsPassword = !isGuest && BuildConfig.ACCOUNT_CHANGE_PASSWORD === 'true';
  // Affects only the layout of the row. With e-mail editing on and password editing off it is
  // still true, so a tablet uses the column style for the single section. On a phone the extra
  // style is empty and the sections stay side by side.
  const edits = editsEmail || editsPassword;
  // An unverified member still sees the EDIT buttons, but they are disabled.
  const verifiedAccount = isVerified(status);

  // The delete button only raises the warning of type 'delete'. The box belongs to the popup,
  // outside this screen, and hides the screen while it is shown.
  return (
    <View style={styles.screen}>
      <View style={styles.row}>
        <AccountItem title={getText('MY_USER_ID')} titleStyle={theme.SectionTitle} value={playerId} />
        <AccountItem title={getText('MEMBER_ID')} titleStyle={theme.SectionTitle} value={casinoId} />
      </View>
      <Divider />
      <View style={[styles.row, edits && styles.edits]}>
        {editsEmail ? (
          <EditInfoSection
            title={getText('EMAIL')}
            value={email}
            verifiedAccount={verifiedAccount}
            handle={() => open(SettingsScreensEnum.updateEmail)}
          />
        ) : (
          <AccountItem title={getText('EMAIL')} titleStyle={theme.ActionTitle} value={email} />
        )}
        {editsPassword && (
          <EditInfoSection
            isPassword
            title={getText('CHANGE_PASSWORD')}
            value={getText('PASSWORD_HINT')}
            verifiedAccount={verifiedAccount}
            handle={() => open(SettingsScreensEnum.changePassword)}
          />
        )}
      </View>
      {isGuest && isLinkGuestAccountEnabled && <LinkGuestAccount />}
      {!isGuest && (
        <>
          <Divider />
          <View style={styles.bottom}>
            <SettingSwitch
              label={getText('PROMOTIONAL_EMAIL_OPTION')}
              labelStyle={emailOptIn ? theme.SwitchEnabled : theme.SwitchDisabled}
              value={emailOptIn}
              onToggle={settings.toggleEmailOptIn}
              style={styles.promotion}
            />
            <Button
              imageSource={dangerButton}
              imageStyle={styles.deleteButtonImage}
              label={getText('DELETE_ACCOUNT')}
              textStyle={styles.deleteButtonText}
              textStroke={BUTTON_STROKES.DANGER}
              onPress={() => settings.changeErrorModalInfo({ show: true, type: 'delete' })}
            />
          </View>
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'space-evenly', paddingHorizontal: rf(tabletPhone(12, 26)), paddingBottom: rf(4) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: rf(16) },
  // Half of a tablet's panel is too narrow for an e-mail address beside its button.
  edits: tabletPhone({ flex: 1, maxHeight: rf(102), flexDirection: 'column', gap: 0 }, {}),
  bottom: { alignItems: 'center', gap: rf(2) },
  promotion: { minHeight: rf(28) },
  deleteButtonImage: { width: rf(160), height: rf(48) },
  deleteButtonText: { fontSize: rf(12), textTransform: 'uppercase' },
});
