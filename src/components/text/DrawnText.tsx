/*
 * Renders one line of text as SVG, in one of two ways. Without a gradient it is a plain text in
 * the style's colour. With one, the text is drawn once inside a group that supplies fill and
 * stroke, and the shadow and the tints are further copies that refer to it by id. The stroke, the
 * shadow, the tints and `substractHeight` therefore have an effect only together with a gradient.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Defs, G, LinearGradient, Rect, Svg, SvgText, Use } from '#/components/drawing/canvas';
import { drawStops } from '#/components/drawing/drawStops';
import { useDrawingId } from '#/components/drawing/useDrawingId';
import { customFontHelper } from '#/theme/customFontHelper';
import { palette } from '#/theme/palette';
import type { ColorStop, TextLook } from '#/theme/themeStyles';
import { textFont } from './textFont';

export type Gradient = {
  x1: number | string;
  y1: number | string;
  x2: number | string;
  y2: number | string;
  stops: ColorStop[];
};

export type DrawnTextProps = {
  children?: string | number;
  style?: StyleProp<TextLook>;
  svgWidth?: number | string;
  svgHeight?: number;
  svgStyle?: StyleProp<ViewStyle>;
  /** The text's fill, with its axis in the SVG's units. */
  gradient?: Gradient;
  stroke?: string;
  strokeWidth?: number;
  /** Draws a shadow copy behind the text, at the SVG's bottom edge. */
  textShadow?: boolean;
  textShadowColor?: string;
  /** Distance of the baseline from the SVG's bottom edge. */
  substractHeight?: number;
  /** Two tints over the gradient. */
  overlayColor?: string;
  overlayOpacity?: number;
  innerColor?: string;
  innerOpacity?: number;
  testID?: string;
  /**
   * Like `testID`, it is passed on to the SVG text itself, not to the surrounding drawing.
   */
  onPress?: () => void;
};

/** Room for descenders, as a fraction of the font size. */
const BELOW_LINE = 0.35;

/**
 * Turns a percentage into units of the text's height: "50%" of 40 is 20. Left as it is, it would
 * refer to the whole drawing, which is taller by the room for descenders. Numbers pass unchanged.
 */
const inUnits = (place: number | string, length: number) =>
  typeof place === 'string' && place.endsWith('%') ? (Number.parseFloat(place) / 100) * length : place;

/** A text rendered as SVG, so that it can have a gradient. Its baseline is at the bottom edge. */
export const DrawnText = ({
  children,
  style,
  svgWidth = '100%',
  svgHeight = 0,
  svgStyle,
  gradient,
  stroke,
  strokeWidth = 0,
  textShadow = false,
  textShadowColor = palette.common[25],
  substractHeight = 0,
  overlayColor,
  overlayOpacity,
  innerColor,
  innerOpacity,
  ...rest
}: DrawnTextProps) => {
  // The gradient and the copies are found by this id, so it must differ between drawings on the
  // same page.
  const id = useDrawingId();
  const { weight, italic, look } = textFont(style);
  const { fontSize = 16, color = palette.common[1], textAlign, backgroundColor } = look;
  const isCentred = textAlign === 'center';
  // Added to the drawing's height and taken back by a negative bottom margin: a font size of 20
  // adds 7 units for descenders, yet the layout still counts only `svgHeight`.
  const room = fontSize * BELOW_LINE;
  const letters = {
    ...customFontHelper(weight ?? 400, italic),
    fontSize,
    textAnchor: isCentred ? 'middle' : 'start',
  } as const;

  // The order is the stacking order: background, shadow, letters, then the tints on top. In the
  // gradient case the text has no fill of its own but inherits the group's, which lets each copy
  // bring another; a fill set on the text would win in all of them. The text's baseline is at
  // `svgHeight - substractHeight` and the shadow copy is moved down by `substractHeight`: with 20
  // and 2 the letters stand at 18 and the shadow at 20.
  return (
    <Svg
      width={svgWidth}
      height={svgHeight + room}
      style={StyleSheet.flatten([
        { alignSelf: 'center', flexShrink: 0, overflow: 'visible', marginBottom: -room },
        svgStyle,
      ])}
    >
      {backgroundColor !== undefined && <Rect width="100%" height={svgHeight} fill={backgroundColor as string} />}
      {gradient ? (
        <>
          <Defs>
            <LinearGradient
              id={`${id}fill`}
              gradientUnits="userSpaceOnUse"
              x1={gradient.x1}
              y1={inUnits(gradient.y1, svgHeight)}
              x2={gradient.x2}
              y2={inUnits(gradient.y2, svgHeight)}
            >
              {drawStops(gradient.stops)}
            </LinearGradient>
          </Defs>
          {textShadow && <Use href={`#${id}`} y={substractHeight} fill={textShadowColor} />}
          <G fill={`url(#${id}fill)`} stroke={stroke} strokeWidth={strokeWidth}>
            <SvgText id={id} x="50%" y={svgHeight - substractHeight} {...letters} {...rest}>
              {children}
            </SvgText>
          </G>
          {overlayColor !== undefined && <Use href={`#${id}`} fill={overlayColor} opacity={overlayOpacity} />}
          {innerColor !== undefined && <Use href={`#${id}`} fill={innerColor} opacity={innerOpacity} />}
        </>
      ) : (
        <SvgText x={isCentred ? '50%' : 0} y={svgHeight} fill={color as string} {...letters} {...rest}>
          {children}
        </SvgText>
      )}
    </Svg>
  );
};
