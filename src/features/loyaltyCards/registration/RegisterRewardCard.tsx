/*
 * Draws the popup for a new card in one of two states: the form, or a message with a closing
 * button once the outcome reports success. `useRegisterCardForm` owns the values, the outcome and
 * the submission, and this component passes its parts on to the inputs, the footer and the button.
 * An unsuccessful outcome leaves the form in place and shows its message above the button.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { KeyboardScrollView } from '#/components/forms/KeyboardScrollView';
import { FontText } from '#/components/text/FontText';
import { CardButton } from '#/features/loyaltyCards/components/CardButton';
import { CardPanel } from '#/features/loyaltyCards/components/CardPanel';
import { HAS_CONSENT_BOX, TermsFooter } from '#/features/loyaltyCards/components/TermsFooter';
import type { ModalProps } from '#/services/navigation/modalComponent';
import { getText } from '#/services/texts/getText';
import { useAppSelector } from '#/state/store';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { RegistrationInputs } from './RegistrationInputs';
import { useRegisterCardForm } from './useRegisterCardForm';

/** Signs the player up for a new card. The terms, the answer and the button stay in sight while the fields scroll. */
export const RegisterRewardCard = ({ dismissModal }: ModalProps) => {
  // The whole object is spread into `RegistrationInputs`, so renaming a member here means renaming
  // the prop there as well.
  const form = useRegisterCardForm();
  const { outcome, house } = form;
  const theme = useThemeContext();
  // The fallback for the footer's link. The house's own terms come first, but only where
  // `HAS_CONSENT_BOX` is set and the house has such a link; an empty one also falls back to this.
  const appTerms = useAppSelector(({ app }) => app.assetsUrls.termsAndConditions);
  return (
    <CardPanel group="RegisterRewardCard" title={getText('REGISTER_REWARD_CARD_TITLE')}>
      {outcome?.success ? (
        <View style={styles.done}>
          <FontText role="status" style={styles.success}>
            {outcome.message}
          </FontText>
          <CardButton label={getText('DONE')} onPress={dismissModal} />
        </View>
      ) : (
        <>
          <KeyboardScrollView style={styles.fields}>
            <View style={theme.RegisterRewardCard.ContentHolder}>
              <FontText style={styles.description}>{getText('REGISTER_REWARD_CARD_DESCRIPTION')}</FontText>
            </View>
            <RegistrationInputs {...form} />
          </KeyboardScrollView>
          {form.hasFooter && (
            <TermsFooter
              house={house}
              agreement={getText('REGISTER_REWARD_TERMS_AGREE_MESSAGE')}
              consent={`${getText('REGISTER_CARD_OTP_CONSENTS')} `}
              termsUrl={(HAS_CONSENT_BOX && house?.loyaltyTermsAndConditions) || appTerms}
              hasConsented={form.hasConsented}
              onToggle={form.toggleConsent}
            />
          )}
          {outcome && (
            <FontText role="alert" style={theme.LinkAccountForm.ErrorMessage}>
              {outcome.message}
            </FontText>
          )}
          <CardButton
            isDebounce
            label={getText('REGISTER_REWARD_CARD_BUTTON')}
            disabled={form.isDisabled}
            onPress={() => {
              // An open keyboard could cover the message that the answer brings.
              Keyboard.dismiss();
              // The promise is dropped on purpose: the result arrives through `form.outcome`,
              // which renders this component again.
              void form.submit();
            }}
          />
        </>
      )}
    </CardPanel>
  );
};

/**
 * `flex: 1` on `fields` gives the scroll view just the height that the footer, the message and the
 * button leave over. Without it, long content could push them off the screen.
 */
const styles = StyleSheet.create({
  fields: { flex: 1 },
  description: { fontSize: rf(11), textAlign: 'center' },
  done: { flex: 1, justifyContent: 'center', gap: rf(20) },
  success: { fontSize: rf(15), textAlign: 'center' },
});
