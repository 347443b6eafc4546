import { fonts } from '@edition/fonts';
import { useFonts } from 'expo-font';

/** True once text can render: the edition's fonts have loaded, or loading has failed. */
export const useAppFonts = () => {
  const [areLoaded, error] = useFonts(fonts);
  return areLoaded || error !== null;
};
