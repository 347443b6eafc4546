import { fonts } from '@edition/fonts';
import { useFonts } from 'expo-font';

/** True once text can be drawn: with the edition's letters, or without them if a file is lost. */
export const useAppFonts = () => {
  const [areLoaded, error] = useFonts(fonts);
  return areLoaded || error !== null;
};
