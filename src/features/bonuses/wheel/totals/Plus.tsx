import { RichText } from '#/components/text/RichText';
import { getText } from '#/services/texts/getText';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';

/** Between two amounts of the bottom bar. */
export const Plus = ({ size = 24 }: { size?: number }) => (
  <RichText weight={600} style={[useThemeContext().DailySpin.BottomBarPlus, { fontSize: rf(size) }]}>
    {getText('PLUS_SYMBOL')}
  </RichText>
);
