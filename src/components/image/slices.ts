import type { Insets, NineSliceMetadata } from './NineSliceMetadata';

export type SlicedPictureProps = {
  source: number | string | { uri?: string };
  /** Where the picture is cut, as fractions of its size. */
  cuts: Insets;
  /** Rendered border widths; fractions of the element's height with `isSizedByHeight`. */
  borders: Insets;
  isSizedByHeight: boolean;
};

/** Shrinks borders that meet or overlap, to leave one stretchable pixel between them. */
const apart = (first: number, second: number, length: number): [number, number] => {
  const share = Math.min(1, (length - 1) / (first + second || 1));
  return [first * share, second * share];
};

/**
 * Computes a picture's cuts and rendered border widths; undefined for a picture that is not sliced. A picture whose top
 * and bottom borders cover its height (a button) scales with the element's height and stretches only horizontally.
 */
export const slices = (
  { dimensions: { width, height }, nine }: NineSliceMetadata,
  scale: number,
  widthScale: number,
): Omit<SlicedPictureProps, 'source'> | undefined => {
  if (!nine || !(nine.top || nine.left || nine.right || nine.bottom)) return undefined;
  const [top, bottom] = apart(nine.top, nine.bottom, height);
  const [left, right] = apart(nine.left, nine.right, width);
  const isSizedByHeight = nine.top + nine.bottom >= height;
  const unit = isSizedByHeight ? 1 / height : scale;
  return {
    cuts: { top: top / height, bottom: bottom / height, left: left / width, right: right / width },
    borders: {
      top: top * unit,
      bottom: bottom * unit,
      left: left * unit * widthScale,
      right: right * unit * widthScale,
    },
    isSizedByHeight,
  };
};
