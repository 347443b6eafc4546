import { RichText } from '../../components/text/RichText';
import { getText } from '../../services/texts/getText';
import { TEXT_KEY } from '../../services/texts/textKeys';
import { responsiveFontSize as rf } from '../../theme/responsiveSize';

export const ConnectionLost = () => (
  <RichText style={{ fontSize: rf(14), textAlign: 'center' }}>{getText(TEXT_KEY.INTERNET_CONNECTION)}</RichText>
);
