import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { ColorStop } from '#/theme/themeStyles';
import { Defs, LinearGradient, Rect, Svg } from './canvas';
import { drawStops } from './drawStops';
import { useDrawingId } from './useDrawingId';

type Props = {
  stops: ColorStop[];
  width?: number | string;
  height?: number | string;
  /** The gradient's axis in fractions of the surface; top to bottom by default. */
  x1?: string;
  y1?: string;
  x2?: string;
  y2?: string;
  borderRadius?: number;
  customStyle?: StyleProp<ViewStyle>;
};

/** A surface with rounded corners, filled with a gradient. */
export const GradientBackground = ({
  stops,
  width = '100%',
  height = '100%',
  x1 = '0%',
  y1 = '0%',
  x2 = '0%',
  y2 = '100%',
  borderRadius,
  customStyle,
}: Props) => {
  const id = useDrawingId();
  return (
    <Svg width={width} height={height} style={StyleSheet.flatten(customStyle)}>
      <Defs>
        <LinearGradient id={id} x1={x1} y1={y1} x2={x2} y2={y2}>
          {drawStops(stops)}
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" rx={borderRadius} fill={`url(#${id})`} />
    </Svg>
  );
};
