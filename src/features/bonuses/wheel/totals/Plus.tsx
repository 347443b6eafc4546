import { RichText } from '#/components/text/RichText';
import { getText } from '#/services/texts/getText';
import { TEXT_KEY } from '#/services/texts/textKeys';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';

/** Between two amounts of the bottom bar. */
export const Plus = ({ size = 24 }: { size?: number }) => (
  <RichText weight={600} style={[useThemeContext().DailySpin.BottomBarPlus, { fontSize: rf(size) }]}>
    {getText(TEXT_KEY.PLUS_SYMBOL)}
  </RichText>
);
