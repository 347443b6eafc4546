import type { FunctionComponent } from 'react';

/** The browser's SVG elements, which take the same props as those of react-native-svg. */
const element = (tag: string) => tag as unknown as FunctionComponent<Record<string, unknown>>;

export const Svg = element('svg');
export const Circle = element('circle');
export const Defs = element('defs');
export const G = element('g');
export const LinearGradient = element('linearGradient');
export const Mask = element('mask');
export const Path = element('path');
export const Rect = element('rect');
export const Stop = element('stop');
export const SvgImage = element('image');
export const SvgText = element('text');
export const Use = element('use');
