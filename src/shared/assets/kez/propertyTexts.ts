/*
 * Fills the shared casino texts with this operator's three names.
 */
import { propertyTextsOf } from '#/shared/assets/common/propertyTextsOf';

export default propertyTextsOf({ venue: 'Kez', company: 'Kez Social Casino', card: 'Solenne by Brantle Card' });
