// What all objects share: one outline, one shadow, polished metal, and enamel in a rim.
import type { Material } from '../core/colour';
import { drop, outlined, raised } from '../core/filters';
import { linearAt, radial, stop, vertical } from '../core/paint';
import { at, circle, group, line, path, swollen, within } from '../core/shapes';
import { GOLD } from '../tones';

export const INK = '#1a0426';

/** Finishes a drawing in a box from -100 to 100: a dark line around the whole, and a soft shadow below. */
export const item = (drawing: string) =>
  group(group(drawing, { filter: outlined({ width: 4.25, colour: INK }) }), { filter: drop(5, 4, 0.5) });

/** Metal lit from above, with light thrown back at its foot. */
export const polished = (metal: Material) =>
  vertical([
    stop(0, metal.white),
    stop(0.22, metal.pale),
    stop(0.5, metal.light),
    stop(0.78, metal.base),
    stop(0.94, metal.at(0.3)),
    stop(1, metal.light),
  ]);

/** The plain tones of a metal from top to foot: for edges and parts too small for a polish. */
export const sheen = (metal: Material) => vertical([metal.white, metal.pale, metal.light, metal.base, metal.dark]);

/** The relief of a metal part, in proportion to its thickness. */
export const embossed = (metal: Material, depth = 2) =>
  raised({ depth, softness: depth / 2, shade: metal.ink, shadeOpacity: 0.5 });

/** A metal border around an outline, `width` to the outside. */
export const rimmed = (outline: string, metal: Material, width: number) =>
  swollen(outline, polished(metal), width, { filter: embossed(metal, 1.6) });

export interface Jewel {
  enamel: Material;
  metal?: Material;
  /** Width of the metal rim. */
  rim?: number;
  /** Reflections, cut off at the outline. */
  gloss?: string;
}

/** A glossy enamelled body in a metal rim. */
export const jewel = (outline: string, { enamel, metal = GOLD, rim = 9, gloss = '' }: Jewel) => {
  const body = [
    stop(0, enamel.pale),
    stop(0.12, enamel.light),
    stop(0.52, enamel.base),
    stop(0.56, enamel.at(0.32)),
    stop(0.8, enamel.base),
    stop(1, enamel.light),
  ];
  const relief = raised({ depth: 3, softness: 1.6, lightOpacity: 0.85, shade: enamel.ink, shadeOpacity: 0.55 });
  return (
    rimmed(outline, metal, rim) +
    path(outline, enamel.ink, { stroke: metal.dark, strokeWidth: 6, strokeLinejoin: 'round' }) +
    path(outline, vertical(body), { filter: relief }) +
    within(outline, gloss)
  );
};

/** A polished ball. */
export const bead = (x: number, y: number, radius: number, colour: Material) => {
  const light = [
    stop(0, colour.white),
    stop(0.3, colour.pale),
    stop(0.65, colour.light),
    stop(0.9, colour.dark),
    stop(1, colour.base),
  ];
  return circle(x, y, radius, radial(light, { centre: [0.42, 0.36], radius: 0.64, focus: [0.38, 0.28] }));
};

/** A small stone in a dark seat. */
export const stone = (x: number, y: number, radius: number, colours: readonly string[], seat = GOLD.dark) =>
  circle(x, y, radius * 1.25, seat) + circle(x, y - 1, radius, radial(colours, { centre: [0.4, 0.3], radius: 0.7 }));

/** A round metal bar bent along a line. */
export const tube = (outline: string, width: number, metal = GOLD) =>
  line(outline, metal.ink, width + 4) +
  line(outline, linearAt([metal.pale, metal.light, metal.base, metal.dark], [0, -100], [0, 100]), width) +
  at(-width * 0.14, -width * 0.2, line(outline, metal.white, width * 0.26, { opacity: 0.95 }));
