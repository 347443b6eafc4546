// Lighting effects: halos, sparkles, blurred lamps, beams and vignettes.
import { mix } from './colour';
import { dice } from './dice';
import { blur } from './filters';
import { each, point, polar, polygon, short, times, type Point } from './geometry';
import { fading, linearAt, radial, stop } from './paint';
import { box, circle, group, path } from './shapes';

/** Screen blending: adds light to what is below, as lamps and beams do. */
export const screen = (inner: string) => group(inner, { style: 'mix-blend-mode:screen' });

/** A soft round light. */
export const shine = (x: number, y: number, radius: number, colour: string, opacity = 1) => {
  const light = radial([stop(0, colour, opacity), stop(0.45, colour, opacity * 0.45), stop(1, colour, 0)]);
  return circle(x, y, radius, light);
};

/** A four-pointed sparkle with a soft core. */
export const glint = (radius: number, colour = '#ffffff') => {
  const [r, near, far] = each([radius, radius * 0.07, radius * 0.154], short);
  const points =
    `M0 ${-r}C${near} ${-far} ${far} ${-near} ${r} 0C${far} ${near} ${near} ${far} 0 ${r}` +
    `C${-near} ${far} ${-far} ${near} ${-r} 0C${-far} ${-near} ${-near} ${-far} 0 ${-r}Z`;
  const core = radial([stop(0, colour, 0.75), stop(0.35, colour, 0.25), stop(1, colour, 0)]);
  return circle(0, 0, radius * 0.62, core) + path(points, colour);
};

export interface Lamps {
  count: number;
  colours: readonly string[];
  /** Left, top, right, bottom. */
  area: readonly [number, number, number, number];
  /** Smallest and largest radius. */
  radius: readonly [number, number];
  opacity?: number;
  seed?: number;
}

/** Far lamps out of focus: discs with a halo, most of them small. */
export const lamps = ({ count, colours, area, radius, opacity = 0.35, seed = 1 }: Lamps) => {
  const random = dice(seed);
  const [left, top, right, bottom] = area;
  const [smallest, largest] = radius;
  return times(count, () => {
    const size = smallest + (largest - smallest) * random() ** 1.6;
    const colour = colours[Math.floor(random() * colours.length)]!;
    const [x, y] = [left + (right - left) * random(), top + (bottom - top) * random()];
    const disc = radial([stop(0, mix(colour, '#ffffff', 0.25), 0.75), stop(0.7, colour, 0.7), stop(1, colour, 0)]);
    const halo = fading(colour, 0.5);
    return group(circle(x, y, size * 2.1, halo) + circle(x, y, size, disc), {
      opacity: opacity * (0.4 + random() * 0.6),
    });
  }).join('');
};

/** A spotlight: from a lamp at `from` into the room, `width` degrees to either side. */
export const beam = (from: Point, length: number, angle: number, width: number, colour: string, opacity: number) => {
  const [x, y] = from;
  const lamp = [point(x - 5, y), point(x + 5, y)];
  const cone = polygon([...lamp, polar(length, angle + width, from), polar(length, angle - width, from)]);
  const light = linearAt(
    [stop(0, colour, opacity), stop(0.5, colour, opacity * 0.4), stop(1, colour, 0)],
    from,
    polar(length, angle, from),
  );
  return path(cone, light, { filter: blur(7, 0.3) });
};

/** Darkens the edges of a scene. `middle` is the height that stays light: 0 top, 1 bottom. */
export const vignette = (width: number, height: number, colour = '#000000', opacity = 0.6, middle = 0.46) => {
  const edges = radial([stop(0, colour, 0), stop(0.5, colour, 0), stop(1, colour, opacity)], {
    centre: [0.5, middle],
    radius: 0.74,
  });
  return box(0, 0, width, height, 0, edges);
};
