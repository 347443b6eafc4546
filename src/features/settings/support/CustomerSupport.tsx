/*
 * Shows either a support form or a link to the support portal, depending on the player's status
 * and profile. The form starts from the draft that `contactSupport` keeps in `unsent`, and its
 * submit reads the fields back by the same ids. `useIsRunning` watches that same function, so the
 * form dims for as long as a send runs, including the wait for the profile.
 */
import { StyleSheet, View } from 'react-native';
import { FormFieldIds } from '#/components/forms/FormFieldIds';
import { FormInputTypes } from '#/components/forms/FormInputTypes';
import type { FormInputDescriptor } from '#/components/forms/types';
import { FontText } from '#/components/text/FontText';
import { SettingsForm } from '#/features/settings/components/SettingsForm';
import type { SettingsRenderProps } from '#/features/settings/SettingsRenderProps';
import { openExternalUrl } from '#/platform/links';
import { getText } from '#/services/texts/getText';
import { BuildConfig } from '#/shared/buildConfig';
import { casinoIdStatus } from '#/shared/constants';
import { Validators } from '#/shared/validators';
import { useIsRunning } from '#/state/oneAtATime';
import { useAppSelector } from '#/state/store';
import { tabletPhone } from '#/theme/deviceChoice';
import { hp, responsiveFontSize as rf } from '#/theme/responsiveSize';
import { tabletSize } from '#/theme/tabletSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { canBeAnswered, contactSupport, unsent } from './contactSupport';

const { SUBJECT, BODY } = FormFieldIds;

/**
 * A function and not a constant, so that the draft and the texts are read when the form is
 * rendered, not when the module loads.
 */
const customerSupportForm = (): FormInputDescriptor[] => {
  // Without a draft both values are undefined, and the fields get no initial text.
  const { subject, body } = unsent().message ?? {};
  const field = { type: FormInputTypes.TEXT, validator: Validators.NOT_EMPTY, inputStyle: true };
  return [
    { ...field, id: SUBJECT, initialValue: subject, placeholder: getText('CUSTOMER_SUPPORT_FORM_TITLE') },
    {
      ...field,
      id: BODY,
      initialValue: body,
      placeholder: getText('CUSTOMER_SUPPORT_FORM_BODY'),
      multiline: true,
      numberOfLines: 6,
    },
  ];
};

/**
 * The translation may or may not end in a blank, so it is trimmed and given exactly one. That
 * blank has to be inside the string, because JSX drops the line break before the link. The link is
 * nested in the text so that both wrap as one sentence.
 */
const PortalMessage = () => {
  const { CustomerSupport: theme } = useThemeContext();
  return (
    <View style={styles.portal}>
      <FontText style={styles.request}>
        {`${getText('PLEASE_SUBMIT_A_REQUEST').trimEnd()} `}
        <FontText style={theme.GuestMessageText} onPress={() => openExternalUrl(BuildConfig.ZENDESK_URL)}>
          {getText('SUPPORT_PORTAL')}
        </FontText>
      </FontText>
    </View>
  );
};

/** The support form. Guests and players without a usable e-mail address get a link to the portal instead. */
export const CustomerSupport = (settings: SettingsRenderProps) => {
  const { CustomerSupport: theme } = useThemeContext();
  // Looks at the account status alone, whereas `selectIsGuest` also counts the last log-in method.
  const isGuest = useAppSelector(({ playerInfo }) => playerInfo.casinoIdStatus === casinoIdStatus.GUEST);
  const isSending = useIsRunning(contactSupport);
  // Until the profile has answered, a missing address only means that it is not known yet, so the
  // form is shown and `contactSupport` waits for the profile. With `isProfileAnswered` false and
  // no address the player sees the form; once it is true and there is still none, the portal.
  if (isGuest || (settings.isProfileAnswered && !canBeAnswered(settings.email))) return <PortalMessage />;
  return (
    <SettingsForm
      fields={customerSupportForm()}
      submitButtonText={getText('CUSTOMER_SUPPORT_FORM_SEND')}
      style={theme.FormContainer}
      inputFieldStyle={theme.InputFieldStyle}
      textAreaStyle={styles.message}
      isSending={isSending}
      onSubmit={(entered) => contactSupport({ subject: entered(SUBJECT), body: entered(BODY) }, settings)}
    />
  );
};

const styles = StyleSheet.create({
  portal: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: '10%' },
  request: { fontSize: rf(17), textAlign: 'center' },
  /** Short enough to keep SEND visible. */
  message: { height: tabletPhone(Math.min(hp(20), tabletSize(125, 58)), hp(23)) },
});
