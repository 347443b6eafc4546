/*
 * Renders two tick boxes from the form's `entries` and reports taps through `toggle`, keeping no
 * state itself. The terms text is assembled from separate texts, the client's name and two links,
 * whose addresses come from the app's state. The `ref` reaches the container of both boxes, so
 * that `Signup` can scroll to it.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { FontText } from '#/components/text/FontText';
import { RichText } from '#/components/text/RichText';
import { clientName } from '#/features/accounts/clientName';
import { ConsentBox } from '#/features/accounts/start/views/ConsentBox';
import { handleOpenUrl } from '#/services/links/handleOpenUrl';
import { getText } from '#/services/texts/getText';
import { useAppSelector } from '#/state/store';
import { useThemeContext } from '#/theme/ThemeContext';
import type { SignupForm } from './useSignup';

/** The sign-up checkboxes: e-mail news (optional) and the terms (required). */
export const SignupConsents = ({
  entries,
  toggle,
  ref,
}: Pick<SignupForm, 'entries' | 'toggle'> & { ref: Ref<View> }) => {
  const theme = useThemeContext().Signup;
  // An address missing from `assetsUrls` becomes an empty string, so `handleOpenUrl` is not called
  // with undefined.
  const { termsAndConditions = '', privacyPolicy = '' } = useAppSelector(({ app }) => app.assetsUrls);
  // The local style comes last, so its zero margin replaces the theme's.
  const text = [theme.checkBoxText, styles.text];
  // JSX drops the line breaks between the pieces, so the spaces around the links are written out.
  return (
    <View ref={ref} style={theme.checkBoxContainer}>
      <ConsentBox testID="email-opt-in-checkbox" isTicked={entries.emailOptIn} onPress={() => toggle('emailOptIn')}>
        <RichText style={text}>{getText('RECEIVE_FURTHER_INFO')}</RichText>
      </ConsentBox>
      <ConsentBox isTicked={entries.acceptedTerms} onPress={() => toggle('acceptedTerms')}>
        <RichText style={text}>
          {getText('HAVE_READ_AND_ACCEPT')}
          {clientName()}{' '}
          <FontText style={theme.LinksText} onPress={() => handleOpenUrl(privacyPolicy)}>
            {getText('PRIVACY_POLICY')}
          </FontText>{' '}
          {getText('AND')}{' '}
          <FontText style={theme.LinksText} onPress={() => handleOpenUrl(termsAndConditions)}>
            {getText('TERMS_AND_CONDITIONS')}
          </FontText>
        </RichText>
      </ConsentBox>
    </View>
  );
};

const styles = StyleSheet.create({ text: { flexShrink: 1, marginLeft: 0 } });
