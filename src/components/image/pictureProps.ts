import type { ImageContentFit } from 'expo-image';
import { type ImageResizeMode, type ImageStyle, type StyleProp, StyleSheet } from 'react-native';

/** A bundled picture or a URL. */
export type PictureSource = number | string | { uri?: string } | null | undefined;

export type PictureProps = {
  source?: PictureSource;
  /** How the picture fits its box. Defaults to the style's value, then to "contain". */
  resizeMode?: ImageResizeMode;
  style?: StyleProp<ImageStyle>;
  /** Alignment of a picture that does not fill its box; centred by default. */
  contentPosition?: 'top' | 'bottom' | 'left' | 'right';
  /** Fills the box until the source has loaded, and stays if it fails. */
  placeholder?: PictureSource;
  blurRadius?: number;
  /** False keeps the full resolution on phones. */
  allowDownscaling?: boolean;
  alt?: string;
  testID?: string;
  onLoad?: (event: { source: { width: number; height: number } }) => void;
  onError?: () => void;
};

const FITS: Partial<Record<string, ImageContentFit>> = {
  cover: 'cover',
  stretch: 'fill',
  fill: 'fill',
  center: 'none',
};

/** Splits a picture's style into the style of its box and how the picture fits that box. */
export const boxAndFit = ({ resizeMode, style }: Pick<PictureProps, 'resizeMode' | 'style'>) => {
  const { resizeMode: styledFit, objectFit, ...box } = StyleSheet.flatten(style) ?? {};
  return { box, fit: FITS[resizeMode ?? styledFit ?? objectFit ?? 'contain'] ?? 'contain' };
};
