import { EditionPredicates } from '#/shared/editions';
import { palette } from '#/theme/palette';
import type { ColorStop, TextLook } from '#/theme/themeStyles';

const { common, secondary } = palette;
const { isKez, isPlix } = EditionPredicates;

/** The two colours of a heading: the upper half shows the first, then it blends into the second. */
export const gradientStops = ({ colorStop1, colorStop2 }: TextLook): [ColorStop, ColorStop] => {
  const first = colorStop1 ?? common[1];
  const second = colorStop2 ?? (isPlix ? secondary[10] : common[1]);
  return [
    { offset: 0.55, color: isKez ? common[1] : first },
    { offset: 1, color: isKez ? common[1] : second },
  ];
};
