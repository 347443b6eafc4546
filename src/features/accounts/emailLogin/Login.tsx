/*
 * Puts the credentials form in a modal and connects it to the login request. The validation rules
 * live here and are handed to the form, which calls logIn with values that pass them. A refusal
 * comes back from the hook and is shown by the form. Closing the modal leads to the start screen,
 * and the link under the password field leads to the password reset.
 */
import { StyleSheet } from 'react-native';
import { TermsModal } from '#/components/frames/TermsModal';
import { FontText } from '#/components/text/FontText';
import { isEmailAddress } from '#/features/accounts/isEmailAddress';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { getText } from '#/services/texts/getText';
import { Routes } from '#/shared/routes';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { type Credentials, CredentialsForm } from './CredentialsForm';
import { useEmailLogin } from './useEmailLogin';
import { useKeyboardVisibility } from './useKeyboardVisibility';

/**
 * The shortest length that passes: "secre" has 5 characters and is refused, "secret" has 6 and is
 * accepted.
 */
const SHORTEST_PASSWORD = 6;

/**
 * Spreading a condition that fails adds no key, so valid input gives an empty object, which the
 * form takes as permission to submit. The two conditions for a field exclude each other, so it
 * gets one message at most: "ada" is reported as badly formed, not as missing.
 */
const findProblems = ({ email, password }: Credentials) => ({
  ...(!email && { email: getText('LOGIN_EMAIL_REQUIRED') }),
  ...(email && !isEmailAddress(email) && { email: getText('INVALID_EMAIL_FORMAT') }),
  ...(!password && { password: getText('LOGIN_PASSWORD_REQUIRED') }),
  ...(password && password.length < SHORTEST_PASSWORD && { password: getText('PASSWORD_LENGTH') }),
});

const goTo = (route: string) => queryParamProxy.navigate(NavigationService, route);

/** The members' login form: e-mail address and password. */
export const Login = () => {
  const theme = useThemeContext().Login;
  // The keyboard style is placed last in the modal's style array, so it overrides the normal
  // container style while the keyboard is up.
  const { isKeyboardVisible } = useKeyboardVisibility();
  const { logIn, isLoading, refusal } = useEmailLogin();
  return (
    <TermsModal
      isVisible
      closeModal={() => goTo(Routes.Start)}
      title={getText('LOGIN')}
      zIndex={101}
      customModalContainerStyle={[
        theme.ModalContainerStyle,
        isKeyboardVisible && theme.ModalContainerStyleWithKeyboard,
      ]}
    >
      <CredentialsForm findProblems={findProblems} onSubmit={logIn} isLoading={isLoading} refusal={refusal}>
        <FontText style={styles.forgotPassword} onPress={() => goTo(Routes.ForgotPassword)}>
          {getText('FORGOT_PASSWORD')}
        </FontText>
      </CredentialsForm>
    </TermsModal>
  );
};

const styles = StyleSheet.create({
  forgotPassword: {
    alignSelf: 'flex-start',
    marginTop: 5,
    padding: 10,
    color: palette.common[1],
    fontSize: rf(tabletPhone(14, 12)),
    textDecorationLine: 'underline',
  },
});
