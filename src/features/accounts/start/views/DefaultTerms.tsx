/*
 * Lays out the terms dialog: a failure notice, the consent text, two buttons that open the
 * documents, and a footer with the checkbox and the continue button. It holds no state. A press on
 * the checkbox calls setTerms, the new value of terms comes back through the props and opens the
 * continue button, and that one calls onSubmit.
 */
import privacyPolicyButton from '@edition/images/TermsAndConditions_Buttons/PrivacyPolicy.png';
import termsButton from '@edition/images/TermsAndConditions_Buttons/TermsConditions.png';
import { StyleSheet, View } from 'react-native';
import { PictureButton } from '#/components/button/PictureButton';
import { TermsModal } from '#/components/frames/TermsModal';
import { RichText } from '#/components/text/RichText';
import { clientName } from '#/features/accounts/clientName';
import { handleOpenUrl } from '#/services/links/handleOpenUrl';
import { getText } from '#/services/texts/getText';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { ConsentBox } from './ConsentBox';
import { ContinueButton } from './ContinueButton';
import { TermsError } from './TermsError';
import type { TermsProps } from './termsProps';

/** The terms as one sentence with the casino's name in it, and a button for each document. */
const consentText = () => {
  // Read once, because the name appears three times in the text.
  const client = clientName();
  // The parts are joined without a separator. The one space added here stands between the first
  // name and the terms title; any other space at a seam has to be part of the texts themselves.
  // The marketing text, for instance, follows directly after the full stop.
  return [
    getText('CONFIRM_TERMS_AGREE'),
    client,
    ' ',
    getText('TERMS_AND_CONDITIONS'),
    '.',
    getText('MARKETING_CONSENT'),
    client,
    getText('PRIVACY_POLICY_AGREE'),
    client,
  ].join('');
};

/**
 * A statement from the caller replaces the built sentence, and because of ?? even an empty one
 * does. When isRequired is set, closing is disabled and the close button hidden together, which
 * leaves the continue button as the way on.
 */
export const DefaultTerms = ({ statement, failure, isRequired, ...start }: TermsProps) => (
  <TermsModal
    isVisible={start.isVisible}
    closeModal={start.closeModal}
    title={getText('TERMS_AND_CONDITIONS_TITLE')}
    zIndex={101}
    disableClose={isRequired}
    hideCloseBtn={isRequired}
  >
    <View style={styles.body}>
      <TermsError failure={failure} />
      <RichText style={styles.text}>{statement ?? consentText()}</RichText>
      <View style={styles.documents}>
        <PictureButton
          source={termsButton}
          label={getText('TERMS_AND_CONDITIONS')}
          resizeMode="stretch"
          pictureStyle={styles.document}
          onPress={() => handleOpenUrl(start.termsAndConditionsUrl)}
        />
        <PictureButton
          source={privacyPolicyButton}
          label={getText('PRIVACY_POLICY')}
          resizeMode="stretch"
          pictureStyle={styles.document}
          onPress={() => handleOpenUrl(start.privacyPolicyUrl)}
        />
      </View>
    </View>
    <View style={styles.footer}>
      <ConsentBox isTicked={start.terms} onPress={start.setTerms} />
      <ContinueButton isOpen={start.terms} onPress={start.onSubmit} />
    </View>
  </TermsModal>
);

/**
 * The body takes 75% of the height and the footer grows into what is left. A document button gets
 * its width from its height: rf(60) on tablets gives about 320 units before scaling, rf(44) on
 * phones about 235.
 */
const styles = StyleSheet.create({
  body: { height: '75%', alignItems: 'center', justifyContent: 'space-evenly' },
  text: { fontSize: rf(tabletPhone(14, 12)), textAlign: 'center' },
  /** Stacked on tablets, which have the height for it. */
  documents: { flexDirection: tabletPhone('column', 'row'), justifyContent: 'center', gap: tabletPhone('8%', '4%') },
  document: { height: rf(tabletPhone(60, 44)), aspectRatio: 320 / 60 },
  footer: {
    width: '77%',
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'space-between',
    marginBottom: '2%',
  },
});
