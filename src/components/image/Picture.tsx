import { Image } from 'expo-image';
import { boxAndFit, type PictureProps } from './pictureProps';

export type { PictureSource } from './pictureProps';

/** A bundled or remote picture. Remote ones are cached on the device. */
export const Picture = ({ resizeMode, style, ...rest }: PictureProps) => {
  const { box, fit } = boxAndFit({ resizeMode, style });
  return <Image {...rest} contentFit={fit} placeholderContentFit="fill" style={box} />;
};
