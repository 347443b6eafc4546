/*
 * Asks the player for a rating, with three answers: no thanks, later, or rate now. What each
 * answer does lies in the rating hook, which is given the dismiss callback; this component only
 * lays out the controls and connects them. The edition picks the header, the middle button and the
 * look of the two side buttons.
 */
import rateNowButton from '@edition/images/Rate_Now_Button.png';
import blueButton from '@edition/images/RoundedRect_Blue.png';
import disabledButton from '@edition/images/RoundedRect_Disabled.png';
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import secondaryButton from '@edition/images/RoundedRect_Secondary.png';
import tertiaryButton from '@edition/images/RoundedRect_Tertiary.png';
import stars from '@edition/images/Stars_Graphic.png';
import { Pressable, StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Picture } from '#/components/image/Picture';
import type { ModalComponent, ModalProps } from '#/services/navigation/modalComponent';
import { getText } from '#/services/texts/getText';
import { generateRender } from '#/shared/editions';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { RateHeader } from './RateHeader';
import { useRating } from './useRating';

/**
 * Shared by the generic middle button and by the side buttons of some editions.
 */
const primary = { imageSource: primaryButton, textStroke: BUTTON_STROKES.PRIMARY };

/** Image and stroke of the two buttons beside "rate now". */
const sideFace = generateRender({
  default: { imageSource: blueButton, textStroke: BUTTON_STROKES.BLUE as string },
  kez: { imageSource: secondaryButton, textStroke: BUTTON_STROKES.PURPLE },
  dmu: { imageSource: tertiaryButton, textStroke: BUTTON_STROKES.TERTIARY },
  plix: primary,
  vo: primary,
  quilborne: { imageSource: disabledButton, textStroke: BUTTON_STROKES.DISABLED },
});

/**
 * The picture is the whole button and no text is rendered, so the label is needed for screen
 * readers and for finding it by name.
 */
const OldRateUsButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable role="button" aria-label={getText('RATE_NOW')} onPress={onPress} style={dimWhenPressed()}>
    <Picture source={rateNowButton} style={styles.oldButton} />
  </Pressable>
);

const GenericRateUsButton = ({ onPress }: { onPress: () => void }) => (
  <Button
    {...primary}
    label={getText('RATE_NOW')}
    imageStyle={styles.genericButton}
    textStyle={styles.genericLabel}
    onPress={onPress}
  />
);

/**
 * Both variants take just onPress, so the row below can use either without knowing the edition.
 */
const RateNowButton = generateRender({ default: OldRateUsButton, quilborne: GenericRateUsButton });

const Question = ({ dismissModal }: ModalProps) => {
  const theme = useThemeContext().RateUs;
  const { noThanks, later, rateNow } = useRating(dismissModal);
  // Common to both side buttons, which then differ only in label and handler. Image and stroke
  // come as a pair from the edition's face.
  const side = {
    ...sideFace,
    containerStyle: styles.sideBox,
    imageStyle: styles.sideButton,
    textStyle: styles.sideLabel,
  };
  // The stars lie outside the normal flow and come before the buttons, so where the two overlap
  // the buttons are drawn on top and get the press. Stars and middle button share one handler and
  // must keep doing the same.
  return (
    <View style={styles.content}>
      <RateHeader title={getText('DO_YOU_LIKE_OUR_GAME')} subtitle={getText('PLEASE_RATE_US')} />
      <Pressable
        role="button"
        aria-label="Five stars"
        onPress={rateNow}
        style={dimWhenPressed([styles.stars, theme.RateImageContainer])}
      >
        <Picture source={stars} style={theme.RateImage} />
      </Pressable>
      <View style={theme.ButtonsWrapper}>
        <Button {...side} label={getText('NO_THANKS_BUTTON')} onPress={noThanks} />
        <RateNowButton onPress={rateNow} />
        <Button {...side} label={getText('LATER_BUTTON')} onPress={later} />
      </View>
    </View>
  );
};

/** Asks for a rating in the device's store. */
export const RateUs: ModalComponent = Object.assign(Question, { AsModalProps: { animationType: 'slide' } as const });

/**
 * Widths in the button row add up, so check the sum when changing one. A side button takes 21 plus
 * a margin of 1.5 on either side, which is 24. The picture button's width follows from its height:
 * 12 times 2.6 is 31.2 on tablets, 10 times 2.6 is 26 on phones. The row thus needs about 79 and
 * 74 units. The absolute stars take no part in the space-between of the content.
 */
const styles = StyleSheet.create({
  content: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'space-between' },
  stars: { position: 'absolute' },
  oldButton: { height: wp(tabletPhone(12, 10)), aspectRatio: 2.6 },
  genericButton: { width: wp(28), height: wp(8.7), marginBottom: wp(tabletPhone(1.6, 0.3)) },
  genericLabel: { fontSize: rf(24) },
  sideBox: { marginHorizontal: wp(1.5), marginBottom: wp(tabletPhone(2.5, 1.2)) },
  sideButton: { width: wp(21), height: wp(7) },
  sideLabel: { fontSize: rf(15) },
});
