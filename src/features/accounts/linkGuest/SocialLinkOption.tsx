/*
 * Shows the button of one social service and runs the link when it is pressed. The hook asks the
 * service, then the server, and reports a failure through linkError, which opens the dialog. There
 * the player can try again after a problem at the service, or is sent to the help desk after a
 * server error.
 */
import apple from '@edition/images/Link_Guest_Account/apple.png';
import facebook from '@edition/images/Link_Guest_Account/facebook.png';
import google from '@edition/images/Link_Guest_Account/google.png';
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { FontText } from '#/components/text/FontText';
import { openExternalUrl } from '#/platform/links';
import { getText } from '#/services/texts/getText';
import { BuildConfig } from '#/shared/buildConfig';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { LinkButton, type LinkOptionProps, sendLinkEvent } from './LinkButton';
import { LinkDialog } from './LinkDialog';
import { LINK_ACCOUNT_ERROR_TYPES, useLinkGuestAccount } from './useLinkGuestAccount';

/**
 * The keys are also the values that linkToService accepts, so a new service needs an entry here
 * and one in the hook's ASK.
 */
const SERVICES = {
  facebook: { source: facebook, label: 'Facebook', event: 'SIGN_IN_FACEBOOK_APP_MODAL' },
  google: { source: google, label: 'Google', event: 'SIGN_IN_GOOGLE_APP_MODAL' },
  apple: { source: apple, label: 'Apple', event: 'SIGN_IN_APPLE_APP_MODAL' },
} as const;

/** The button that links a guest account to a social account. */
export const SocialLinkOption = ({ service, ...rest }: LinkOptionProps & { service: keyof typeof SERVICES }) => {
  const { ErrorHandlingWrapper: theme } = useThemeContext();
  // Without an argument the hook takes the player to be waiting for as long as this button is
  // mounted.
  const { linkToService, isLoading, linkError, clearLinkError } = useLinkGuestAccount();
  /** Keeps the last error visible while the dialog animates out. */
  const [last, setLast] = useState(linkError);
  // Setting state while rendering makes React render again at once. The comparison ends that after
  // one round, and an undefined linkError leaves the last error in place.
  if (linkError && linkError !== last) setLast(linkError);

  // Read from last, not linkError: otherwise the label would jump from trying again to the help
  // desk while the dialog closes.
  const canTryAgain = last?.type === LINK_ACCOUNT_ERROR_TYPES.THIRD_PARTY_ERROR;
  const { event, ...face } = SERVICES[service];
  // Shared by the first press and the retry, so both send the event before they ask the service.
  const link = () => {
    sendLinkEvent(rest, event);
    void linkToService(service);
  };
  return (
    <>
      <LinkButton {...rest} {...face} disabled={isLoading} onPress={link} />
      <LinkDialog isVisible={linkError !== undefined} onClose={clearLinkError}>
        <View style={styles.body}>
          <FontText weight={500} role="alert" style={styles.message}>
            {last?.error}
          </FontText>
          <Button
            imageSource={primaryButton}
            imageStyle={styles.button}
            label={getText(canTryAgain ? 'TRY_AGAIN' : 'CONTACT_BUTTON')}
            textStyle={theme.ButtonTextStyle}
            textStroke={BUTTON_STROKES.PRIMARY}
            onPress={() => {
              // Closes the dialog first. canTryAgain keeps its value from this render, so clearing
              // the error does not change the branch taken next. Without a help desk address the
              // press just closes the dialog.
              clearLinkError();
              if (canTryAgain) link();
              else if (BuildConfig.ZENDESK_URL) openExternalUrl(BuildConfig.ZENDESK_URL);
            }}
          />
        </View>
      </LinkDialog>
    </>
  );
};

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  message: { fontSize: rf(tabletPhone(17.5, 15)), textAlign: 'center' },
  button: { width: rf(170), height: rf(55) },
});
