import { polar, polygon, times } from '../../core/geometry';
import { vertical } from '../../core/paint';
import { circle, path } from '../../core/shapes';
import { gleam, modelled } from './figure';

/** A disc of twisted stripes, as in rock candy. `twist` is how far a stripe turns from the middle to the edge. */
export const swirl = (radius: number, stripes: number, colours: readonly string[], twist: number) => {
  const edge = (start: number) => times(13, (i) => polar((radius * i) / 12, start + (twist * i) / 12));
  const stripe = (i: number) => {
    const outline = polygon([...edge((i * 360) / stripes), ...edge(((i + 1) * 360) / stripes).toReversed()]);
    const colour = colours[i % colours.length]!;
    return path(outline, colour, { stroke: colour, strokeWidth: 0.5 });
  };
  return circle(0, 0, radius, colours[0]!) + times(stripes, stripe).join('');
};

/** A round sweet in twisted paper. */
export const wrappedSweet = (colour: string, shade: string) =>
  modelled(
    { depth: 3, softness: 2, light: 0.8, shade },
    path('M-18 0L-38 -14Q-34 0 -38 14ZM18 0L38 -14Q34 0 38 14Z', vertical([colour, shade])),
    swirl(19, 8, ['#ffffff', colour], 70),
  ) + gleam(-6, -8, 6, -25);
