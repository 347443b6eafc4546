/*
 * Shows the terms dialog with its texts in a scrolling area and the continue button fixed below
 * it. The consent sentence is the label of the checkbox, and links within the texts open the
 * documents. All state comes from the props: the checkbox calls setTerms, and the updated terms
 * value enables the button that calls onSubmit.
 */
import { StyleSheet, View } from 'react-native';
import { TermsModal } from '#/components/frames/TermsModal';
import { ScrollViewWithCustomBar } from '#/components/scroll/ScrollViewWithCustomBar';
import { RichText } from '#/components/text/RichText';
import { handleOpenUrl } from '#/services/links/handleOpenUrl';
import { getText } from '#/services/texts/getText';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { ConsentBox } from './ConsentBox';
import { ContinueButton } from './ContinueButton';
import { TermsError } from './TermsError';
import type { TermsProps } from './termsProps';

/** The terms in full sentences, with what the operator does with a player's data. */
export const PlixUpdateTerms = ({
  isVisible,
  closeModal,
  terms,
  setTerms,
  onSubmit,
  termsAndConditionsUrl,
  privacyPolicyUrl,
  failure,
  isRequired,
}: TermsProps) => {
  // Used twice in the text below. A React element is just a description, so the same one can stand
  // in several places.
  const privacyPolicy = (
    <RichText style={styles.link} onPress={() => handleOpenUrl(privacyPolicyUrl)}>
      {getText('PRIVACY_POLICY')}
    </RichText>
  );
  // The children given to ConsentBox take the place of its standard label. Spaces next to a link
  // are written inside template strings, since JSX drops them at the end of a line. Where none is
  // written, as between the terms link and CONSENT_TO_MARKETING or before PRIVACY_POLICY_PART_ONE,
  // the text has to bring its own. The continue button is outside the scroll view, so it stays in
  // view while the player reads.
  return (
    <TermsModal
      isVisible={isVisible}
      closeModal={closeModal}
      title={getText('TERMS_AND_CONDITIONS_TITLE')}
      zIndex={101}
      disableClose={isRequired}
      hideCloseBtn={isRequired}
    >
      <View style={styles.body}>
        <TermsError failure={failure} />
        <ScrollViewWithCustomBar contentContainerStyle={styles.content}>
          <ConsentBox isTicked={terms} onPress={setTerms}>
            <RichText style={[styles.text, styles.consent]}>
              {`${getText('AGE_AGREEMENT')} `}
              <RichText style={styles.link} onPress={() => handleOpenUrl(termsAndConditionsUrl)}>
                {getText('TERMS_AND_CONDITIONS')}
              </RichText>
              {getText('CONSENT_TO_MARKETING')}
            </RichText>
          </ConsentBox>
          <RichText style={styles.title}>{getText('PRIVACY_COLLECTION_TITLE')}</RichText>
          <RichText style={styles.text}>
            {`${getText('PRIVACY_COLLECTION_BODY')} `}
            {privacyPolicy}
            {`${getText('PRIVACY_POLICY_PART_ONE')} `}
            {privacyPolicy}
            {` ${getText('PRIVACY_POLICY_PART_TWO')}`}
          </RichText>
        </ScrollViewWithCustomBar>
      </View>
      <View style={styles.footer}>
        <ContinueButton isOpen={terms} onPress={onSubmit} />
      </View>
    </TermsModal>
  );
};

/**
 * Body and footer share the height as 75% and 25%, so a change to one needs the opposite change to
 * the other. The consent text may shrink, which makes it wrap beside the checkbox instead of
 * running past the edge.
 */
const styles = StyleSheet.create({
  body: { height: '75%' },
  /** Leaves space for the scroll bar. */
  content: { paddingRight: rf(14) },
  text: { fontSize: rf(12) },
  consent: { flexShrink: 1 },
  title: { fontSize: rf(12), fontWeight: '700', marginVertical: rf(6) },
  link: { fontSize: rf(12), textDecorationLine: 'underline' },
  footer: { height: '25%', alignItems: 'center', justifyContent: 'center' },
});
