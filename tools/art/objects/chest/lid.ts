import { facesViewer } from '../../core/camera';
import type { Material } from '../../core/colour';
import { dice } from '../../core/dice';
import { points, polygon, polyline, spread, times } from '../../core/geometry';
import { stop } from '../../core/paint';
import { line, path } from '../../core/shapes';
import { fromTop, rivet, type Corners } from './parts';
import { HALF_DEPTH, HALF_WIDTH, HEIGHT, see, type Lid } from './space';

/** Edges of the planks around the arch: the front skirt, seven planks, the back skirt. */
const PLANK_EDGES = [0, ...spread(0.1, 0.9, 7), 1];

/** Light across one plank, from its lower edge to its upper: the planks are slightly rounded. */
const PLANK_RELIEF = [-0.16, -0.05, 0, 0.03, 0.09, 0.02];

/** Corners of a piece of the lid's outside, anticlockwise. */
const piece = (lid: Lid, left: number, right: number, from: number, to: number, lift = 0): Corners => [
  lid.on(left, from, lift),
  lid.on(right, from, lift),
  lid.on(right, to, lift),
  lid.on(left, to, lift),
];

const seenAt = (lid: Lid, round: number) =>
  facesViewer(piece(lid, -HALF_WIDTH, HALF_WIDTH, round - 0.01, round + 0.01));

const planks = (lid: Lid, wood: Material) =>
  PLANK_EDGES.slice(0, -1)
    .flatMap((start, i) => {
      const width = PLANK_EDGES[i + 1]! - start;
      const skirt = i === 0 || i === PLANK_EDGES.length - 2;
      return PLANK_RELIEF.map((relief, k) => {
        const [from, to] = [start + (width * k) / 6, start + (width * (k + 1)) / 6];
        const corners = piece(lid, -HALF_WIDTH, HALF_WIDTH, from, to);
        if (!facesViewer(corners)) return '';
        const light = Math.max(-0.5, lid.light((from + to) / 2));
        const colour = wood.at(0.3 + 0.34 * light + (skirt ? 0 : relief));
        return path(polygon(corners), colour, { stroke: colour, strokeWidth: 0.7 });
      });
    })
    .join('');

const seamsAndGrain = (lid: Lid, wood: Material) => {
  const random = dice(7);
  const visible = PLANK_EDGES.slice(1, -1).filter((round) => seenAt(lid, round));
  const seams = visible.map((round) => polyline([lid.on(-HALF_WIDTH, round), lid.on(HALF_WIDTH, round)]));
  const grain = visible.slice(0, -1).flatMap((start) =>
    times(6, () => {
      const round = start + 0.114 * (0.15 + random() * 0.7);
      const from = -HALF_WIDTH + random() * 140;
      const to = Math.min(HALF_WIDTH, from + 16 + random() * 46);
      return polyline([lid.on(from, round), lid.on((from + to) / 2, round + 0.004), lid.on(to, round)]);
    }),
  );
  return line(grain.join(''), wood.ink, 1, { opacity: 0.34 }) + line(seams.join(''), wood.ink, 1.6, { opacity: 0.85 });
};

/** A metal band over the arch: bright where it faces the light, with a second, softer gleam further down. */
const band = (lid: Lid, left: number, right: number, metal: Material) => {
  const gleam = (light: number, at: number, width: number) => Math.exp(-(((light - at) / width) ** 2));
  const steps = times(40, (i) => {
    const [from, to] = [i / 40, (i + 1) / 40];
    const corners = piece(lid, left, right, from, to, 2);
    if (!facesViewer(corners) || lid.towardsViewer((from + to) / 2) < 0.1) return '';
    const light = lid.light((from + to) / 2);
    const colour = metal.at(0.36 + 0.3 * light + 0.34 * gleam(light, 0.93, 0.09) + 0.2 * gleam(light, 0.45, 0.07));
    return path(polygon(corners), colour, { stroke: colour, strokeWidth: 0.7 });
  });
  const edge = (x: number) => {
    const seen = spread(0, 1, 40).filter((round) =>
      facesViewer(piece(lid, left, right, round - 0.01, round + 0.01, 2)),
    );
    return seen.length > 1 ? polyline(seen.map((round) => lid.on(x, round, 2))) : '';
  };
  return (
    line(edge(left) + edge(right), metal.ink, 3.4) +
    steps.join('') +
    line(edge(left + 1.4), metal.white, 1.2, { opacity: 0.8 })
  );
};

/** The metal bar along the lower edge of the lid. */
const skirt = (lid: Lid, metal: Material) => {
  const corners = piece(lid, -HALF_WIDTH - 1, HALF_WIDTH + 1, 0, 0.1, 3);
  if (!facesViewer(corners)) return '';
  const [a, b, c, d] = corners;
  const colours = [stop(0, metal.white), stop(0.25, metal.pale), stop(0.6, metal.light), stop(1, metal.base)];
  return path(polygon(corners), fromTop([d, c, b, a], colours), {
    stroke: metal.ink,
    strokeWidth: 2.2,
    strokeLinejoin: 'round',
  });
};

const rivets = (lid: Lid, metal: Material) =>
  [-92, -45, 45, 92]
    .flatMap((x) => [0.05, 0.2, 0.36, 0.52].map((round) => ({ x, round })))
    .filter(({ round }) => lid.towardsViewer(round) > 0.3)
    .map(({ x, round }) => rivet(lid.on(x, round, 3), metal, 2.4))
    .join('');

/** The right end: boards behind a metal arch. */
const end = (lid: Lid, wood: Material, metal: Material) => {
  const outer = spread(0, 1, 24).map((round) => lid.on(HALF_WIDTH, round));
  if (!facesViewer(outer.toReversed())) return '';
  const inner = spread(0, 1, 24).map((round) => lid.onEnd(HALF_WIDTH, round, 0.76, 4));
  const [top, left, right] = [outer[12]!, outer[0]!, outer[24]!];
  const edge = { stroke: metal.ink, strokeWidth: 2.4, strokeLinejoin: 'round' } as const;
  const arch = fromTop([top, top, right, left], [metal.at(0.72), metal.at(0.45), metal.at(0.28)]);
  const boards = fromTop([top, top, right, left], [wood.at(0.36), wood.at(0.16)]);
  const studs = [0.05, 0.2, 0.35, 0.5, 0.65, 0.8, 0.95].map((round) =>
    rivet(lid.onEnd(HALF_WIDTH + 1, round, 0.885, 2), metal, 2.1),
  );
  return path(polygon(outer), arch, edge) + path(polygon(inner), boards, edge) + studs.join('');
};

export const lidOutside = (lid: Lid, wood: Material, metal: Material) =>
  [
    planks(lid, wood),
    seamsAndGrain(lid, wood),
    band(lid, -52, -38, metal),
    band(lid, 38, 52, metal),
    band(lid, -HALF_WIDTH, 17 - HALF_WIDTH, metal),
    band(lid, HALF_WIDTH - 17, HALF_WIDTH, metal),
    skirt(lid, metal),
    rivets(lid, metal),
    end(lid, wood, metal),
  ].join('');

/** The tongue that the lid hangs over the lock. */
export const hasp = (lid: Lid, metal: Material) => {
  const shape = points('-12,15 12,15 12,0 0,-7 -12,0').map(([x, y]) =>
    see(lid.hinged([x, HEIGHT + y, HALF_DEPTH + 7])),
  );
  if (!facesViewer(shape.toReversed())) return '';
  const [left, right, tip] = [shape[0]!, shape[1]!, shape[3]!];
  const body = path(polygon(shape), fromTop([left, right, tip, tip], [metal.white, metal.pale, metal.light]), {
    stroke: metal.ink,
    strokeWidth: 2.6,
    strokeLinejoin: 'round',
  });
  return body + rivet(see(lid.hinged([0, HEIGHT + 5, HALF_DEPTH + 8])), metal, 3);
};
