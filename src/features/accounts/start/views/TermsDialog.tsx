import { generateRender } from '../../../../shared/editions';
import { DefaultTerms } from './DefaultTerms';
import { PlixUpdateTerms } from './PlixUpdateTerms';

/** What a player agrees to before the first game. */
export const TermsDialog = generateRender({ default: DefaultTerms, plix: PlixUpdateTerms });
