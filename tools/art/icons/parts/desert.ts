import { times } from '../../core/geometry';
import { vertical } from '../../core/paint';
import { box, path, within } from '../../core/shapes';

/** A table mountain in its layers; the middle of its foot is at 0, 0. */
export const mesa = (width: number, height: number) => {
  const side = width / 2;
  const rock = `M${-side - 12} 0L${-side} ${22 - height}V${-height}H${side}V${22 - height}L${side + 14} 0Z`;
  const layers = times(Math.ceil(height / 18), (i) =>
    box(-side - 20, 10 + i * 18 - height, width + 40, 6, 0, '#7a1a24', { opacity: 0.3 }),
  );
  return path(rock, vertical(['#ff9a5a', '#d8502a', '#9a2a2a'])) + within(rock, layers.join(''));
};
