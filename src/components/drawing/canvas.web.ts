import type * as phones from 'react-native-svg';

/** A browser draws with its own elements, which take the same properties. */
export const Svg = 'svg' as unknown as typeof phones.Svg;
export const Defs = 'defs' as unknown as typeof phones.Defs;
export const G = 'g' as unknown as typeof phones.G;
export const LinearGradient = 'linearGradient' as unknown as typeof phones.LinearGradient;
export const Rect = 'rect' as unknown as typeof phones.Rect;
export const Stop = 'stop' as unknown as typeof phones.Stop;
export const SvgText = 'text' as unknown as typeof phones.Text;
export const Use = 'use' as unknown as typeof phones.Use;
