/** What pictures are drawn with on phones; a browser has the same elements of its own. */
export { Defs, G, LinearGradient, Rect, Stop, Svg, Text as SvgText, Use } from 'react-native-svg';
