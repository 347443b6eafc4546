/*
 * Shows an offer's pictures as a looping carousel with a frame laid over it and dots below. The
 * carousel owns the movement: it reports where it comes to rest through `onSettle`, which sets
 * `activeIndex` and so the active dot, and a pressed dot only asks it to move through the ref. For
 * a limited offer, a bar with the offer's description lies over the pictures as well.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel, type CarouselHandle } from '#/components/carousel/Carousel';
import { CarouselDots } from '#/components/carousel/CarouselDots';
import { NineSliceImage } from '#/components/image/NineSliceImage';
import { offerFrameCardNineSlice } from '#/components/image/nineSliceRecords';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import type { OfferDetails } from '#/features/rewardCenter/api/types';
import { getOfferDescription, hasLimitedState } from '#/features/rewardCenter/cards/offerRules';
import { legible } from '#/features/rewardCenter/rewardLooks';
import { CdnImagePaths } from '#/services/assets/cdnImagePaths';
import type { AssetsMap } from '#/state/assetsPackage';
import { tabletPhone } from '#/theme/deviceChoice';
import { wp } from '#/theme/responsiveSize';
import { Dot } from './Dot';

type Props = { offerDetails: OfferDetails; rewardCenterAssets: AssetsMap };

/**
 * Serves as both width and height, so the slides are square; the rim and the bar's spacing derive
 * from it too.
 */
const carouselContentWidth = wp(tabletPhone(30, 25));
const PLACEHOLDER = `${CdnImagePaths.REWARD_CENTER_OFFERS_UI}default_reward_tile.jpg`;

/**
 * Kept outside the component so that it is the same function on each render.
 */
const drawDot = (isActive: boolean) => <Dot isActive={isActive} />;

/** An auto-playing carousel of the offer's pictures, in a frame. */
export const OfferDetailsCarousel = ({ offerDetails, rewardCenterAssets: assets }: Props) => {
  const { images, ribbontype, rewardname } = offerDetails;
  const carousel = useRef<CarouselHandle>(null);
  const [activeIndex, setActiveIndex] = useState(0);
  // The placeholder lies under the picture and shows until that has loaded. The address doubles as
  // the key, so the pictures of an offer have to differ.
  const slides = images.map((image) => (
    <View key={image} style={styles.fill}>
      <Picture source={PLACEHOLDER} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <Picture source={image} resizeMode="cover" style={StyleSheet.absoluteFill} />
    </View>
  ));

  // The overlay covers the slides, so it lets touches pass; otherwise it would block swiping. With
  // limits of 5 and 8 and 3 left, the bar reads the name and "3/5"; with 6 left, more than the
  // smaller limit, it reads the name alone.
  return (
    <View style={styles.column}>
      <View style={styles.framed}>
        <Carousel
          ref={carousel}
          slides={slides}
          slideWidth={carouselContentWidth}
          autoPlayMs={3000}
          loops
          canSwipe
          onSettle={setActiveIndex}
          style={styles.slides}
        />
        <View pointerEvents="none" style={styles.overSlides}>
          {assets.REWARD_CENTER_OFFER_FRAME_CARD && (
            <NineSliceImage
              source={assets.REWARD_CENTER_OFFER_FRAME_CARD}
              ibw={offerFrameCardNineSlice}
              style={StyleSheet.absoluteFill}
            />
          )}
          {hasLimitedState(ribbontype) && (
            <View style={styles.limited}>
              <Picture
                source={assets.REWARD_CENTER_OFFER_DETAILS_PURPLE_BAR}
                resizeMode="stretch"
                style={StyleSheet.absoluteFill}
              />
              <Picture source={assets.REWARD_CENTER_COINS_ICON} style={styles.icon} />
              <FontText weight={700} style={styles.count}>
                {getOfferDescription({ ...offerDetails, rewardName: rewardname })}
              </FontText>
            </View>
          )}
        </View>
      </View>
      <CarouselDots
        total={images.length}
        activeIndex={activeIndex}
        onPress={(index) => carousel.current?.snapToItem(index)}
        drawDot={drawDot}
      />
    </View>
  );
};

/**
 * At a slide width of 250 the rim is 10: the frame reaches that far beyond the pictures, and the
 * bar, with a margin of 20, starts 10 inside them.
 */
const RIM = carouselContentWidth * 0.04;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { justifyContent: 'center', marginLeft: wp(1) },
  framed: { padding: RIM },
  slides: { height: carouselContentWidth, borderRadius: RIM },
  overSlides: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' },
  limited: {
    margin: RIM * 2,
    padding: RIM,
    gap: RIM / 2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: wp(1.8), height: wp(1.8) },
  count: { flexShrink: 1, fontSize: legible(wp(1.4)), textAlign: 'center' },
});
