import { generateRender } from '#/shared/editions';
import { DefaultTerms } from './DefaultTerms';
import { PlixUpdateTerms } from './PlixUpdateTerms';

/** The dialog for accepting the terms, per edition. */
export const TermsDialog = generateRender({ default: DefaultTerms, plix: PlixUpdateTerms });
