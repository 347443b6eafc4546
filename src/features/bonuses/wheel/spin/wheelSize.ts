import { tabletPhone } from '#/theme/deviceChoice';
import { hp } from '#/theme/responsiveSize';

/** The side of the wheel's square. On phones it is larger than the screen is high. */
export const WHEEL_SIDE = hp(tabletPhone(90, 120));

/** The layers' pictures are 553 wide, of which 68 on each side lie outside the square: shadows and the pointer. */
export const PICTURE_SIDE = 553;
const OVERHANG = (-68 * WHEEL_SIDE) / (PICTURE_SIDE - 2 * 68);

export const wheelLayer = {
  position: 'absolute',
  top: OVERHANG,
  right: OVERHANG,
  bottom: OVERHANG,
  left: OVERHANG,
} as const;
