/*
 * Constant measurements of pictures, from which slices works out where to cut and how wide to draw
 * the borders. It reads only dimensions and nine, and both must be in the same unit because it
 * divides one by the other. A record whose nine is absent or all zeros is not sliced.
 */
import type { Insets, NineSliceMetadata } from './NineSliceMetadata';

/**
 * The order is top, left, right, bottom, not the clockwise order of CSS: insets(28, 40, 40, 3) has
 * 3 at the bottom.
 */
const insets = (top: number, left: number, right: number, bottom: number): Insets => ({ top, left, right, bottom });
/**
 * Several records share this object and HAIRLINE, so changing either in place would alter them
 * all.
 */
const NONE = insets(0, 0, 0, 0);
const HAIRLINE = insets(1, 1, 1, 1);

export const closeButtonNineSlice: NineSliceMetadata = { dimensions: { width: 180, height: 56 }, optical: NONE };

export const fullModalHeaderNineSlice: NineSliceMetadata = {
  dimensions: { width: 900, height: 57 },
  optical: HAIRLINE,
  nine: insets(28, 40, 40, 3),
};

/**
 * Left and right add up to 80 on a width of 40, so slices shrinks each to 19.5 and keeps one unit
 * to stretch.
 */
export const modalBackingNineSlice: NineSliceMetadata = {
  dimensions: { width: 40, height: 96 },
  optical: HAIRLINE,
  nine: insets(40, 40, 40, 40),
};

export const vipDividerGlowsNineSlice: NineSliceMetadata = {
  dimensions: { width: 143, height: 71 },
  optical: NONE,
  nine: insets(3, 0, 0, 0),
  content: insets(3, 0, 0, 0),
};

export const shopFrameNineSlice: NineSliceMetadata = {
  dimensions: { width: 34, height: 34 },
  optical: NONE,
  nine: insets(9, 9, 9, 9),
};

export const tileBackerNineSlice: NineSliceMetadata = {
  dimensions: { width: 49, height: 49 },
  optical: insets(4, 7, 7, 11),
  nine: insets(12, 16, 16, 19),
  content: insets(6, 9, 9, 13),
};

export const checkboxNineSlice: NineSliceMetadata = { dimensions: { width: 14, height: 14 }, optical: NONE };

/**
 * Top and bottom make 60 on a height of 38, so slices sizes these borders by the element's height.
 */
export const roundedRectNineSlice: NineSliceMetadata = {
  dimensions: { width: 121, height: 38 },
  optical: insets(0, 0, 1, 1),
  nine: insets(26, 28, 28, 34),
};

/** The same button backgrounds, scaled without slicing. */
export const roundedRectWideNineSlice: NineSliceMetadata = {
  dimensions: { width: 194, height: 60 },
  optical: insets(0, 0, 1, 1),
};

export const lightDividerNineSlice: NineSliceMetadata = {
  dimensions: { width: 712, height: 243 },
  optical: HAIRLINE,
  nine: insets(28, 20, 20, 28),
};

export const loadingBarInsetNineSlice: NineSliceMetadata = {
  dimensions: { width: 333, height: 101 },
  optical: NONE,
  nine: HAIRLINE,
};

export const loadingBarFillNineSlice: NineSliceMetadata = {
  dimensions: { width: 141, height: 96 },
  optical: NONE,
  nine: NONE,
};

export const offerFrameCardNineSlice: NineSliceMetadata = {
  dimensions: { width: 146, height: 146 },
  optical: insets(2, 5, 5, 7),
  nine: NONE,
  content: insets(53, 53, 53, 53),
};

export const profileCardNineSlice: NineSliceMetadata = {
  dimensions: { width: 92, height: 100 },
  optical: HAIRLINE,
  nine: insets(180, 180, 180, 180),
  content: insets(12, 1, 1, 28),
};
