import { Asset } from 'expo-asset';
import type { SlicedPictureProps } from './slices';

const SIDES = ['top', 'right', 'bottom', 'left'] as const;

const addressOf = (source: SlicedPictureProps['source']) => {
  if (typeof source === 'number') return Asset.fromModule(source).uri;
  return typeof source === 'string' ? source : source.uri;
};

/** Pixels for each point, if that is no whole number; `public/index.html` sets it, and `--to-points` with it. */
const PIXELS = 'var(--pixels-per-point, 1)';

/**
 * Fills its parent with a picture whose borders keep their size. The browser places the slices on whole points. Where
 * those are not whole pixels, hairlines would show between the slices: there the picture is laid out in pixels, in a layer
 * of its own, and scaled back to points.
 */
export const SlicedPicture = ({ source, cuts, borders, isSizedByHeight }: SlicedPictureProps) => {
  const [share, unit] = isSizedByHeight ? [100, 'cqh'] : [1, 'px'];
  const widths = SIDES.map((side) => `calc(${borders[side] * share}${unit} * ${PIXELS})`);
  return (
    <div style={{ position: 'absolute', inset: 0, containerType: 'size' }}>
      <div
        style={{
          width: `calc(100% * ${PIXELS})`,
          height: `calc(100% * ${PIXELS})`,
          transform: 'var(--to-points)',
          transformOrigin: '0 0',
          border: '0 solid',
          borderImageSource: `url("${addressOf(source)}")`,
          borderImageSlice: `${SIDES.map((side) => `${cuts[side] * 100}%`).join(' ')} fill`,
          borderImageWidth: widths.join(' '),
        }}
      />
    </div>
  );
};
