import { RichText } from '../../components/text/RichText';
import { getText } from '../../services/texts/getText';
import { TEXT_KEY } from '../../services/texts/textKeys';
import { responsiveFontSize as rf } from '../../theme/responsiveSize';

/** Opens where a popup is still being built. */
export const ComingSoon = () => (
  <RichText style={{ fontSize: rf(14), textAlign: 'center' }}>
    {getText(TEXT_KEY.FEATURE_CURRENTLY_NOT_AVAILABLE)}
  </RichText>
);
