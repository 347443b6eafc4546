import { dice } from '../core/dice';
import { polar, times } from '../core/geometry';
import { radial, stop, vertical } from '../core/paint';
import { at, circle, path, turned } from '../core/shapes';
import { leaf } from '../icons/parts/plants';
import { embossed, item } from '../objects/item';
import { GOLD } from '../tones';

export const PETAL = 'M0 -34C-17 -46 -15 -78 0 -96C15 -78 17 -46 0 -34Z';

const ring = (count: number, shift: number, colours: readonly string[], size: number) =>
  times(count, (i) =>
    turned(
      shift + (i * 360) / count,
      at(0, 0, path(PETAL, vertical(colours), { stroke: '#a85400', strokeWidth: 2.2, strokeLinejoin: 'round' }), {
        scale: size,
      }),
    ),
  ).join('');

/** Seeds in the order in which sunflowers grow them. */
const seeds = () => {
  const random = dice(3);
  return times(70, (i) => {
    const [x, y] = polar(4.1 * Math.sqrt(i + 0.5), i * 137.508);
    return circle(x, y, 2.2, random() > 0.4 ? '#d08a2a' : '#7a3a0a', { opacity: 0.9 });
  }).join('');
};

export const sunflower = () => {
  const heart = radial([stop(0, '#8a4408'), stop(0.55, '#5a2604'), stop(0.85, '#381400'), stop(1, '#a8620c')]);
  return item(
    ring(14, 13, ['#ffb81a', '#f08c00', '#c45e00'], 1.02) +
      ring(14, 0, ['#fff07a', '#ffcf1a', '#f59a00'], 0.94) +
      circle(0, 0, 41, GOLD.ink) +
      circle(0, 0, 38.5, heart, { filter: embossed(GOLD, 1.6) }) +
      seeds(),
  );
};

/** A flower on its stalk, the blossom around 0, 0. */
export const tallSunflower = (height: number) => {
  const green = vertical(['#8fdc3a', '#2f8f1a', '#0f5210']);
  const stalk = `M-5 30Q-12 ${height / 2} 0 ${height}H12Q0 ${height / 2} 5 30Z`;
  return (
    item(path(stalk, green) + at(0, height * 0.55, leaf(84, -28)) + at(2, height * 0.72, leaf(84, 206))) + sunflower()
  );
};
