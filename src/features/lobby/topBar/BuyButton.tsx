/*
 * Draws the top bar's buy button on a nine-slice backing, with looping animations over it. Two
 * independent conditions from the store shape it: a sale changes the label, pictures and text
 * stroke, and an offer adds a second button beside the first. Presses are handed to the parent as
 * a route name, so nothing is opened here.
 */
import backing from '@edition/images/TopBarIAP_Backing.png';
import deal from '@edition/images/Top_Bar_Assets/IAP_SplitPink.png';
import buyHalf from '@edition/images/Top_Bar_Assets/IAP_SplitGreen.png';
import saleHalf from '@edition/images/Top_Bar_Assets/IAP_SplitSale.png';
import buyWhole from '@edition/images/Top_Bar_Assets/IAP_Whole.png';
import saleWhole from '@edition/images/Top_Bar_Assets/IAP_WholeSale.png';
import { StyleSheet, View } from 'react-native';
import { ANIMATION_TYPE } from '#/components/animation/animations';
import { LottieAnimation } from '#/components/animation/LottieAnimation';
import { Button } from '#/components/button/Button';
import { TimeRemainingText } from '#/components/countdown/TimeRemainingText';
import { NineSliceImage } from '#/components/image/NineSliceImage';
import type { NineSliceMetadata } from '#/components/image/NineSliceMetadata';
import { LobbyLoop } from '#/features/lobby/LobbyLoop';
import { getText } from '#/services/texts/getText';
import { isEmpty } from '#/shared/objects';
import { type RouteName, Routes } from '#/shared/routes';
import { useAppSelector } from '#/state/store';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { SHINE } from './SHINE';

/**
 * The content insets keep the button faces inside the backing: of 172 by 52 they leave 136 by 40,
 * before scaling.
 */
const topBarBuyBackingNineSlice: NineSliceMetadata = {
  dimensions: { width: 172, height: 52 },
  optical: { top: 0, left: 15, right: 15, bottom: 10 },
  content: { top: 2, left: 18, right: 18, bottom: 10 },
};

type Props = {
  /**
   * Gets Routes.Shop from the main part and Routes.LimitedTimeOffer from the offer's part.
   */
  showModal: (routeName: RouteName) => void;
};

/** Opens the shop. During a limited-time offer, half of the button shows the offer and its countdown. */
export const BuyButton = ({ showModal }: Props) => {
  const theme = useThemeContext().NavigationBar;
  const isSale = useAppSelector(({ shopList }) => Boolean(shopList.saleAvailable));
  const offer = useAppSelector(({ consumables }) => consumables.ltoOffer);
  // This decides both the picture of the first button and whether the second exists, so the two
  // stay in step.
  const hasOffer = !isEmpty(offer);
  // Compensates for the theme's top margin, which assumes a taller button picture.
  const lifted = { marginBottom: Number(theme.FullBuyButton.marginTop ?? 0) / 2 + 1 };
  // Sale and offer can coincide: the sale picks the pair, and hasOffer then picks from it. With
  // both, saleHalf stands beside the deal picture; with neither, buyWhole fills the button.
  const [whole, half] = isSale ? [saleWhole, saleHalf] : [buyWhole, buyHalf];

  // The lifted style comes last in textStyle, so its marginBottom wins over the theme's. A theme
  // marginTop of 8 gives 8 / 2 + 1 = 5, and a missing one gives 1.
  return (
    <View style={styles.column}>
      <NineSliceImage
        source={backing}
        ibw={topBarBuyBackingNineSlice}
        style={theme.BuyButton}
        innerStyle={styles.faces}
      >
        <Button
          label={getText(isSale ? 'SALE' : 'BUY')}
          imageSource={hasOffer ? half : whole}
          imageStyle={styles.face}
          resizeMode="stretch"
          containerStyle={styles.part}
          textStroke={isSale ? BUTTON_STROKES.DANGER : BUTTON_STROKES.GREEN}
          textStyle={[theme.FullBuyButton, hasOffer && theme.SplittedLeftButton, lifted]}
          onPress={() => showModal(Routes.Shop)}
        />
        {hasOffer && (
          <Button
            label={getText('DEAL')}
            imageSource={deal}
            imageStyle={styles.face}
            resizeMode="stretch"
            containerStyle={styles.part}
            textStroke={BUTTON_STROKES.PINK}
            textStyle={theme.SplittedRightButtonText}
            onPress={() => showModal(Routes.LimitedTimeOffer)}
          >
            <TimeRemainingText until={offer?.endsAt} style={theme.SplittedRightButtonTimer} />
          </Button>
        )}
      </NineSliceImage>
      <LobbyLoop>
        <LottieAnimation
          animationType={ANIMATION_TYPE.BUY_BUTTON_ANIMATION}
          progress={SHINE.buyButton}
          containerStyle={theme.BuyButtonAnimation}
          animationStyle={styles.shine}
        />
        <LottieAnimation
          animationType={ANIMATION_TYPE.BUY_BUTTON_SPARKLE_ANIMATION}
          progress={SHINE.sparkle}
          animationStyle={styles.sparkle}
        />
      </LobbyLoop>
    </View>
  );
};

/**
 * Each part has flex 1 in a row, so a single button takes the full width and two take half each.
 * The faces are stretched to fill their part, whatever its proportions.
 */
const styles = StyleSheet.create({
  column: { width: '25%', height: '100%', top: wp(0.3), alignItems: 'center', zIndex: 1000 },
  faces: { flexDirection: 'row' },
  shine: { height: wp(5), paddingHorizontal: '20%' },
  sparkle: { height: wp(5) },
  part: { flex: 1 },
  face: { width: '100%', height: '100%' },
});
