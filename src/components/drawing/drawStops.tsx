import type { ColorStop } from '#/theme/themeStyles';
import { Stop } from './canvas';

/**
 * Renders a gradient's stops; a missing or zero opacity means opaque. Not a component, because on phones the stops must
 * be direct children of the gradient.
 */
export const drawStops = (stops: ColorStop[]) =>
  stops.map(({ offset, color, opacity }) => (
    <Stop key={offset} offset={offset} stopColor={color} stopOpacity={opacity || 1} />
  ));
