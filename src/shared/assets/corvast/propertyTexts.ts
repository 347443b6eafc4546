/*
 * Fills the shared casino texts with this operator's three names.
 */
import { propertyTextsOf } from '#/shared/assets/common/propertyTextsOf';

export default propertyTextsOf({
  venue: 'CORVAST Velmoor',
  company: 'CORVAST Velmoor Casino',
  card: 'CORVAST Velmoor Card',
});
