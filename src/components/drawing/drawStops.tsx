import type { ColorStop } from '../../theme/themeStyles';
import { Stop } from './canvas';

/** The colours of a gradient; one without an opacity, or with none at all, covers fully. Phones need them right inside it. */
export const drawStops = (stops: ColorStop[]) =>
  stops.map(({ offset, color, opacity }) => (
    <Stop key={offset} offset={offset} stopColor={color} stopOpacity={opacity || 1} />
  ));
