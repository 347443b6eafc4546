import { drop } from '../../core/filters';
import { polar, short, times } from '../../core/geometry';
import { horizontal, stop, vertical } from '../../core/paint';
import { at, circle, group, line, path, turned } from '../../core/shapes';
import { modelled, petal, stretched } from './figure';

const GREEN_LEAF = vertical(['#c6ff6a', '#43b51e', '#176b12']);

const LEAF = 'M0 0C20 -42 70 -42 100 0C70 30 25 32 0 0Z';
const LEAF_VEIN = 'M3 0Q50 -10 90 0';

/** A pointed leaf that grows from 0, 0 to the right. */
export const leaf = (length: number, turn = 0, fill = GREEN_LEAF) => {
  const size = length / 100;
  const vein = line(stretched(LEAF_VEIN, size), '#0f5a10', 1.8, { strokeOpacity: 0.6 });
  return turned(turn, modelled({ depth: 2, softness: 1.2 }, path(stretched(LEAF, size), fill), vein));
};

/** A fern or palm frond: leaflets on both sides of a bright rib. */
export const frond = (length: number, turn: number, colour = '#2da33a', shade = '#06401a') => {
  const fill = horizontal([shade, colour]);
  const leaflets = times(9, (i) => {
    const along = (i + 1) / 9;
    const size = length * 0.42 * Math.sin(Math.PI * (0.16 + along * 0.8)) + 4;
    const [x, spread] = [length * along, 62 - along * 30];
    return petal([x, 0], size, 9, spread, fill) + petal([x, 0], size, 9, -spread, fill);
  });
  return turned(
    turn,
    modelled({ depth: 1.5, softness: 1, light: 0.5 }, ...leaflets, line(`M0 0H${length}`, '#c9f07a', 2.4)),
  );
};

/** A fir tree of five tiers, its foot at 0, 0. */
export const fir = (height: number, fill: string) => {
  const tier = (i: number) => {
    const [half, top] = [height * (0.08 + i * 0.055), -height + i * height * 0.19];
    const [hem, dip] = [top + height * 0.27, top + height * 0.2].map(short);
    return `M0 ${short(top)}L${short(-half)} ${hem}Q0 ${dip} ${short(half)} ${hem}Z`;
  };
  return path(times(5, tier).join(''), fill);
};

export interface Petals {
  light: string;
  colour: string;
  shade: string;
  deep: string;
}

const RED_PETALS: Petals = { light: '#ffb3c6', colour: '#ff2f62', shade: '#c20a3c', deep: '#6a0022' };

const ROSE_PETAL = 'M0 -90C90 -105 120 -10 85 60Q0 110 -85 60C-120 -10 -90 -105 0 -90Z';

/** A full rose, seen from the front: four rings of petals around a rolled heart. */
export const rose = (radius: number, { light, colour, shade, deep }: Petals = RED_PETALS) => {
  const skin = vertical([light, stop(0.13, colour), stop(0.42, shade), stop(0.72, deep)]);
  const heart = vertical([light, stop(0.2, colour), stop(0.65, shade), deep]);
  const shadow = drop(radius * 0.02, radius * 0.045, 0.9, deep);
  const ring = (count: number, distance: number, size: number, start: number) => {
    const outline = stretched(ROSE_PETAL, (size * radius) / 100);
    const single = group(path(outline, skin, { stroke: deep, strokeWidth: 1.2 }), { filter: shadow });
    const place = (turn: number) => at(...polar(distance * radius, turn), single, { turn: turn + 90 });
    return times(count, (i) => place(start + (i * 360) / count)).join('');
  };
  const roll = (x: number, y: number, size: number, turn: number) => {
    const edge = { stroke: deep, strokeWidth: radius * 0.018 };
    return at(x * radius, y * radius, circle(0, 0, size * radius, heart, edge), { turn });
  };
  return [
    ring(6, 0.62, 0.42, -90) + ring(5, 0.43, 0.38, -54) + ring(5, 0.26, 0.32, -90) + ring(3, 0.12, 0.26, -30),
    roll(0, 0, 0.235, 20) + roll(0.02, 0.01, 0.18, 150) + roll(0, 0.02, 0.125, 270) + roll(0.01, 0.01, 0.07, 40),
  ].join('');
};
