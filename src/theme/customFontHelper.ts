import { generateRender } from '#/shared/editions';

const OPEN_SANS: Record<string, string> = {
  300: 'Light',
  500: 'Medium',
  600: 'SemiBold',
  700: 'Bold',
  800: 'ExtraBold',
};

const openSans = (weight: string | number, italic: boolean) => {
  if (italic && String(weight) === '400') return 'OpenSans-Italic';
  return `OpenSans-${OPEN_SANS[weight] ?? 'Regular'}${italic ? 'Italic' : ''}`;
};

const campton = (weight: string | number, italic: boolean) => `Campton-${weight || '400'}${italic ? '-italic' : ''}`;

const fontFamily = generateRender({ default: openSans, dmu: campton, plix: campton });

/** The edition's font in a weight and slant. Both are part of the family name, so do not also set `fontWeight`. */
export const customFontHelper = (weight: string | number = 'Regular', italic = false) => ({
  fontFamily: fontFamily(weight, italic),
});
