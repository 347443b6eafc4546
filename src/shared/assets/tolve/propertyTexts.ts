/*
 * Fills the shared casino texts with this operator's three names.
 */
import { propertyTextsOf } from '#/shared/assets/common/propertyTextsOf';

export default propertyTextsOf({ venue: 'Tolve', company: 'Tolve Social Casino', card: 'Tolve Card' });
