import Light from '@expo-google-fonts/open-sans/300Light/OpenSans_300Light.ttf';
import LightItalic from '@expo-google-fonts/open-sans/300Light_Italic/OpenSans_300Light_Italic.ttf';
import Regular from '@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf';
import RegularItalic from '@expo-google-fonts/open-sans/400Regular_Italic/OpenSans_400Regular_Italic.ttf';
import Medium from '@expo-google-fonts/open-sans/500Medium/OpenSans_500Medium.ttf';
import MediumItalic from '@expo-google-fonts/open-sans/500Medium_Italic/OpenSans_500Medium_Italic.ttf';
import SemiBold from '@expo-google-fonts/open-sans/600SemiBold/OpenSans_600SemiBold.ttf';
import SemiBoldItalic from '@expo-google-fonts/open-sans/600SemiBold_Italic/OpenSans_600SemiBold_Italic.ttf';
import Bold from '@expo-google-fonts/open-sans/700Bold/OpenSans_700Bold.ttf';
import BoldItalic from '@expo-google-fonts/open-sans/700Bold_Italic/OpenSans_700Bold_Italic.ttf';
import ExtraBold from '@expo-google-fonts/open-sans/800ExtraBold/OpenSans_800ExtraBold.ttf';
import ExtraBoldItalic from '@expo-google-fonts/open-sans/800ExtraBold_Italic/OpenSans_800ExtraBold_Italic.ttf';

/** The fonts of most editions. */
export const fonts = {
  'OpenSans-Light': Light,
  'OpenSans-LightItalic': LightItalic,
  'OpenSans-Regular': Regular,
  'OpenSans-Italic': RegularItalic,
  'OpenSans-Medium': Medium,
  'OpenSans-MediumItalic': MediumItalic,
  'OpenSans-SemiBold': SemiBold,
  'OpenSans-SemiBoldItalic': SemiBoldItalic,
  'OpenSans-Bold': Bold,
  'OpenSans-BoldItalic': BoldItalic,
  'OpenSans-ExtraBold': ExtraBold,
  'OpenSans-ExtraBoldItalic': ExtraBoldItalic,
  'OpenSans-RegularItalic': RegularItalic,
};
