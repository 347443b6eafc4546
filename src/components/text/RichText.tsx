import { DrawnText, type DrawnTextProps } from './DrawnText';
import { FontText, type FontTextProps } from './FontText';

type Props = ({ svg?: false } & FontTextProps) | ({ svg: true } & DrawnTextProps);

/** The general text: its style's weight and slant choose the letters. With `svg` it is drawn and can have a gradient. */
export const RichText = ({ svg, ...props }: Props) =>
  svg ? <DrawnText {...(props as DrawnTextProps)} /> : <FontText weight={400} {...(props as FontTextProps)} />;
