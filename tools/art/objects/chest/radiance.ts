// The light of the treasure: yellow at its heart, then orange and pink, then gone.
import { blur } from '../../core/filters';
import { polar, polygon, type Point } from '../../core/geometry';
import { screen } from '../../core/light';
import { linearAt, radial, stop } from '../../core/paint';
import { circle, group, path } from '../../core/shapes';

interface Ray {
  from: Point;
  angle: number;
  length: number;
  /** Degrees to either side. */
  width: number;
}

const ray = ({ from, angle, length, width }: Ray, strength: number) => {
  const colours = [
    stop(0, '#fff6c0', strength),
    stop(0.28, '#ffc233', strength * 0.8),
    stop(0.6, '#ff6a3a', strength * 0.42),
    stop(1, '#e0309a', 0),
  ];
  const cone = polygon([from, polar(length, angle - width, from), polar(length, angle + width, from)]);
  return path(cone, linearAt(colours, from, polar(length, angle, from)));
};

export const rays = (list: Ray[], strength: number) =>
  screen(group(list.map((entry) => ray(entry, strength)).join(''), { filter: blur(2.6, 0.1) }));

export const halo = ([x, y]: Point, radius: number, strength: number) => {
  const colours = [
    stop(0, '#ffb52e', strength),
    stop(0.35, '#ff6a2a', strength * 0.54),
    stop(0.68, '#d81f8a', strength * 0.29),
    stop(1, '#8a1ac0', 0),
  ];
  return screen(circle(x, y, radius, radial(colours)));
};
