/*
 * Derives both the picture and the disabled state from isOpen, so the look and the behaviour of
 * the button can't drift apart. The owner of the tick decides when it opens; nothing is stored
 * here.
 */
import disabledButton from '@edition/images/RoundedRect_Disabled.png';
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import { StyleSheet } from 'react-native';
import { Button } from '#/components/button/Button';
import { getText } from '#/services/texts/getText';
import { TestIds } from '#/shared/testIds';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

/** The "Continue" button, enabled once the terms are accepted. */
export const ContinueButton = ({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) => (
  <Button
    testID={TestIds.TERMS_MODAL_BUTTON}
    imageSource={isOpen ? primaryButton : disabledButton}
    imageStyle={styles.face}
    label={getText('CONTINUE_BUTTON')}
    textStroke={BUTTON_STROKES.PRIMARY}
    disabled={!isOpen}
    onPress={onPress}
  />
);

/**
 * One size serves both pictures, so the button keeps its size when the box is ticked.
 */
const styles = StyleSheet.create({ face: { width: rf(135), height: rf(43) } });
