// Drawn inside the letters of a title, measured from the middle of its baseline.
import { times } from '../core/geometry';
import { circle, line, path } from '../core/shapes';

/** Slanting reflections, as on polished metal. */
export const polish = (...places: readonly number[]) =>
  places
    .map((x) => `M${x} -66h10l-22 100h-10ZM${x + 15} -66h4l-22 100h-4Z`)
    .map((streak) => path(streak, '#ffffff', { opacity: 0.42 }))
    .join('');

/** Rows of overlapping scales over the lower half of the letters. */
export const scales = (colour: string, size = 9) => {
  const row = (r: number) =>
    times(
      31,
      (i) => `M${-136 + i * size + ((r % 2) * size) / 2} ${-r * size * 0.55}a${size / 2} ${size / 2} 0 0 0 ${size} 0`,
    );
  return line(times(5, row).flat().join(''), colour, 1.3, { opacity: 0.6 });
};

export const planks = (colour: string) =>
  line(times(6, (i) => `M-130 ${-51 + i * 11}q60 ${i % 2 ? 3 : -3} 130 0t130 0`).join(''), colour, 1.5, {
    opacity: 0.55,
  });

/** Cracks in stone that start at the given places; every second one runs the other way. */
export const cracks = (colour: string, ...starts: readonly (readonly [x: number, y: number])[]) => {
  const crack = ([x, y]: readonly [number, number], i: number) => {
    const way = i % 2 ? -1 : 1;
    return `M${x} ${y}l${4 * way} 8l${-5 * way} 6l${6 * way} 9l${-3 * way} 5`;
  };
  return line(starts.map(crack).join(''), colour, 1.7, { opacity: 0.75 });
};

/** Riveted plates with seams at the given places. */
export const plates = (colour: string, ...seams: readonly number[]) =>
  seams
    .map(
      (x) =>
        line(`M${x} -60V10`, colour, 1.3, { opacity: 0.5 }) +
        circle(x + 5, -7, 1.7, colour) +
        circle(x + 5, -38, 1.7, colour),
    )
    .join('');

/** Torn marks, each from its upper end. */
export const claws = (colour: string, ...tops: readonly (readonly [x: number, y: number])[]) =>
  tops.map(([x, y]) => path(`M${x} ${y}q-8 30 -20 56q7 -28 20 -56Z`, colour)).join('');
