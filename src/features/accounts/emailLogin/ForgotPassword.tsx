/*
 * Draws the reset form in a modal and leaves the request, the validation and the navigation to
 * useForgotPassword. The typed address is the one piece of state held here. The hook's error
 * appears above the field, and its isLoading both disables the submit button and shows the loading
 * notice. Closing the modal and pressing the cancel button run the same handler.
 */
import dangerButton from '@edition/images/RoundedRect_Danger.png';
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { KeyboardScrollView } from '#/components/forms/KeyboardScrollView';
import { trimInputString } from '#/components/forms/trimInputString';
import { TermsModal } from '#/components/frames/TermsModal';
import { Loading } from '#/components/notices/Loading';
import { FontText } from '#/components/text/FontText';
import { RichText } from '#/components/text/RichText';
import { getText } from '#/services/texts/getText';
import { TestIds } from '#/shared/testIds';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { AccountInput } from './AccountInput';
import { useForgotPassword } from './useForgotPassword';

/** The form that requests a password reset link by e-mail. */
export const ForgotPassword = () => {
  // The frame is styled by this modal's own theme entry, but the input takes the login form's
  // look, so a change to the Login theme also shows here.
  const { ForgotPasswordModal: theme, Login } = useThemeContext();
  // The hook checks the address when it is submitted, not during typing, so an error stays on
  // screen while the player corrects it and goes away with the next valid attempt.
  const { error, isLoading, handleSubmit, handleCancel } = useForgotPassword();
  const [email, setEmail] = useState('');
  // The keyboard's submit key calls this as well and is not stopped by the disabled button, so
  // without the check a second request could start while the first one runs. The promise is not
  // awaited, because its outcome arrives through error and isLoading.
  const submit = () => {
    if (!isLoading) void handleSubmit({ email });
  };
  return (
    <TermsModal
      isVisible
      closeModal={handleCancel}
      title={getText('FORGOT_PASSWORD_TITLE')}
      zIndex={101}
      customModalContainerStyle={theme.ModalContainer}
    >
      <KeyboardScrollView contentContainerStyle={styles.content}>
        <RichText style={styles.paragraph}>{getText('ENTER_YOUR_REGISTERED_EMAIL')}</RichText>
        {error ? (
          <FontText role="alert" style={styles.error}>
            {error}
          </FontText>
        ) : null}
        <AccountInput
          look={Login}
          style={styles.field}
          testID={TestIds.EMAIL_INPUT}
          placeholder={getText('EMAIL')}
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
          value={email}
          onChangeText={(text) => setEmail(trimInputString(text))}
          onSubmitEditing={submit}
        />
        <View style={styles.buttons}>
          <Button
            imageSource={primaryButton}
            disabled={isLoading}
            label={getText('SUBMIT')}
            textStroke={BUTTON_STROKES.PRIMARY}
            onPress={submit}
          />
          <Button
            imageSource={dangerButton}
            label={getText('CANCEL').toUpperCase()}
            textStroke={BUTTON_STROKES.DANGER}
            onPress={handleCancel}
          />
        </View>
      </KeyboardScrollView>
      <Loading loading={isLoading} />
    </TermsModal>
  );
};

/**
 * The growing content keeps the short form centred in the modal and lets it scroll when the
 * keyboard leaves too little height.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 10 },
  paragraph: { fontSize: rf(14), textAlign: 'center', marginBottom: 8 },
  error: { color: palette.error[2], fontSize: rf(13), textAlign: 'center' },
  field: { width: '80%', alignSelf: 'center', marginTop: rf(4) },
  buttons: { flexDirection: 'row', justifyContent: 'space-around', marginTop: 16 },
});
