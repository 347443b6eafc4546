import { blur, drop } from '../core/filters';
import { roundedBox } from '../core/geometry';
import { linearAt } from '../core/paint';
import { at, path, within } from '../core/shapes';
import { OUTLINE } from '../tones';
import { modelled } from './parts/figure';

/** Every icon is the same rounded tile on a 300 px square; only its material and its ornaments change. */
const TILE = { x: 13, y: 11, size: 274, radius: 46 };
/** Corners tighten a little slower than the inset grows, which keeps the bands of a frame even. */
const RADIUS_LOSS = 0.85;

export const tileShape = (inset = 0) => {
  const size = TILE.size - 2 * inset;
  return roundedBox(TILE.x + inset, TILE.y + inset, size, size, TILE.radius - inset * RADIUS_LOSS);
};

/** Paint that runs down the whole tile, so that all parts of a frame catch the light at the same height. */
export const downTheTile = (...colours: readonly string[]) => linearAt(colours, [0, 10], [0, 290]);

export const GOLD_BAND = downTheTile('#fff8cf', '#ffcf4a', '#d08a12', '#ffe28a', '#a86206');
export const SILVER_BAND = downTheTile('#ffffff', '#b9c6dc', '#6b7894', '#e6eefb', '#59617a');

interface Band {
  width: number;
  paint: string;
}

export const band = (width: number, paint: string): Band => ({ width, paint });

export interface TileFrame {
  /** From the outside to the inside. */
  bands: readonly Band[];
  seam?: string;
  /** The shade that the rim throws on the scene: a deep colour of the scene. */
  shade?: string;
  light?: number;
  ornaments?: readonly string[];
}

export const tileFrame = ({ bands, seam = OUTLINE, shade = seam, light = 0.75, ornaments = [] }: TileFrame) => {
  let inset = 0;
  const rings = bands.map(({ width, paint }) => {
    const outer = tileShape(inset);
    inset += width;
    const inner = tileShape(inset);
    const edge = path(inner, 'none', { stroke: seam, strokeWidth: 0.9, strokeOpacity: 0.65 });
    return path(outer + inner, paint, { fillRule: 'evenodd' }) + edge;
  });
  const opening = tileShape(inset);
  const shadow = path(opening, 'none', { stroke: shade, strokeWidth: 9, strokeOpacity: 0.55, filter: blur(3.5, 0.1) });
  return [
    within(opening, shadow),
    modelled({ depth: 1.6, softness: 0.8, light, shadeOpacity: 0.5 }, ...rings),
    path(tileShape(), 'none', { stroke: seam, strokeWidth: 1.6 }),
    ...ornaments,
  ].join('');
};

/** The plate under the scene, which gives the tile its shadow. */
export const tileGround = () => path(tileShape(), '#000000', { filter: drop(4, 3.5, 0.55, '#000000') });

/**
 * Draws at `count` positions on the rim, clockwise from the top centre, `inset` px from its outer edge. Each result of
 * `draw` is rotated so that its top points outwards. `shift` moves all positions by a fraction of their spacing.
 */
export const aroundTile = (count: number, inset: number, draw: (index: number) => string, shift = 0) => {
  const size = TILE.size - 2 * inset;
  const radius = TILE.radius - inset * RADIUS_LOSS;
  const straight = size - 2 * radius;
  const quarter = straight + (radius * Math.PI) / 2;
  let placed = '';
  for (let index = 0; index < count; index++) {
    const way = (((index + shift) / count) * 4 * quarter + straight / 2) % (4 * quarter);
    const side = Math.floor(way / quarter);
    const along = way - side * quarter;
    const bend = Math.max(0, along - straight) / radius;
    let [x, y] = bend
      ? [size - radius + radius * Math.sin(bend), radius - radius * Math.cos(bend)]
      : [radius + along, 0];
    for (let corner = 0; corner < side; corner++) [x, y] = [size - y, x];
    const turn = side * 90 + (bend * 180) / Math.PI;
    placed += at(TILE.x + inset + x, TILE.y + inset + y, draw(index), { turn });
  }
  return placed;
};
