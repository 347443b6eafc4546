/*
 * Fills the shared casino texts with this operator's three names.
 */
import { propertyTextsOf } from '#/shared/assets/common/propertyTextsOf';

export default propertyTextsOf({ venue: 'Quilborne', company: 'Quilborne Social Casino', card: 'Quilborne Card' });
