import { isEmpty } from '#/shared/objects';
import type { Offer } from '#/shared/product';

/** The store holds an empty record or null while there is no offer. */
export const standingOffer = <Kind extends Offer>(stored: Partial<Kind> | null) =>
  isEmpty(stored) ? undefined : (stored as Kind);
