import { palette } from '#/theme/palette';

/** The usual shadow under titles. */
export const titleShadow = {
  textShadowColor: palette.common[25],
  textShadowOffset: { width: 0, height: 0.6 },
  textShadowRadius: 2,
};
