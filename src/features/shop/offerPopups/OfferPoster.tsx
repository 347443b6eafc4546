import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture, type PictureSource } from '#/components/image/Picture';
import type { ModalOptions } from '#/services/navigation/modalComponent';
import { hp, wp } from '#/theme/responsiveSize';

/** The size for which the offers' pictures are drawn, in `tools/art/pictures/offers.ts`. */
const PICTURE = { width: 700, height: 390 };
const SCALE = Math.min(wp(92) / PICTURE.width, hp(98) / PICTURE.height);

/** Scales a length from the picture's design size to this screen. */
export const onPoster = (length: number) => length * SCALE;

const [WIDTH, HEIGHT] = [onPoster(PICTURE.width), onPoster(PICTURE.height)];

/** Modal options of an offer popup: no panel, and the close button on the picture's corner. */
export const posterOptions: ModalOptions = {
  hideDefaultBackground: true,
  disableDefaultPadding: true,
  AsModalProps: {
    animationType: 'slide',
    closeButtonStyle: { top: (hp(100) - HEIGHT) / 2 + onPoster(18), right: (wp(100) - WIDTH) / 2 - onPoster(4) },
  },
};

type Props = { source: PictureSource; testID: string; children: ReactNode };

/** An offer's picture, with its children stacked at the bottom. */
export const OfferPoster = ({ source, testID, children }: Props) => (
  <View style={styles.poster} testID={testID}>
    <Picture source={source} style={StyleSheet.absoluteFill} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  poster: {
    width: WIDTH,
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: onPoster(5),
    paddingBottom: onPoster(22),
  },
});
