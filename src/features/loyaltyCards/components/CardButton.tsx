/*
 * Gives the shared button the look of the card popups. The defaults come first and the caller's
 * props are spread over them, so a given prop replaces the default of that name as a whole and is
 * not merged with it. A caller that passes its own `textStyle`, for example, loses the font size
 * set here and must bring one.
 */
import disabledButton from '@edition/images/RoundedRect_Disabled.png';
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '#/components/button/Button';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

/** The button of the card popups. Grey while disabled, unless `imageSource` is given. */
export const CardButton = (button: ComponentProps<typeof Button>) => (
  <Button
    imageSource={button.disabled ? disabledButton : primaryButton}
    textStroke={BUTTON_STROKES.PRIMARY}
    imageStyle={styles.face}
    textStyle={styles.label}
    containerStyle={styles.place}
    {...button}
  />
);

const styles = StyleSheet.create({
  face: { width: rf(tabletPhone(148, 116)), height: rf(tabletPhone(46, 36)) },
  label: { fontSize: rf(tabletPhone(18, 14)) },
  place: { alignSelf: 'center', marginTop: rf(3) },
});
