import { Asset } from 'expo-asset';
import type { SlicedPictureProps } from './slices';

const SIDES = ['top', 'right', 'bottom', 'left'] as const;

const addressOf = (source: SlicedPictureProps['source']) => {
  if (typeof source === 'number') return Asset.fromModule(source).uri;
  return typeof source === 'string' ? source : source.uri;
};

/** Fills its parent with a picture whose borders keep their size. */
export const SlicedPicture = ({ source, cuts, borders, isSizedByHeight }: SlicedPictureProps) => {
  const widths = SIDES.map((side) => (isSizedByHeight ? `${borders[side] * 100}cqh` : `${borders[side]}px`));
  return (
    <div style={{ position: 'absolute', inset: 0, containerType: 'size' }}>
      <div
        style={{
          height: '100%',
          border: '0 solid',
          borderImageSource: `url("${addressOf(source)}")`,
          borderImageSlice: `${SIDES.map((side) => `${cuts[side] * 100}%`).join(' ')} fill`,
          borderImageWidth: widths.join(' '),
        }}
      />
    </div>
  );
};
