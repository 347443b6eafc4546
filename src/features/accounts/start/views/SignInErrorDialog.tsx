/*
 * Shows a sign-in failure as a modal with a scrollable message and a single button. The caller
 * owns the error: visibility follows the prop, while the texts and the button's style come from a
 * copy held in state. That copy is replaced by each new error but not by undefined, so the dialog
 * does not go blank once the prop is cleared.
 */
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { TermsModal } from '#/components/frames/TermsModal';
import { RichText } from '#/components/text/RichText';
import type { StartError } from '#/features/accounts/start/useStartErrors';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';

type Props = { error: StartError | undefined; onAnswer: () => void; onClose: () => void };

export const SignInErrorDialog = ({ error, onAnswer, onClose }: Props) => {
  const theme = useThemeContext().Start;
  /** Keeps the last error visible while the dialog slides out. */
  const [last, setLast] = useState(error);
  // Set while rendering rather than in an effect, so React renders again with the new error before
  // it shows the old one. The comparison ends the loop, because after the update both are the same
  // object.
  if (error && error !== last) setLast(error);

  // A type without an entry, or no error yet, gives undefined, and the button then takes the
  // social error style.
  const textStyle = {
    REFUSED: theme.ContactUsButtonTextStyle,
    COUNTRY_BLOCKED: theme.GeoBlockErrorText,
  }[last?.type as string];
  return (
    <TermsModal
      isVisible={error !== undefined}
      closeModal={onClose}
      title={last?.title}
      zIndex={101}
      disableClose
      unable
    >
      <View style={styles.body}>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.message}>
          <RichText style={styles.text}>{last?.message}</RichText>
        </ScrollView>
        <Button
          imageSource={primaryButton}
          label={last?.button}
          textStyle={textStyle ?? theme.SocialErrorText}
          textStroke={BUTTON_STROKES.PRIMARY}
          onPress={onAnswer}
        />
      </View>
    </TermsModal>
  );
};

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', paddingTop: tabletPhone('5%', '3%'), paddingBottom: '5%' },
  /** The message's padding is a share of this width: a shorter box would break a short message into two lines. */
  scroll: { alignSelf: 'stretch' },
  message: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: '10%' },
  text: { fontSize: rf(16), textAlign: 'center' },
});
