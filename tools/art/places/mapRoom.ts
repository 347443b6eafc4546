import { mix } from '../core/colour';
import { dice } from '../core/dice';
import { polar, smooth, star, times, type Point } from '../core/geometry';
import { beam, lamps, screen, vignette } from '../core/light';
import { radial, stop, vertical } from '../core/paint';
import { at, box, circle, line, path, stroke } from '../core/shapes';
import { edition, type Room } from '../editions';
import { entablature } from './columns';
import { FLOOR, floor, pillar } from './lobby';
import { HEIGHT, WIDTH } from './stage';

/** Fills a tablet. A phone shows its middle, so the room's own measures are counted from there. */
export const MAP_HEIGHT = 633;
const ABOVE = (MAP_HEIGHT - HEIGHT) / 2;

/** The stops of the route, and the width of the island round each. There is land above the row of cards on any screen. */
const STOPS: readonly (readonly [x: number, y: number, width: number])[] = [
  [152, 214, 112],
  [300, 168, 84],
  [452, 216, 124],
  [616, 180, 100],
  [700, 82, 104],
  [540, 66, 116],
  [372, 58, 96],
  [208, 72, 120],
  [318, -26, 100],
  [488, -24, 92],
  [668, -26, 112],
];

/** An island's coast: an ellipse with bays. */
const coast = ([x, y, width]: (typeof STOPS)[number], seed: number) => {
  const random = dice(seed + 5);
  const bays = times(11, (i): Point => {
    const [dx, dy] = polar(width * (0.36 + random() * 0.24), (i * 360) / 11);
    return [x + dx, y + dy * 0.62];
  });
  return smooth(bays);
};

/** A sea chart in a metal frame, with a route from island to island. */
const chart = ({ wall: [pale, middle, dark], metal }: Room) => {
  const [left, top, width, height] = [74, -68, 696, 346];
  const meridians = times(7, (i) => `M${left + (i + 1) * 87} ${top}V${top + height}`).join('');
  const parallels = times(4, (i) => `M${left} ${top + (i + 0.5) * 87}H${left + width}`).join('');
  const coasts = STOPS.map(coast);
  const [endX, endY] = STOPS.at(-1)!;
  return (
    box(left - 6, top - 6, width + 12, height + 12, 12, vertical([metal.pale, metal.base, metal.dark])) +
    box(left, top, width, height, 8, radial([stop(0, mix(middle, pale, 0.3)), stop(1, dark)])) +
    line(meridians + parallels, metal.pale, 1, { opacity: 0.22 }) +
    coasts.map((shape) => stroke(shape, pale, 12, { opacity: 0.14 })).join('') +
    coasts
      .map(
        (shape) => path(shape, vertical([stop(0, pale, 0.75), stop(1, middle, 0.7)])) + stroke(shape, metal.pale, 1.4),
      )
      .join('') +
    line(
      smooth(
        STOPS.map(([x, y]) => [x, y]),
        { closed: false },
      ),
      metal.white,
      3,
      { strokeDasharray: '2 9' },
    ) +
    STOPS.slice(0, -1)
      .map(([x, y]) => circle(x, y, 7, metal.ink) + circle(x, y, 5, metal.pale))
      .join('') +
    at(endX, endY, stroke('M-9 -9L9 9M9 -9L-9 9', metal.ink, 9) + line('M-9 -9L9 9M9 -9L-9 9', metal.white, 5)) +
    at(724, 236, path(star(8, 22, 7), metal.base) + path(star(4, 32, 6), metal.pale))
  );
};

const light = ({ lamp, sparks }: Room) => {
  const beams = [150, 330, 514, 694].map((x, i) => beam([x, -ABOVE - 30], 600, [62, 82, 98, 118][i]!, 9, lamp, 0.42));
  const area = [0, 10 - ABOVE, WIDTH, 285] as const;
  return lamps({ count: 44, colours: sparks, area, radius: [2, 13], opacity: 0.5, seed: 21 }) + screen(beams.join(''));
};

/** Behind the missions: a room with an explorer's chart between two pillars. */
export const mapRoom = () => {
  const { room } = edition();
  const [, middle, dark, deep] = room.wall;
  const back =
    box(0, -ABOVE, WIDTH, FLOOR + ABOVE, 0, vertical([deep, dark, mix(dark, middle, 0.75)])) +
    chart(room) +
    at(32, 0, pillar(room, ABOVE)) +
    at(WIDTH - 32, 0, pillar(room, ABOVE));
  return (
    at(0, ABOVE, back + floor(room, back, ABOVE) + light(room)) +
    at(0, 8, entablature(room.wall, room.metal)) +
    vignette(WIDTH, MAP_HEIGHT, '#05000a', 0.5, 0.4)
  );
};
