import { star } from '../core/geometry';
import { stop, vertical } from '../core/paint';
import { at, path, scaled, swollen, within } from '../core/shapes';
import { edition } from '../editions';
import { embossed, item, polished, sheen } from '../objects/item';

export const SHIELD = 'M0 -88L74 -68V4C74 46 38 70 0 90C-38 70 -74 46 -74 4V-68Z';

/** A club's shield with a crowned star. */
export const crest = () => {
  const { cloth, metal } = edition().room;
  const halves =
    path('M-90 -100H0V100H-90Z', '#ffffff', { opacity: 0.1 }) +
    path('M-90 18L0 -34L90 18V52L0 0L-90 52Z', vertical([cloth.at(0.06), cloth.at(0.2)]));
  return item(
    path(SHIELD, polished(metal), { filter: embossed(metal) }) +
      scaled(0.88, path(SHIELD, metal.ink)) +
      scaled(
        0.83,
        path(SHIELD, vertical([stop(0, cloth.at(0.6)), stop(0.5, cloth.at(0.42)), stop(1, cloth.at(0.22))])) +
          within(SHIELD, halves),
      ) +
      at(0, -24, swollen(star(5, 28, 13), metal.ink, 5) + path(star(5, 28, 13), sheen(metal))) +
      at(-30, 34, path(star(5, 11, 5), metal.pale)) +
      at(30, 34, path(star(5, 11, 5), metal.pale)) +
      at(0, 52, path(star(5, 11, 5), metal.pale)),
  );
};
