import { palette } from '#/theme/palette';

const { common, primary } = palette;

/** Form colours, chosen for the editions' dark panels. */
export const formColors = {
  text: common[1],
  hint: common[14],
  link: primary[11],
  /** The caret, selections, and a switch that is on. */
  active: primary[11],
  notice: common[26],
  /** Behind an address's suggestions. */
  list: common[26],
  chosen: common[33],
} as const;
