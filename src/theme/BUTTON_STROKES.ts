/*
 * Builds the table once, at import. The roles from PRIMARY to QUATERNARY pass a set of colours by
 * edition to `choose`, whereas QUINARY and the colour names take one palette stroke for every
 * edition.
 */
import { generateRender } from '#/shared/editions';
import { palette } from './palette';

const { stroke } = palette;
/**
 * Fixes the type argument without calling the function, so a role's colours are checked as
 * strings.
 */
const choose = generateRender<string>;

/** Outline colours of button labels, by the button's role or by name. */
export const BUTTON_STROKES = {
  PRIMARY: choose({ default: stroke[0], plix: stroke[6], vo: stroke[6] }),
  SECONDARY: choose({
    default: stroke[6],
    plix: stroke[0],
    vo: stroke[0],
    dmu: stroke[0],
    kez: stroke[8],
    quilborne: stroke[1],
  }),
  TERTIARY: choose({ default: stroke[4], quilborne: stroke[9] }),
  QUATERNARY: choose({ default: stroke[7], plix: stroke[3], quilborne: stroke[2] }),
  QUINARY: stroke[9],
  BLUE: stroke[1],
  YELLOW: stroke[2],
  AQUA: stroke[3],
  DISABLED: stroke[5],
  DANGER: stroke[7],
  PURPLE: stroke[8],
  VIOLET: stroke[9],
  GREEN: stroke[0],
  ORANGE: stroke[4],
  PINK: stroke[6],
} as const;
