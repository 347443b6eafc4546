import { Image } from 'expo-image';
import { boxAndFit, type PictureProps } from './pictureProps';

export type { PictureSource } from './pictureProps';

/** A picture, built in or from the network; those from the network are kept on the device. */
export const Picture = ({ resizeMode, style, ...rest }: PictureProps) => {
  const { box, fit } = boxAndFit({ resizeMode, style });
  return <Image {...rest} contentFit={fit} placeholderContentFit="fill" style={box} />;
};
