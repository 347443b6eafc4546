/*
 * Shows a message panel in one of two layouts, chosen by which images the caller passes.
 * GenericMessage draws the backing, an optional title in capitals and at most one button, and
 * hands all its props to Body, which draws the message either as plain text or on a band beside
 * the coins. Both kinds of button end in the same dismiss function. The panel keeps no state of
 * its own, so it stays until the caller stops rendering it.
 */
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import { type ImageStyle, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '#/components/button/Button';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { ModalBacking } from '#/components/frames/ModalBacking';
import { Picture, type PictureSource } from '#/components/image/Picture';
import { GradientText } from '#/components/text/GradientText';
import { RichText } from '#/components/text/RichText';
import { getText } from '#/services/texts/getText';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

type ImageSpec = { src: PictureSource; style?: StyleProp<ImageStyle> };

export type GenericMessageProps = {
  title?: string;
  message?: string;
  /**
   * The result is discarded, so a promise returned here is not awaited. If it is absent, pressing
   * the button does nothing.
   */
  dismissModal?: () => unknown;
  /** For the promo layout: a band with the coins and the message, and an image-only button. */
  separatorImage?: ImageSpec;
  coinStackImage?: ImageSpec;
  /**
   * Takes the place of the OK button, and is shown even with hideOkButton. Its label is read out
   * by screen readers and falls back to the OK text.
   */
  buttonImage?: ImageSpec & { label?: string };
  hideOkButton?: boolean;
};

/**
 * The band needs both images: with a separator but no coins nothing is drawn, not even the
 * message.
 */
const Body = ({ message, separatorImage, coinStackImage }: GenericMessageProps) => {
  if (!separatorImage) return <RichText style={styles.message}>{message}</RichText>;
  if (!coinStackImage) return null;
  // The separator's style goes on the band, not on its picture: the picture fills the band from
  // behind, while the coins and the text set the layout in front. Coming second, the caller's
  // style overrides the band's own.
  return (
    <View style={[styles.band, separatorImage.style as StyleProp<ViewStyle>]}>
      <Picture source={separatorImage.src} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <Picture source={coinStackImage.src} style={coinStackImage.style} />
      <RichText style={[styles.message, styles.besideCoins]}>{message}</RichText>
    </View>
  );
};

/** A presentational panel with a title, a message and a button. The caller provides the frame. */
export const GenericMessage = (props: GenericMessageProps) => {
  const { title, buttonImage, hideOkButton } = props;
  const dismiss = () => void props.dismissModal?.();
  const ok = getText('OK').toUpperCase();
  return (
    <View style={styles.panel}>
      <ModalBacking />
      {Boolean(title) && (
        <GradientText textShadow style={titleLook}>
          {title?.toUpperCase()}
        </GradientText>
      )}
      <Body {...props} />
      {buttonImage && (
        <Pressable role="button" aria-label={buttonImage.label ?? ok} onPress={dismiss} style={dimWhenPressed()}>
          <Picture source={buttonImage.src} style={buttonImage.style} />
        </Pressable>
      )}
      {!buttonImage && !hideOkButton && (
        <Button
          label={ok}
          imageSource={primaryButton}
          resizeMode="stretch"
          imageStyle={styles.ok}
          textStyle={styles.okLabel}
          textStroke={BUTTON_STROKES.PRIMARY}
          onPress={dismiss}
        />
      )}
    </View>
  );
};

/** Moves the close button of the caller's frame to the panel's corner. */
export const messageCloseButton: ViewStyle = {
  ...tabletPhone({ top: '5%', right: '15%' }, { top: rf(8), right: rf(82) }),
  zIndex: 102,
};

/**
 * The "as const" keeps fontWeight as the literal '500'; widened to string it would not fit the
 * type of a text style.
 */
const titleLook = {
  fontSize: rf(28),
  fontWeight: '500',
  colorStop1: palette.common[1],
  colorStop2: palette.common[11],
} as const;

/**
 * Worked out once when the module loads, so these sizes do not follow a later change of the
 * window.
 */
const styles = StyleSheet.create({
  panel: {
    width: tabletPhone('70%', '80%'),
    height: tabletPhone('90%', '105%'),
    paddingTop: 15,
    paddingHorizontal: rf(16),
    alignItems: 'center',
    justifyContent: 'space-evenly',
  },
  band: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  message: { fontSize: rf(tabletPhone(16, 14)), textAlign: 'center' },
  besideCoins: { flexShrink: 1, marginHorizontal: 10 },
  ok: { width: rf(140), height: rf(40) },
  okLabel: { fontSize: rf(20), fontWeight: '600', color: palette.common[1] },
});
