import { EditionPredicates } from '../../../shared/editions';

/** Where the X stands on popups that are as wide as the screen. */
export const closeButtonStyle = EditionPredicates.isVo ? { top: 15, right: 32 } : undefined;
