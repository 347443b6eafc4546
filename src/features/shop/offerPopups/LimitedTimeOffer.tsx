/*
 * Draws the limited-time offer on its poster and leaves the purchase to a hook, which supplies
 * both the offer and the buy action. While there is no offer, the amounts plate is left out but
 * the buy button stays. The modal options are attached to the component itself.
 */
import picture from '@edition/images/LTO_Promo_Image/LTO_Promo_Image.png';
import pinkButton from '@edition/images/Pink_Button.png';
import secondaryButton from '@edition/images/RoundedRect_Secondary.png';
import { Button } from '#/components/button/Button';
import type { ModalComponent } from '#/services/navigation/modalComponent';
import { formatPrice } from '#/services/texts/formatPrice';
import { getText } from '#/services/texts/getText';
import { generateRender } from '#/shared/editions';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { useThemeContext } from '#/theme/ThemeContext';
import { OfferAmounts } from './OfferAmounts';
import { OfferPoster, onPoster, posterOptions } from './OfferPoster';
import { useLimitedTimeOffer } from './useLimitedTimeOffer';

/**
 * The chosen entry is spread into `Button`, so its keys must be named like the button's props.
 */
const BUY_BUTTON = generateRender({
  default: { imageSource: pinkButton, textStroke: BUTTON_STROKES.PINK as string },
  plix: { imageSource: secondaryButton, textStroke: BUTTON_STROKES.GREEN },
});
/**
 * Scaled by the same factor as the poster, so the button keeps its proportion to the picture: at a
 * scale of 0.5 it measures 86 by 27.
 */
const buttonSize = { width: onPoster(172), height: onPoster(54) };

const LimitedTimeOfferView = () => {
  const theme = useThemeContext().LimitedTimeOffer;
  const { offer, buy } = useLimitedTimeOffer();
  return (
    <OfferPoster source={picture} testID="limited-time-offer">
      {offer && <OfferAmounts offer={offer} banner={`${getText('ONLY')} ${formatPrice(offer.price, ' ')}`} />}
      <Button
        label={getText('BUY')}
        {...BUY_BUTTON}
        imageStyle={buttonSize}
        textStyle={theme.BuyButtonTextStyle}
        isDebounce
        onPress={buy}
      />
    </OfferPoster>
  );
};

/** The limited-time offer popup. It closes by itself when the offer runs out or is bought. */
export const LimitedTimeOffer: ModalComponent = Object.assign(LimitedTimeOfferView, posterOptions);
