import { RichText } from '../text/RichText';
import { getText } from '../../services/texts/getText';
import { TEXT_KEY } from '../../services/texts/textKeys';
import { responsiveFontSize as rf } from '../../theme/responsiveSize';

/** Stands where a screen or popup is still being built. */
export const NotBuiltYet = () => (
  <RichText style={{ fontSize: rf(14), textAlign: 'center' }}>
    {getText(TEXT_KEY.FEATURE_CURRENTLY_NOT_AVAILABLE)}
  </RichText>
);
