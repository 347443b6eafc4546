import { tabletPhone } from '#/theme/deviceChoice';
import { hp, wp } from '#/theme/responsiveSize';

/** The face has the shape of its pictures, and leaves room for the crown above and the podium below. */
export const FACE_WIDTH = Math.min(wp(tabletPhone(23, 17.5)), hp(36));
export const FACE_HEIGHT = FACE_WIDTH * 1.7;
export const DETAIL_WIDTH = wp(tabletPhone(45, 35));

/** A length on a card, in hundredths of the face's width. */
export const onCard = (hundredths: number) => (FACE_WIDTH * hundredths) / 100;
