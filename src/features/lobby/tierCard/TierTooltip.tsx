/*
 * Draws the loyalty card's tooltip from a record in the store, with its arrow pointing at the
 * middle of the card. The button first closes the tooltip and then runs the record's handler.
 * Nothing is drawn for a record with neither title nor label.
 */
import primary from '@edition/images/RoundedRect_Primary.png';
import secondary from '@edition/images/RoundedRect_Secondary.png';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { FontText } from '#/components/text/FontText';
import { Tooltip } from '#/components/tooltip/Tooltip';
import type { TooltipDetails } from '#/components/tooltip/types';
import { generateRender } from '#/shared/editions';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';

const face = generateRender({ default: secondary, quilborne: primary });

/** From the screen's right edge to the middle of the card, in percent of its width. */
const CARD_MIDDLE = 11.6;
/**
 * In points, unlike CARD_MIDDLE, so it is subtracted after the conversion by wp.
 */
const HALF_ARROW = 20;

/** The tooltip under the loyalty card: its benefit, and a button to use it. */
export const TierTooltip = ({ title, tooltipButtonLabel, tooltipClickHandler, changeTooltipType }: TooltipDetails) => {
  const theme = useThemeContext().TierTooltip;
  if (!title && !tooltipButtonLabel) return null;
  // The arrow is placed from the box's right edge, so the box's own distance from the screen edge
  // comes off first. With a theme value of "2%", parseFloat gives 2, toCard is 9.6, and the
  // arrow's right is wp(9.6) - 20. The theme has to give this value in percent.
  const toCard = CARD_MIDDLE - parseFloat(theme.TooltipContainer.right as string);
  const onPress = () => {
    changeTooltipType?.();
    tooltipClickHandler?.();
  };
  return (
    <Tooltip containerStyle={theme.TooltipContainer} tipStyle={{ ...theme.ArrowTip, right: wp(toCard) - HALF_ARROW }}>
      <View style={[styles.content, theme.ContentWrapper]}>
        <FontText style={[tooltipButtonLabel ? styles.half : styles.whole, theme.Text]}>{title}</FontText>
        {tooltipButtonLabel && (
          <View style={theme.ButtonHolder}>
            <Button
              label={tooltipButtonLabel}
              imageSource={face}
              imageStyle={styles.button}
              textStyle={styles.label}
              textStroke={BUTTON_STROKES.SECONDARY}
              onPress={onPress}
            />
          </View>
        )}
      </View>
    </Tooltip>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  half: { width: '50%' },
  whole: { width: '100%' },
  button: { width: rf(100), height: rf(30) },
  label: { fontSize: rf(12) },
});
