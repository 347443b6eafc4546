import { mix } from '../core/colour';
import { star } from '../core/geometry';
import { vignette } from '../core/light';
import { radial, stop, vertical } from '../core/paint';
import { at, box, circle, line, path, stroke } from '../core/shapes';
import { edition, type Room } from '../editions';
import { entablature } from './columns';
import { FLOOR, floor, light, pillar } from './lobby';
import { HEIGHT, WIDTH } from './stage';

const ISLANDS = [
  'M110 130q20-44 74-30t60 34-22 48-30 50-60-20-22-82Z',
  'M320 104q50-24 96 0t40 44-50 26-20 44-52-28-14-86Z',
  'M500 200q30-34 70-16t26 48-62 22-34-54Z',
  'M610 106q56-22 104 4t14 66-52 14-66-84Z',
];
const STOPS = [
  [170, 160],
  [380, 138],
  [550, 218],
  [684, 138],
] as const;

/** A sea chart in a metal frame, with a route from island to island. */
const chart = ({ wall: [pale, middle, dark], metal }: Room) =>
  box(68, 62, 708, 222, 12, vertical([metal.pale, metal.base, metal.dark])) +
  box(74, 68, 696, 210, 8, radial([stop(0, mix(middle, pale, 0.3)), stop(1, dark)])) +
  ISLANDS.map(
    (coast) =>
      stroke(coast, pale, 12, { opacity: 0.14 }) +
      path(coast, vertical([stop(0, pale, 0.6), stop(1, middle, 0.5)])) +
      stroke(coast, metal.pale, 1.4),
  ).join('') +
  line('M170 160Q280 240 380 138T550 218Q650 240 684 138', metal.white, 3, { strokeDasharray: '2 9' }) +
  STOPS.map(([x, y]) => circle(x, y, 7, metal.ink) + circle(x, y, 5, metal.pale)).join('') +
  at(724, 236, path(star(8, 22, 7), metal.base) + path(star(4, 32, 6), metal.pale));

/** Behind the missions: a room with an explorer's chart between two pillars. */
export const mapRoom = () => {
  const { room } = edition();
  const [, middle, dark, deep] = room.wall;
  const back =
    box(0, 0, WIDTH, FLOOR, 0, vertical([deep, dark, mix(dark, middle, 0.75)])) +
    chart(room) +
    at(32, 0, pillar(room)) +
    at(WIDTH - 32, 0, pillar(room));
  return (
    back +
    floor(room, back) +
    light(room) +
    entablature(room.wall, room.metal) +
    vignette(WIDTH, HEIGHT, '#05000a', 0.5, 0.4)
  );
};
