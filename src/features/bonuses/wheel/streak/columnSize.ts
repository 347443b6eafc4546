import { tabletPhone } from '#/theme/deviceChoice';
import { wp } from '#/theme/responsiveSize';

export const COLUMN_WIDTH = wp(45);
export const BODY_WIDTH = COLUMN_WIDTH * tabletPhone(0.7, 0.53);

/** A length in the units of the column's pictures, in which its body is 201 wide. */
export const inColumn = (length: number) => (length * BODY_WIDTH) / 201;
