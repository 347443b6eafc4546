/*
 * Draws the shop's popup frame around its children, with a sale background and a countdown badge
 * when the content provides them. The height computed here also positions the exported close
 * button style, which the modal settings in Shop.tsx use, so the button follows the frame's
 * corner.
 */
import clock from '@edition/images/Clock_Icon_Glowing.png';
import defaultBackground from '@edition/images/Coin_Store_Assets/Default_Background.jpg';
import glowingContainer from '@edition/images/Coin_Store_Assets/Glowing_Container.png';
import framing from '@edition/images/Popup_framing.png';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TimeRemainingText } from '#/components/countdown/TimeRemainingText';
import { NineSliceImage } from '#/components/image/NineSliceImage';
import { shopFrameNineSlice } from '#/components/image/nineSliceRecords';
import { Picture } from '#/components/image/Picture';
import { RichText } from '#/components/text/RichText';
import { getText } from '#/services/texts/getText';
import { useAppSelector } from '#/state/store';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { hp, responsiveFontSize as rf } from '#/theme/responsiveSize';
import type { ShopContent } from './loadShop';

type Props = Pick<ShopContent, 'isSaleOn' | 'coinSale'> & { children: ReactNode };

/**
 * The close button's top is half the space left above and below the frame, less rf(16), and at
 * least 0. With a screen height of 400, a frame of 360 and rf(16) equal to 16, that gives 20 - 16
 * = 4. On a height of 300 with a frame of 270 it would be -1, so it becomes 0 and the button stays
 * on the screen.
 */
const HEIGHT = hp(tabletPhone(80, 90));
/** The padding of every popup's frame. */
const SIDE = 60;

/** On the frame's upper right corner. */
export const closeButtonStyle = {
  top: Math.max(0, (hp(100) - HEIGHT) / 2 - rf(16)),
  right: SIDE - rf(20),
  // Behind the promo dialog.
  zIndex: 100,
};

/**
 * The end date is a time in milliseconds, which loadShop works out from the seconds left when the
 * reply arrives. The badge itself depends on isSaleOn, not on this date.
 */
const SaleBadge = ({ endDate }: { endDate: number }) => (
  <View style={styles.badge} testID="shop-sale">
    <Picture source={glowingContainer} resizeMode="stretch" style={StyleSheet.absoluteFill} />
    <Picture source={clock} style={styles.clock} />
    <View>
      <RichText style={styles.badgeText}>{`${getText('SALE')}!`}</RichText>
      <TimeRemainingText until={endDate} hideOnFinish style={styles.badgeText} />
    </View>
  </View>
);

export const ShopFrame = ({ isSaleOn, coinSale: { backgroundImage, endDate }, children }: Props) => {
  const folder = useAppSelector(({ app }) => app.assetsUrls.promotionImagesUrl);
  // Stays true once set, until the frame is mounted again, so a picture that failed is not
  // requested on every render.
  const [bgLoadFailed, setBgLoadFailed] = useState(false);
  // A missing folder or file name, or an earlier load failure, makes this falsy, and the bundled
  // background is used instead.
  const saleBackground = !bgLoadFailed && folder && backgroundImage && `${folder}/${backgroundImage}`;
  // Later siblings are painted over earlier ones: the background, then the framing, then the
  // lists, and the sale badge last.
  return (
    <View style={styles.frame} testID="shop">
      <View style={styles.inside}>
        <Picture
          source={saleBackground || defaultBackground}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
          onError={() => setBgLoadFailed(true)}
        />
      </View>
      <NineSliceImage source={framing} ibw={shopFrameNineSlice} style={StyleSheet.absoluteFill} />
      {children}
      {isSaleOn && <SaleBadge endDate={endDate} />}
    </View>
  );
};

/**
 * The background is inset by 2 and clipped to rounded corners, so it does not stick out past the
 * framing picture.
 */
const styles = StyleSheet.create({
  frame: { width: '100%', height: HEIGHT, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: rf(8) },
  inside: { position: 'absolute', top: 2, left: 2, right: 2, bottom: 2, borderRadius: 7, overflow: 'hidden' },
  badge: {
    position: 'absolute',
    top: rf(tabletPhone(10, -8)),
    right: rf(22),
    width: rf(134),
    height: rf(60),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rf(4),
  },
  clock: { width: rf(26), height: rf(26) },
  badgeText: { color: palette.common[1], fontSize: rf(12), lineHeight: rf(14), fontWeight: '700', textAlign: 'center' },
});
