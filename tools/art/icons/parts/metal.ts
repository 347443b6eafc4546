import { polar, polygon, times } from '../../core/geometry';
import { vertical } from '../../core/paint';
import { circle, path } from '../../core/shapes';
import { ball } from './figure';

/** Paints for metal parts of a figure, from top to bottom. */
export const GILT = vertical(['#fff6c2', '#ffd24a', '#e2920f', '#b36a06']);
export const COPPER = vertical(['#ffe3c2', '#f09a58', '#b4521e', '#7a2c0c']);
export const STEEL = vertical(['#ffffff', '#c3d0e4', '#7f8fae', '#4d5a78']);

export const rivet = (x: number, y: number, radius = 2.4) =>
  circle(x, y, radius, ball('#fff6d0', '#e09a3a', '#6a2e08'), { stroke: '#2a1004', strokeWidth: 0.7 });

/** A cogwheel with a round hole; `hole` is a fraction of its radius. */
export const cog = (radius: number, teeth: number, fill: string, hole = 0.34) => {
  const step = 360 / teeth;
  const root = radius * 0.84;
  const profile = [
    [root, -0.3],
    [radius, -0.19],
    [radius, 0.19],
    [root, 0.3],
  ] as const;
  const corners = times(teeth, (i) => profile.map(([reach, side]) => polar(reach, (i + side) * step))).flat();
  const r = radius * hole;
  return path(`${polygon(corners)}M${r} 0A${r} ${r} 0 1 0 ${-r} 0A${r} ${r} 0 1 0 ${r} 0Z`, fill, {
    fillRule: 'evenodd',
  });
};
