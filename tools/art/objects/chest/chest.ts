import type { Material } from '../../core/colour';
import { blur, outlined } from '../../core/filters';
import { midpoint, point, polygon, polyline, spread } from '../../core/geometry';
import { glint, screen } from '../../core/light';
import { horizontal, radial, stop } from '../../core/paint';
import { at, ellipse, group, line, path } from '../../core/shapes';
import { GOLD, VIOLET, WOOD } from '../../tones';
import { body, lock } from './body';
import { coins, gems } from './hoard';
import { hasp, lidOutside } from './lid';
import { quilting } from './lining';
import { metalEdge } from './parts';
import { halo, rays } from './radiance';
import { HALF_DEPTH, HALF_WIDTH, HEIGHT, lidSpace, see, type Lid } from './space';

interface Materials {
  wood: Material;
  metal: Material;
  lining: Material;
}

export interface ChestOptions extends Partial<Materials> {
  /** Degrees by which the lid is open: a gap of 22 shows the light, 104 the whole treasure. */
  lid?: number;
}

/** From here on the treasure is seen better than its light. */
const OPEN_FROM = 44;

const solid = (parts: string[]) => group(parts.join(''), { filter: outlined({ width: 2.9, colour: '#1d0312' }) });

/** The upper edge of the box: front left, front right, back right, back left. */
const MOUTH = [
  see([-HALF_WIDTH, HEIGHT, HALF_DEPTH]),
  see([HALF_WIDTH, HEIGHT, HALF_DEPTH]),
  see([HALF_WIDTH, HEIGHT, -HALF_DEPTH]),
  see([-HALF_WIDTH, HEIGHT, -HALF_DEPTH]),
];

const closed = (lid: Lid, { wood, metal }: Materials) =>
  solid([body(wood, metal), lidOutside(lid, wood, metal), lock(metal), hasp(lid, metal)]);

/** Light bursts out of the gap before anything can be seen of the treasure. */
const opening = (lid: Lid, { wood, metal }: Materials) => {
  const lidEdge = [
    see(lid.hinged([HALF_WIDTH, HEIGHT, HALF_DEPTH])),
    see(lid.hinged([-HALF_WIDTH, HEIGHT, HALF_DEPTH])),
  ];
  const gap = polygon([...MOUTH.slice(0, 3), ...lidEdge]);
  const middle = midpoint(midpoint(MOUTH[0]!, MOUTH[1]!), midpoint(lidEdge[0]!, lidEdge[1]!));
  const [x, y] = middle;
  const fire = radial([stop(0, '#ffffff'), stop(0.35, '#fff3a0'), stop(0.7, '#ffb52e'), stop(1, '#f07800')]);
  const glare = radial([stop(0, '#fffde0', 0.9), stop(0.4, '#ffe27a', 0.5), stop(1, '#ff9a14', 0.1)], {
    centre: [0.5, 0.3],
    radius: 0.6,
  });
  const spill = radial([stop(0, '#fff6c0', 0.6), stop(0.3, '#ffb52e', 0.3), stop(1, '#ff5a2a', 0)]);
  const angles = [-168, -150, -128, -106, -88, -66, -45, -24, -8];
  const fan = angles.map((angle, i) => ({
    from: point(x + (i - 4) * 12, y),
    angle,
    length: 175 + (i % 3) * 30,
    width: 4.5 + (i % 2) * 3,
  }));
  return (
    halo(middle, 170, 0.9) +
    rays(fan, 0.85) +
    solid([
      path(gap, fire),
      coins(12.6),
      path(gap, glare),
      lidOutside(lid, wood, metal),
      hasp(lid, metal),
      body(wood, metal),
      lock(metal),
    ]) +
    screen(
      path(polygon([MOUTH[0]!, MOUTH[1]!, ...lidEdge]), '#ffc84a', { opacity: 0.55, filter: blur(7, 0.4) }) +
        ellipse(x, y, 125, 50, spill),
    ) +
    at(x - 52, y - 4, glint(15)) +
    at(x + 44, y + 3, glint(11)) +
    at(x + 4, y - 2, glint(20))
  );
};

const open = (lid: Lid, { wood, metal, lining }: Materials) => {
  const [x, y] = see([0, HEIGHT, 0]);
  const lidEdge = polyline([...spread(1, 0, 20).map((round) => lid.on(-HALF_WIDTH, round)), lid.on(HALF_WIDTH, 0)]);
  const backEdge = polyline([MOUTH[3]!, MOUTH[2]!]);
  const angles = [-150, -130, -112, -92, -74, -54, -32];
  const fan = angles.map((angle, i) => ({
    from: point(x + (i - 3) * 16, y - 10),
    angle,
    length: 190 + (i % 2) * 35,
    width: 5.5,
  }));
  return (
    halo([x + 14, y - 60], 175, 0.8) +
    solid([
      quilting(lid, lining, metal),
      lidOutside(lid, wood, metal),
      metalEdge(lidEdge, metal, 6),
      path(polygon(MOUTH), radial(['#ffe77d', '#ff9a1c']), {
        stroke: metal.dark,
        strokeWidth: 3,
        strokeLinejoin: 'round',
      }),
      line(backEdge, metal.ink, 7) + line(backEdge, horizontal([metal.white, metal.light]), 4),
      coins(30),
      gems(),
      body(wood, metal),
      lock(metal),
    ]) +
    rays(fan, 0.6) +
    screen(ellipse(x, y - 62, 105, 50, radial([stop(0, '#ffc84a', 0.34), stop(1, '#ff7a14', 0)]))) +
    at(x - 62, y - 14, glint(15)) +
    at(x + 30, y - 44, glint(18)) +
    at(x + 66, y - 12, glint(11)) +
    at(x - 16, y - 26, glint(10))
  );
};

/** A treasure chest, about 230 units wide; 0, 0 is the middle of its floor. */
export const chest = ({ lid = 0, wood = WOOD, metal = GOLD, lining = VIOLET }: ChestOptions = {}) => {
  const draw = lid === 0 ? closed : lid < OPEN_FROM ? opening : open;
  return draw(lidSpace(lid), { wood, metal, lining });
};
