import { Asset } from 'expo-asset';
import type { SlicedPictureProps } from './slices';

const addressOf = (source: SlicedPictureProps['source']) => {
  if (typeof source === 'number') return Asset.fromModule(source).uri;
  return typeof source === 'string' ? source : source.uri;
};

/** Fills its parent with a picture whose borders keep their size. */
export const SlicedPicture = ({ source, cuts, borders }: SlicedPictureProps) => {
  const sides = ['top', 'right', 'bottom', 'left'] as const;
  return (
    <div
      style={{
        position: 'absolute',
        inset: 0,
        border: '0 solid',
        borderImageSource: `url("${addressOf(source)}")`,
        borderImageSlice: `${sides.map((side) => `${cuts[side] * 100}%`).join(' ')} fill`,
        borderImageWidth: sides.map((side) => `${borders[side]}px`).join(' '),
      }}
    />
  );
};
