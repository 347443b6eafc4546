/*
 * Renders the text inputs of the sign-up form, all controlled: each shows its value from `entries`
 * and reports a change to `enter` as an object with just that field. `useInputOrder` links them
 * into a sequence by index, with `submit` for its end. Editions without names lack the first two
 * inputs, so the others move up.
 */
import { View } from 'react-native';
import { trimInputString } from '#/components/forms/trimInputString';
import { AccountInput } from '#/features/accounts/emailLogin/AccountInput';
import { useInputOrder } from '#/features/accounts/emailLogin/useInputOrder';
import { getText } from '#/services/texts/getText';
import { EditionPredicates } from '#/shared/editions';
import { TestIds } from '#/shared/testIds';
import { useThemeContext } from '#/theme/ThemeContext';
import type { SignupForm } from './useSignup';

/**
 * Also decides whether `Signup` draws its divider. An edition in `needsNames` of
 * `findSignupProblem` must pass here too, or the form would demand names it gives no way to enter.
 * The reverse is allowed: an edition may show the name fields and leave them optional.
 */
export const hasNames = () => !EditionPredicates.isKez && !EditionPredicates.isCorvast;

export const SignupFields = ({ entries, enter, submit }: Pick<SignupForm, 'entries' | 'enter' | 'submit'>) => {
  const theme = useThemeContext().Signup;
  // The count has to match the inputs rendered below: two names plus three, or just the three.
  const inOrder = useInputOrder(hasNames() ? 5 : 3, submit);
  // Index of the e-mail input: with names, the inputs are 0 to 4 and e-mail is 2; without, they
  // are 0 to 2 and e-mail is 0.
  const first = hasNames() ? 2 : 0;
  // The e-mail goes through `trimInputString` at each change, while names and passwords are passed
  // on as typed.
  return (
    <>
      {hasNames() && (
        <View style={theme.nameInputs}>
          <AccountInput
            {...inOrder(0)}
            look={theme}
            style={theme.halfBoxSize}
            testID={TestIds.FIRST_NAME_INPUT}
            placeholder={getText('FIRST_NAME')}
            autoComplete="given-name"
            value={entries.firstName}
            onChangeText={(firstName) => enter({ firstName })}
          />
          <AccountInput
            {...inOrder(1)}
            look={theme}
            style={theme.halfBoxSize}
            testID={TestIds.LAST_NAME_INPUT}
            placeholder={getText('LAST_NAME')}
            autoComplete="family-name"
            value={entries.lastName}
            onChangeText={(lastName) => enter({ lastName })}
          />
        </View>
      )}
      <AccountInput
        {...inOrder(first)}
        look={theme}
        style={theme.fullWidthInputs}
        testID={TestIds.EMAIL_INPUT}
        placeholder={getText('EMAIL')}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        value={entries.email}
        onChangeText={(text) => enter({ email: trimInputString(text) })}
      />
      <AccountInput
        {...inOrder(first + 1)}
        isPassword
        look={theme}
        style={theme.fullWidthInputs}
        testID={TestIds.PASSWORD_INPUT}
        placeholder={getText('PASSWORD')}
        autoComplete="new-password"
        value={entries.password}
        onChangeText={(password) => enter({ password })}
      />
      <AccountInput
        {...inOrder(first + 2)}
        isPassword
        look={theme}
        style={theme.fullWidthInputs}
        testID={TestIds.CONFIRM_PASSWORD_INPUT}
        placeholder={getText('CONFIRM_PASSWORD')}
        autoComplete="new-password"
        value={entries.confirmPassword}
        onChangeText={(confirmPassword) => enter({ confirmPassword })}
      />
    </>
  );
};
