import type { FunctionComponent } from 'react';

/** A browser draws with its own elements, which take the same properties as those of phones. */
const element = (tag: string) => tag as unknown as FunctionComponent<Record<string, unknown>>;

export const Svg = element('svg');
export const Defs = element('defs');
export const G = element('g');
export const LinearGradient = element('linearGradient');
export const Rect = element('rect');
export const Stop = element('stop');
export const SvgText = element('text');
export const Use = element('use');
