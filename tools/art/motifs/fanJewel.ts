import { polar, polygon, times } from '../core/geometry';
import { vertical } from '../core/paint';
import { at, path, stroke } from '../core/shapes';
import { edition } from '../editions';
import { gem } from '../objects/gem';
import { item } from '../objects/item';

/** Thin rays behind a stone, as on an old brooch. */
export const fanJewel = () => {
  const { metal, cloth } = edition().room;
  const rays = times(11, (i) => {
    const angle = -90 + (i - 5) * 17;
    const length = i % 2 ? 78 : 96;
    const feather = polygon([
      polar(16, angle),
      polar(length * 0.86, angle - 7),
      polar(length, angle),
      polar(length * 0.86, angle + 7),
    ]);
    return path(feather, vertical([metal.white, metal.light, metal.dark]), { stroke: metal.ink, strokeWidth: 1.4 });
  });
  const arc = 'M-92 18A92 92 0 0 1 92 18Q46 42 0 44Q-46 42 -92 18Z';
  return item(
    at(
      0,
      18,
      path(arc, vertical([cloth.at(0.4), cloth.at(0.1)]), { stroke: metal.base, strokeWidth: 3 }) +
        rays.join('') +
        stroke('M-88 20Q0 56 88 20', metal.pale, 3) +
        at(0, 22, gem({ size: 74, colour: 'blue' })),
    ),
  );
};
