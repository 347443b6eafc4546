import { createContext, use } from 'react';
import { type StyleProp, Text, type TextProps } from 'react-native';
import { customFontHelper } from '#/theme/customFontHelper';
import { palette } from '#/theme/palette';
import type { TextLook } from '#/theme/themeStyles';
import { textFont } from './textFont';

export type FontTextProps = Omit<TextProps, 'style'> & {
  /** 300 to 800; defaults to the style's `fontWeight`. */
  weight?: number | string;
  italic?: boolean;
  style?: StyleProp<TextLook>;
};

/** Forces one colour on all texts inside. Used for the copies that form a text's outline. */
export const RimColor = createContext<string | undefined>(undefined);

const InsideText = createContext(false);

const isPlain = (children: unknown) => typeof children === 'string' || typeof children === 'number';

/** The base text component: white, in the edition's font by default. Nested texts can be pressable. */
export const FontText = ({ weight, italic, style, children, ...rest }: FontTextProps) => {
  const rimColor = use(RimColor);
  const isInside = use(InsideText);
  const font = textFont(style);
  const text = (
    <Text
      allowFontScaling={false}
      role={rest.onPress ? 'link' : undefined}
      {...rest}
      style={[
        customFontHelper(weight ?? font.weight, italic ?? font.italic),
        !isInside && { color: palette.common[1] },
        font.look,
        rimColor !== undefined && { color: rimColor },
      ]}
    >
      {children}
    </Text>
  );
  return isInside || isPlain(children) ? text : <InsideText value>{text}</InsideText>;
};
