import Light from '@expo-google-fonts/poppins/300Light/Poppins_300Light.ttf';
import LightItalic from '@expo-google-fonts/poppins/300Light_Italic/Poppins_300Light_Italic.ttf';
import Regular from '@expo-google-fonts/poppins/400Regular/Poppins_400Regular.ttf';
import RegularItalic from '@expo-google-fonts/poppins/400Regular_Italic/Poppins_400Regular_Italic.ttf';
import Medium from '@expo-google-fonts/poppins/500Medium/Poppins_500Medium.ttf';
import MediumItalic from '@expo-google-fonts/poppins/500Medium_Italic/Poppins_500Medium_Italic.ttf';
import SemiBold from '@expo-google-fonts/poppins/600SemiBold/Poppins_600SemiBold.ttf';
import SemiBoldItalic from '@expo-google-fonts/poppins/600SemiBold_Italic/Poppins_600SemiBold_Italic.ttf';
import Bold from '@expo-google-fonts/poppins/700Bold/Poppins_700Bold.ttf';
import BoldItalic from '@expo-google-fonts/poppins/700Bold_Italic/Poppins_700Bold_Italic.ttf';
import ExtraBold from '@expo-google-fonts/poppins/800ExtraBold/Poppins_800ExtraBold.ttf';
import ExtraBoldItalic from '@expo-google-fonts/poppins/800ExtraBold_Italic/Poppins_800ExtraBold_Italic.ttf';

/** A geometric typeface, keyed by the family names that styles use. */
export const fonts = {
  'Campton-300': Light,
  'Campton-300-italic': LightItalic,
  'Campton-400': Regular,
  'Campton-400-italic': RegularItalic,
  'Campton-500': Medium,
  'Campton-500-italic': MediumItalic,
  'Campton-600': SemiBold,
  'Campton-600-italic': SemiBoldItalic,
  'Campton-700': Bold,
  'Campton-700-italic': BoldItalic,
  'Campton-800': ExtraBold,
  'Campton-800-italic': ExtraBoldItalic,
  'Campton-Regular': Regular,
  'Campton-Regular-italic': RegularItalic,
  'Campton-bold': SemiBold,
};
