import { DrawnText, type DrawnTextProps } from './DrawnText';
import { FontText, type FontTextProps } from './FontText';
import { textFont } from './textFont';

type Props = ({ svg?: false } & FontTextProps) | ({ svg: true } & DrawnTextProps);

const WrittenText = ({ style, ...rest }: FontTextProps) => (
  <FontText weight={textFont(style).weight ?? 400} {...rest} style={[{ fontSize: 16 }, style]} />
);

/** The general text: its style's weight and slant choose the letters. With `svg` it is drawn and can have a gradient. */
export const RichText = ({ svg, ...props }: Props) =>
  svg ? <DrawnText {...(props as DrawnTextProps)} /> : <WrittenText {...(props as FontTextProps)} />;
