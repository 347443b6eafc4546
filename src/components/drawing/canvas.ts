/** SVG primitives for phones. The web version uses the browser's own elements. */
export {
  Circle,
  Defs,
  G,
  Image as SvgImage,
  LinearGradient,
  Mask,
  Path,
  Rect,
  Stop,
  Svg,
  Text as SvgText,
  Use,
} from 'react-native-svg';
