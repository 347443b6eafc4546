/*
 * Shows a fixed warning for a link that cannot be used: title, divider, symbol, explanation and an
 * OK button, spread down a column over a backing. The texts are looked up at each render and the
 * only input is onDismiss, which both the OK button and the close button call. Nothing is hidden
 * here, so the caller has to remove the component when onDismiss runs.
 */
import divider from '@edition/images/Purchase_Flow_Assets/Light_Divider.png';
import warning from '@edition/images/Purchase_Flow_Assets/Warning_Symbol.png';
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { CloseButton } from '#/components/frames/CloseButton';
import { ModalBacking } from '#/components/frames/ModalBacking';
import { Picture } from '#/components/image/Picture';
import { GradientText } from '#/components/text/GradientText';
import { RichText } from '#/components/text/RichText';
import { getText } from '#/services/texts/getText';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

/** Says that a bonus or promo link is used up or has expired. Fills its frame and has its own close button. */
export const InvalidLink = ({ onDismiss }: { onDismiss: () => unknown }) => (
  <View style={styles.frame}>
    <View style={styles.panel}>
      <ModalBacking />
      <View style={styles.column}>
        <View style={styles.heading}>
          <GradientText style={titleLook}>{getText('BONUS_LINK_MESSAGE_INVALID_TITLE')}</GradientText>
          <Picture source={divider} resizeMode="stretch" style={styles.divider} />
        </View>
        <Picture source={warning} style={styles.warning} />
        <RichText style={styles.description}>{getText('BONUS_LINK_MESSAGE_INVALID_DESCRIPTION')}</RichText>
        <Button
          label={getText('OK')}
          imageSource={primaryButton}
          containerStyle={styles.okBox}
          imageStyle={styles.ok}
          textStroke={BUTTON_STROKES.PRIMARY}
          onPress={() => void onDismiss()}
        />
      </View>
      <CloseButton isBackKey onPress={onDismiss} style={styles.close} />
    </View>
  </View>
);

/**
 * Declared below the component, as the styles are, which works because the component reads them
 * only when it renders, after the module has loaded.
 */
const titleLook = {
  fontSize: rf(18),
  fontWeight: '600',
  colorStop1: palette.common[1],
  colorStop2: palette.common[11],
} as const;

/**
 * Shared by the button's width, height and offsets, so that the overhang stays in proportion. It
 * must stand above the styles, which read it as soon as they are created.
 */
const CLOSE_SIZE = rf(tabletPhone(40, 45));

/**
 * The close button sticks out of the panel by a third of its size: at a size of 45 it is moved by
 * 15 up and to the right, into the frame's padding. It is placed against the panel, not the
 * shorter column. The OK box gets only a height, its width being three times that, and the button
 * image fills it.
 */
const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, paddingVertical: 40, paddingHorizontal: 60 },
  panel: { flex: 1, justifyContent: 'center' },
  close: { position: 'absolute', top: -CLOSE_SIZE / 3, right: -CLOSE_SIZE / 3, width: CLOSE_SIZE, height: CLOSE_SIZE },
  column: { height: '90%', alignItems: 'center', justifyContent: 'space-between' },
  heading: { width: '100%', alignItems: 'center' },
  divider: { width: '70%', height: rf(12) },
  warning: { width: '70%', height: '30%' },
  description: { width: '80%', fontSize: rf(13), fontWeight: '500', color: palette.common[1], textAlign: 'center' },
  okBox: { height: tabletPhone('16%', '20%'), aspectRatio: 3 },
  ok: { width: '100%', height: '100%' },
});
