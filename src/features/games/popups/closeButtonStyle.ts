import { EditionPredicates } from '#/shared/editions';

/** The position of the close button on full-width popups. */
export const closeButtonStyle = EditionPredicates.isVo ? { top: 15, right: 32 } : undefined;
