import { DrawnText, type DrawnTextProps } from './DrawnText';
import { FontText, type FontTextProps } from './FontText';
import { textFont } from './textFont';

type Props = ({ svg?: false } & FontTextProps) | ({ svg: true } & DrawnTextProps);

const WrittenText = ({ style, ...rest }: FontTextProps) => (
  <FontText weight={textFont(style).weight ?? 400} {...rest} style={[{ fontSize: 16 }, style]} />
);

/** A text whose style's weight and slant select the font. With `svg` it is rendered as SVG and can have a gradient. */
export const RichText = ({ svg, ...props }: Props) =>
  svg ? <DrawnText {...(props as DrawnTextProps)} /> : <WrittenText {...(props as FontTextProps)} />;
