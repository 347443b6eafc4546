import type { Picture, Pictures } from '../core/picture';
import { inEdition } from '../editions';

/** A picture that looks the same in every edition: violet, pink and gold. */
const alike = (picture: Picture): Picture => ({ ...picture, draw: () => inEdition('plix', picture.draw) });

/** Draws a set once for all operators. */
export const forAll = (pictures: Pictures): Pictures =>
  Object.fromEntries(Object.entries(pictures).map(([name, picture]) => [name, alike(picture)]));
