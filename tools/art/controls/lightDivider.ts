import { mix } from '../core/colour';
import { glint } from '../core/light';
import { fading, radial, stop } from '../core/paint';
import { ellipse, turned } from '../core/shapes';

export interface DividerOptions {
  length: number;
  colour?: string;
  upright?: boolean;
  spark?: boolean;
}

/** A line of light around 0, 0: bright in the middle, gone at the ends. */
export const lightDivider = ({ length, colour = '#ffd75e', upright = false, spark = true }: DividerOptions) => {
  const core = radial([stop(0, '#ffffff'), stop(0.35, mix(colour, '#ffffff', 0.5), 0.9), stop(1, colour, 0)]);
  return turned(
    upright ? 90 : 0,
    ellipse(0, 0, length / 2, upright ? 3 : 4, fading(colour, 0.55)) +
      ellipse(0, 0, length / 2, 0.75, core) +
      (spark ? glint(5, colour) + glint(4) : ''),
  );
};
