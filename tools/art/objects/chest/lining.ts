// The quilted inside of the lid, seen when the chest stands open.
import { facesViewer } from '../../core/camera';
import type { Material } from '../../core/colour';
import { polygon, polyline, times, type Point } from '../../core/geometry';
import { vertical } from '../../core/paint';
import { at, circle, line, path } from '../../core/shapes';
import { HALF_WIDTH, type Lid } from './space';

/** Distance of two buttons: across the lid, and round its arch. */
const ACROSS = 25;
const ROUND = 0.155;

/** How far the cloth lies below the wood. */
const THICKNESS = -3;

const cloth = (lid: Lid, lining: Material) =>
  times(90, (i) => {
    const [from, to] = [i / 90, (i + 1) / 90];
    const edge = HALF_WIDTH - 2;
    const corners = [
      lid.on(-edge, from, THICKNESS),
      lid.on(edge, from, THICKNESS),
      lid.on(edge, to, THICKNESS),
      lid.on(-edge, to, THICKNESS),
    ];
    if (facesViewer(corners)) return '';
    const colour = lining.at(0.3 - 0.2 * lid.light((from + to) / 2) + 0.08 * Math.sin(from * Math.PI));
    return path(polygon(corners), colour, { stroke: colour, strokeWidth: 0.7 });
  }).join('');

const inView = (lid: Lid, x: number, round: number, margin: number) =>
  Math.abs(x) < HALF_WIDTH - margin && round > 0.02 && round < 0.98 && lid.towardsViewer(round) < -0.04;

/** One slanting seam, in as many pieces as can be seen of it. */
const seam = (lid: Lid, start: number, direction: 1 | -1) => {
  const pieces: Point[][] = [[]];
  for (const round of times(61, (i) => i / 60)) {
    const x = start * ACROSS + (direction * round * ACROSS) / ROUND / 2;
    if (inView(lid, x, round, 3)) pieces[pieces.length - 1]!.push(lid.on(x, round, THICKNESS));
    else pieces.push([]);
  }
  return pieces.filter((piece) => piece.length > 1).map(polyline);
};

const buttons = (lid: Lid, lining: Material, metal: Material) =>
  times(8, (row) =>
    times(11, (column) => {
      const [x, round] = [(column - 5 + (row % 2) / 2) * ACROSS, row * ROUND];
      if (!inView(lid, x, round, 5)) return '';
      const button =
        circle(0, 0.8, 3, lining.ink, { opacity: 0.7 }) +
        circle(0, 0, 2.1, vertical([metal.white, metal.light, metal.dark]));
      return at(...lid.on(x, round, THICKNESS), button);
    }).join(''),
  ).join('');

export const quilting = (lid: Lid, lining: Material, metal: Material) => {
  const seams = times(36, (i) => [...seam(lid, i - 14, 1), ...seam(lid, i - 14, -1)])
    .flat()
    .join('');
  return (
    cloth(lid, lining) +
    line(seams, lining.ink, 3, { opacity: 0.55 }) +
    at(0, 1.8, line(seams, lining.pale, 0.9, { opacity: 0.5 })) +
    buttons(lid, lining, metal)
  );
};
