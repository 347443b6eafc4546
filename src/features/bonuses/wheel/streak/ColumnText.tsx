import type { StyleProp } from 'react-native';
import { RichText } from '#/components/text/RichText';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import type { TextLook } from '#/theme/themeStyles';

type Props = { size?: number; weight?: number; style?: StyleProp<TextLook>; children: string | number };

/** A text of the streak column. Tablets have room for larger letters. */
export const ColumnText = ({ size = 12, weight = 600, style, children }: Props) => (
  <RichText weight={weight} style={[{ fontSize: rf(size + tabletPhone(2, 0)) }, style]}>
    {children}
  </RichText>
);
