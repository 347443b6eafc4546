import { Image, type ImageContentFit, type ImageProps } from 'expo-image';
import { type ImageResizeMode, type ImageStyle, type StyleProp, StyleSheet } from 'react-native';

export type PictureSource = ImageProps['source'];

type Props = Omit<ImageProps, 'style' | 'contentFit' | 'resizeMode'> & {
  /** How the picture fits its box; else what the style says; else whole and undistorted. */
  resizeMode?: ImageResizeMode;
  style?: StyleProp<ImageStyle>;
};

const FITS: Partial<Record<string, ImageContentFit>> = {
  cover: 'cover',
  stretch: 'fill',
  fill: 'fill',
  center: 'none',
};

/** A picture, built in or from the network; those from the network are kept on the device. */
export const Picture = ({ resizeMode, style, ...rest }: Props) => {
  const { resizeMode: styledFit, objectFit, ...box } = StyleSheet.flatten(style) ?? {};
  const fit = resizeMode ?? styledFit ?? objectFit ?? 'contain';
  return <Image {...rest} contentFit={FITS[fit] ?? 'contain'} style={box} />;
};
