/*
 * Shows the form that links a loyalty card, from the inputs to the result. The state and the
 * sending belong to useLinkForm; this component lays them out and passes the form object on to the
 * inputs. Until the card is linked the player sees inputs, terms and button, with an error message
 * between them if an attempt failed. After success a status message takes their place, while
 * panel, title and subtitle stay.
 */
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import secondaryButton from '@edition/images/RoundedRect_Secondary.png';
import { Keyboard, StyleSheet } from 'react-native';
import { KeyboardScrollView } from '#/components/forms/KeyboardScrollView';
import { FontText } from '#/components/text/FontText';
import { CardButton } from '#/features/loyaltyCards/components/CardButton';
import { CardPanel } from '#/features/loyaltyCards/components/CardPanel';
import { FooterLink, TermsFooter } from '#/features/loyaltyCards/components/TermsFooter';
import { onPressHelp } from '#/services/links/onPressHelp';
import { openPopup } from '#/services/navigation/openPopup';
import { getCopy } from '#/services/texts/getCopy';
import { getText } from '#/services/texts/getText';
import { generateRender } from '#/shared/editions';
import { Routes } from '#/shared/routes';
import { useAppSelector } from '#/state/store';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { LinkFormInputs } from './LinkFormInputs';
import { LinkFormSubtitle } from './LinkFormSubtitle';
import { useLinkForm } from './useLinkForm';

const HAS_DIVIDER = generateRender({ default: false, dmu: true });
/**
 * Spread before label, disabled and onPress, so an edition can change the look of the button but
 * not what it does.
 */
const BUTTON = generateRender<object>({
  default: { isDebounce: true },
  vo: { imageSource: secondaryButton, textStroke: BUTTON_STROKES.SECONDARY },
  quilborne: { imageSource: primaryButton },
});

/**
 * Offered inside the terms text, and only if the form has enableOrderCard set.
 */
const registerCard = () => openPopup(Routes.RegisterRewardCard);

/** Links the casino's card by its number and the holder's birth date or PIN. */
export const LinkAccountForm = () => {
  // Called once here and handed down. A second call in the inputs could give them a state of their
  // own, apart from the one that submit sends.
  const form = useLinkForm();
  const { outcome, copys } = form;
  const { ContentHolder, SuccessMessage, ErrorMessage } = useThemeContext().LinkAccountForm;
  const termsUrl = useAppSelector(({ app }) => app.assetsUrls.termsAndConditions);
  // No outcome means nothing has been answered yet, so neither message shows. An outcome of any
  // other kind counts as an error: its message appears below the inputs, which stay so that the
  // player can correct them.
  const isLinked = outcome?.kind === 'linked';
  return (
    <CardPanel title={getCopy('LINK_CARD_TITLE', copys)} onHelp={onPressHelp} hasDivider={HAS_DIVIDER}>
      <KeyboardScrollView style={ContentHolder} contentContainerStyle={styles.centred}>
        <LinkFormSubtitle copys={copys} />
        {isLinked ? (
          <FontText role="status" style={[styles.success, SuccessMessage]}>
            {outcome.message}
          </FontText>
        ) : (
          <>
            <LinkFormInputs {...form} />
            {outcome && (
              <FontText role="alert" style={ErrorMessage}>
                {outcome.message}
              </FontText>
            )}
            <TermsFooter
              house={form.house}
              agreement={getText('TERMS_AGREE_MESSAGE')}
              consent={`${getText('LINK_CARD_OTP_CONSENTS')}\n`}
              termsUrl={termsUrl}
              hasConsented={form.hasConsented}
              onToggle={form.toggleConsent}
            >
              {form.enableOrderCard && (
                <>
                  {getText('LINK_CARD_SIGNUP')}{' '}
                  <FooterLink label={getText('LINK_CARD_SIGNUP_CTA')} onPress={registerCard} />{' '}
                </>
              )}
            </TermsFooter>
          </>
        )}
      </KeyboardScrollView>
      {!isLinked && (
        <CardButton
          {...BUTTON}
          label={getText('LINK')}
          disabled={form.isDisabled}
          onPress={() => {
            // The button lies outside the scroll view, and a press on it need not take the focus
            // from a field. Without this the keyboard could stay up and cover the message that
            // follows.
            Keyboard.dismiss();
            form.submit();
          }}
        />
      )}
    </CardPanel>
  );
};

/**
 * flexGrow lets short content fill the scroll view, which gives justifyContent room to centre it;
 * longer content still grows past the edge and scrolls.
 */
const styles = StyleSheet.create({ centred: { flexGrow: 1, justifyContent: 'center' }, success: { fontSize: rf(15) } });
