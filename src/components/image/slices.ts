import type { Insets, NineSliceMetadata } from './NineSliceMetadata';

export type SlicedPictureProps = {
  source: number | string | { uri?: string };
  /** Parts of the picture, from 0 to 1. */
  cuts: Insets;
  /** How wide the borders are drawn; in parts of the element's height if it sets the size. */
  borders: Insets;
  isSizedByHeight: boolean;
};

/** Borders that meet or overlap leave one pixel between them, so that something can stretch. */
const apart = (first: number, second: number, length: number): [number, number] => {
  const share = Math.min(1, (length - 1) / (first + second || 1));
  return [first * share, second * share];
};

/**
 * Where a picture is cut, and how wide the cut borders are drawn; nothing for a picture that is scaled as a whole.
 * A picture that is all border from top to bottom (the face of a button) is as high as its element, and only gets longer.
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
