/** SVG primitives for phones. The web version uses the browser's own elements. */
export { Defs, G, LinearGradient, Rect, Stop, Svg, Text as SvgText, Use } from 'react-native-svg';
