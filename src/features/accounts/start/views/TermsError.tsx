import { RichText } from '../../../../components/text/RichText';
import { palette } from '../../../../theme/palette';

export const TermsError = ({ failure }: { failure?: string }) =>
  failure ? <RichText style={{ color: palette.error[0] }}>{failure}</RichText> : null;
