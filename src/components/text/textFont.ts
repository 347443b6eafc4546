import { type StyleProp, StyleSheet } from 'react-native';
import type { TextLook } from '#/theme/themeStyles';

const NAMED_WEIGHTS: Record<string, number> = {
  normal: 400,
  initial: 400,
  inherit: 400,
  bolder: 400,
  lighter: 400,
  bold: 600,
};

/** Extracts weight and slant from a style. They select the font file; left in, a browser would add faux bold. */
export const textFont = (style: StyleProp<TextLook>) => {
  const { fontWeight, fontStyle, ...look } = StyleSheet.flatten(style) ?? {};
  return {
    weight: fontWeight && (NAMED_WEIGHTS[fontWeight] ?? Number.parseInt(String(fontWeight), 10)),
    italic: fontStyle === 'italic',
    look,
  };
};
