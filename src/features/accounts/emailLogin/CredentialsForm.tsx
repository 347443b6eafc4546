/*
 * Collects an e-mail address and a password, while the parent supplies the validation rules and
 * the action that sends them. Typing in either field goes through change, which stores the merged
 * values, and the messages are worked out again from those values on each render instead of being
 * kept in state. The button and the keyboard's key on the password field both end in submit, which
 * checks the same condition that enables the button. The parent reports progress and failure back
 * through isLoading and refusal.
 */
import { type ReactNode, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { KeyboardScrollView } from '#/components/forms/KeyboardScrollView';
import { trimInputString } from '#/components/forms/trimInputString';
import { Loading } from '#/components/notices/Loading';
import { FontText } from '#/components/text/FontText';
import { getText } from '#/services/texts/getText';
import { TestIds } from '#/shared/testIds';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { tabletSize } from '#/theme/tabletSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { AccountInput } from './AccountInput';
import { FormButton } from './FormButton';
import { useInputOrder } from './useInputOrder';

/**
 * Partial<Credentials> is also the shape of the validation result: there each key names a field
 * and its value is the message for it.
 */
export type Credentials = { email: string; password: string };

type Props = {
  /** Returns the validation messages. The form can be submitted only when there are none. */
  findProblems: (credentials: Credentials) => Partial<Credentials>;
  /**
   * The return value is ignored, so a promise is not awaited here. Progress has to come back
   * through isLoading.
   */
  onSubmit: (credentials: Credentials) => unknown;
  /**
   * While true, the loading notice is shown and submit does nothing, also when it is called from
   * the keyboard.
   */
  isLoading: boolean;
  /** The server's error message. */
  refusal?: string;
  /** Called when a field becomes invalid. */
  onUnfit?: () => void;
  /** The password is being created, so the device should not autofill a saved one. */
  isNew?: boolean;
  /** Rendered below the password field. */
  children?: ReactNode;
};

/** E-mail and password fields, side by side: a phone in landscape has little height above the keyboard. */
export const CredentialsForm = ({
  findProblems,
  onSubmit,
  isLoading,
  refusal,
  onUnfit,
  isNew = false,
  children,
}: Props) => {
  const theme = useThemeContext().Login;
  const [credentials, setCredentials] = useState<Credentials>({ email: '', password: '' });
  // Keeps the messages hidden on an untouched form. One flag serves both fields, so typing an
  // e-mail address also brings up the message for an empty password.
  const [isBegun, setBegun] = useState(false);
  const { email, password } = credentials;
  const problems = findProblems(credentials);
  // Takes the values as a parameter because change has to judge the new ones before they reach the
  // state. Keys are counted, not messages, so findProblems must leave out a field that is in
  // order: { email: undefined } would still count as one problem and block the form.
  const isFit = (entry: Credentials) =>
    Boolean(entry.email && entry.password) && !Object.keys(findProblems(entry)).length;
  const canSubmit = isFit(credentials) && !isLoading;

  // The keyboard can call this while the button is disabled, hence the check inside. The flag is
  // set before that check, so that an attempt with empty fields makes the messages appear.
  const submit = () => {
    setBegun(true);
    if (!canSubmit) return;
    Keyboard.dismiss();
    onSubmit(credentials);
  };
  const change = (entry: Partial<Credentials>) => {
    const next = { ...credentials, ...entry };
    setBegun(true);
    setCredentials(next);
    // Runs after each edit that leaves the form unfit, not just at the moment it turns unfit, so
    // the callback must tolerate repeated calls.
    if (!isFit(next)) onUnfit?.();
  };
  // The count must match the indices given to the fields below. With 2, index 0 passes the focus
  // to index 1, and index 1 is the last and submits.
  const inOrder = useInputOrder(2, submit);
  // Leaving a field counts as a beginning too, even if nothing was typed in it.
  const shared = { look: theme, onBlur: () => setBegun(true) };
  return (
    <>
      <KeyboardScrollView style={theme.Container} contentContainerStyle={styles.content}>
        <View testID={TestIds.LOGIN_MODAL_FORM} style={[styles.row, refusal && styles.tight]}>
          <View style={styles.column}>
            <AccountInput
              {...shared}
              {...inOrder(0)}
              testID={TestIds.EMAIL_INPUT}
              placeholder={getText('EMAIL')}
              keyboardType="email-address"
              autoCapitalize="none"
              autoComplete="email"
              value={email}
              onChangeText={(text) => change({ email: trimInputString(text) })}
              problem={isBegun ? problems.email : undefined}
            />
          </View>
          <View style={styles.column}>
            <AccountInput
              {...shared}
              {...inOrder(1)}
              isPassword
              testID={TestIds.PASSWORD_INPUT}
              placeholder={getText('PASSWORD')}
              autoComplete={isNew ? 'new-password' : 'current-password'}
              value={password}
              onChangeText={(text) => change({ password: text })}
              problem={isBegun ? problems.password : undefined}
            />
            {children}
          </View>
        </View>
        {refusal ? (
          <FontText role="alert" testID={TestIds.LOGIN_STATUS_ERROR} style={styles.refusal}>
            {refusal}
          </FontText>
        ) : null}
        <FormButton
          testID={TestIds.LOGIN_FORM_BUTTON}
          label={getText('LOGIN')}
          disabled={!canSubmit}
          onPress={submit}
          containerStyle={theme.ButtonContainerStyle}
          imageStyle={theme.ButtonImage}
          textStyle={theme.ButtonText}
        />
      </KeyboardScrollView>
      <Loading loading={isLoading} />
    </>
  );
};

/**
 * In the row's style array tight comes after row, so its smaller bottom margin wins while a
 * refusal is shown. The growing content style centres a short form and still lets a tall one
 * scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: tabletPhone(tabletSize(34, 14), rf(8)) },
  /** The message takes the room, and the button stays where it is: quilborne's frame has none to spare. */
  tight: { marginBottom: rf(8) },
  column: { flex: 1 },
  refusal: {
    color: palette.error[2],
    fontSize: rf(13),
    textAlign: 'center',
    marginBottom: rf(6),
    // Leaves space for the scroll bar.
    paddingHorizontal: rf(14),
  },
});
