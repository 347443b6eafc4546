// A reward as a poster: one object in front of rays, in the colour of its kind.
import { fan } from '../../core/geometry';
import { lamps } from '../../core/light';
import { fading, radialAt, stop, vertical } from '../../core/paint';
import type { Picture } from '../../core/picture';
import { at, box, circle, ellipse, path } from '../../core/shapes';
import { mix } from '../../core/colour';
import { RAMPS, type RampName } from '../../tones';

export interface Scene {
  width: number;
  height: number;
  scale: number;
  colour: RampName;
  draw: () => string;
  /** Size of the object relative to the picture's width. */
  size?: number;
  seed?: number;
}

export const scene = ({ width, height, scale, colour, draw, size = 0.74, seed = 1 }: Scene): Picture => ({
  width,
  height,
  scale,
  draw: () => {
    const [ink, dark, base, light, pale] = RAMPS[colour];
    const [x, y] = [width / 2, height * 0.47];
    const reach = Math.hypot(width, height) * 0.6;
    const ground = radialAt(
      [stop(0, mix(light, pale, 0.4)), stop(0.45, base), stop(1, mix(dark, ink, 0.4))],
      [x, y],
      reach,
    );
    const rays = radialAt([stop(0, '#ffffff', 0.5), stop(1, '#ffffff', 0)], [0, 0], reach);
    return (
      box(0, 0, width, height, 0, ground) +
      at(x, y, path(fan(16, reach * 1.1, 11, seed * 7), rays)) +
      lamps({
        count: 14,
        colours: [pale, '#ffffff', light],
        area: [0, 0, width, height],
        radius: [1.5, width * 0.05],
        opacity: 0.5,
        seed,
      }) +
      box(0, height * 0.76, width, height * 0.24, 0, vertical([stop(0, ink, 0), stop(1, ink, 0.65)])) +
      ellipse(x, y + width * size * 0.47, width * size * 0.42, width * 0.05, ink, { opacity: 0.35 }) +
      circle(x, y, width * 0.4, fading('#ffffff', 0.5)) +
      at(x, y, draw(), { scale: (width * size) / 200 })
    );
  },
});
