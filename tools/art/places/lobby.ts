import { mix } from '../core/colour';
import { blur } from '../core/filters';
import { point, polygon, times } from '../core/geometry';
import { beam, lamps, screen, vignette } from '../core/light';
import { horizontal, radial, stop, vertical } from '../core/paint';
import { at, box, circle, ellipse, line, mirrored, path, stroke, within } from '../core/shapes';
import { edition, type Room } from '../editions';
import { column, entablature } from './columns';
import { OPENINGS } from './openings';
import { palms } from './palms';
import { bulbs, HEIGHT, MIDDLE, mirroredWall, onFloor, WIDTH } from './stage';
import { candyStack, harbour, sunflowerBed, thunderWall } from './sides';
import { swags } from './swags';
import { curtain } from './velvet';

/** Height of the line where the wall meets the floor. */
export const FLOOR = 306;

interface OpeningSize {
  width: number;
  height: number;
  /** How brightly the space behind it is lit: 0 to 1. */
  lit: number;
}

/** An opening in the wall, from the middle of its foot. */
const opening = ({ wall, metal, lamp, ...room }: Room, { width, height, lit }: OpeningSize) => {
  const [light, middle, dark, deep] = wall;
  const { outline, pattern } = OPENINGS[room.opening];
  const shape = outline(width, height);
  const glow = radial([stop(0, lamp, 0.62 * lit), stop(0.5, light, 0.34 * lit), stop(1, middle, 0)]);
  return (
    stroke(shape, deep, 17, { opacity: 0.7, filter: blur(4, 0.2) }) +
    path(shape, vertical([mix(deep, dark, 0.6), dark, mix(middle, light, lit)])) +
    within(shape, ellipse(0, 0, width * 0.62, height * 0.56, glow) + pattern(width, height, metal.light)) +
    stroke(shape, metal.ink, 8) +
    stroke(shape, vertical([metal.pale, metal.light, metal.base, metal.dark]), 5) +
    at(0, -1.4, stroke(shape, metal.white, 1, { opacity: 0.6 })) +
    at(0, 3, stroke(outline(width - 17, height - 11), metal.base, 1.4, { opacity: 0.55 }))
  );
};

/** A pillar between two openings, with its lamp. It rises `above` the top of a phone's screen. */
export const pillar = ({ wall, metal, bulb }: Room, above = 10) => {
  const [light, middle, dark, deep] = wall;
  const shaft = horizontal([deep, middle, mix(middle, light, 0.35), dark, deep]);
  const lamp =
    circle(0, 0, 44, radial([stop(0, bulb, 0.6), stop(0.25, bulb, 0.25), stop(1, bulb, 0)])) +
    circle(0, 0, 6.5, radial(['#ffffff', bulb, mix(bulb, metal.base, 0.6)])) +
    path('M-6 6H6L2 17H-2Z', vertical([metal.pale, metal.dark]));
  return (
    box(-13, -above, 26, FLOOR + above, 0, shaft) +
    box(-17, 126, 34, 8, 2, vertical([metal.pale, metal.base, metal.dark])) +
    box(-18, FLOOR - 14, 36, 14, 2, vertical([metal.light, metal.dark])) +
    at(0, 112, lamp)
  );
};

const backWall = (room: Room) => {
  const [light, middle, dark, deep] = room.wall;
  const glow = radial([stop(0, light, 0.5), stop(0.6, middle, 0.3), stop(1, middle, 0)]);
  const gate = { width: 254, height: 238, lit: 0.85 };
  const door = opening(room, { width: 104, height: 190, lit: 0.6 });
  const gateBulbs = bulbs(OPENINGS[room.opening].outline(gate.width, gate.height), 17, 5.4, room.bulb, room.metal.dark);
  return (
    box(0, 0, WIDTH, FLOOR, 0, vertical([deep, dark, mix(dark, middle, 0.75)])) +
    ellipse(MIDDLE, 210, 420, 200, glow) +
    at(MIDDLE, FLOOR, opening(room, gate) + gateBulbs) +
    at(205, FLOOR, door) +
    at(639, FLOOR, door) +
    at(273, 0, pillar(room)) +
    at(571, 0, pillar(room)) +
    box(0, FLOOR - 7, WIDTH, 7, 0, vertical([room.metal.light, room.metal.dark]), { opacity: 0.85 })
  );
};

/** Every other tile of a chequered floor, running towards a point behind the wall. */
const inlay = (colour: string, depth: number) => {
  const vanishing = 236;
  const rows = [0, 7, 17, 31, 51, 84, 134, 205].filter((row) => row <= depth);
  const corner = (across: number, row: number) =>
    point(MIDDLE + (across * 62 * (FLOOR + rows[row]! - vanishing)) / 84, FLOOR + rows[row]!);
  const tiles = times(rows.length - 1, (row) =>
    times(26, (i) => i - 13)
      .filter((i) => (i + row) % 2)
      .map((i) => polygon([corner(i, row), corner(i + 1, row), corner(i + 1, row + 1), corner(i, row + 1)])),
  );
  return path(tiles.flat().join(''), colour, { opacity: 0.2 });
};

/** `below` is how far it reaches under a phone's screen. */
export const floor = ({ wall, metal, lamp }: Room, back: string, below = 0) => {
  const [light, middle, dark, deep] = wall;
  const depth = HEIGHT - FLOOR + below;
  const pool = radial([stop(0, lamp, 0.62), stop(0.45, light, 0.36), stop(1, light, 0)]);
  return (
    box(0, FLOOR, WIDTH, depth, 0, vertical([mix(dark, middle, 0.6), dark, deep])) +
    inlay(light, depth) +
    onFloor(FLOOR, mirroredWall(back, FLOOR, 0.34) + ellipse(MIDDLE, FLOOR + 34, 330, 46, pool), depth) +
    line(`M0 ${FLOOR + 0.6}H${WIDTH}`, metal.pale, 1.2, { opacity: 0.5 })
  );
};

export const light = ({ lamp, sparks, wall }: Room) => {
  const pale = mix(lamp, '#ffffff', 0.25);
  const beams =
    beam([150, -30], 420, 62, 9, lamp, 0.5) +
    beam([694, -30], 420, 118, 9, lamp, 0.5) +
    beam([330, -30], 400, 80, 8, pale, 0.34) +
    beam([514, -30], 400, 100, 8, pale, 0.34);
  const far = lamps({ count: 34, colours: sparks, area: [0, 50, WIDTH, 285], radius: [2, 14], opacity: 0.6, seed: 21 });
  return far + screen(beams) + vignette(WIDTH, HEIGHT, wall[3], 0.78);
};

const SIDES = {
  velvet: ({ cloth, metal }: Room) => mirrored(curtain(cloth, metal), MIDDLE) + swags(cloth, metal),
  columns: ({ cloth, metal, wall }: Room) => mirrored(column(cloth, metal), MIDDLE) + entablature(wall, metal),
  palms: ({ cloth }: Room) => mirrored(palms(cloth), MIDDLE),
  sunflowers: () => mirrored(sunflowerBed(), MIDDLE),
  thunder: ({ cloth, metal }: Room) => mirrored(thunderWall(cloth, metal), MIDDLE),
  candy: () => mirrored(candyStack(), MIDDLE),
  harbour: ({ metal }: Room) => mirrored(harbour(metal), MIDDLE),
};

/** The lobby of the edition: wall, floor, light, side pieces, each covering the one before. */
export const lobby = () => {
  const { room } = edition();
  const back = backWall(room);
  return (
    back + floor(room, back) + light(room) + SIDES[room.sides](room) + vignette(WIDTH, HEIGHT, '#05000a', 0.42, 0.5)
  );
};
