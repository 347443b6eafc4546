import { mix } from '../core/colour';
import { dice } from '../core/dice';
import { blur } from '../core/filters';
import { polar, polygon, times, type Point } from '../core/geometry';
import { glint, lamps, vignette } from '../core/light';
import { radial, radialAt, stop, vertical } from '../core/paint';
import { at, box, ellipse, group, path } from '../core/shapes';
import { logo } from '../logos/logo';
import { chest } from '../objects/chest/chest';
import { coin } from '../objects/coin';
import { coinPile } from '../objects/coinHeaps';
import { gem } from '../objects/gem';
import { edition, editionName, type Room } from '../editions';
import { motif } from '../motifs';
import { bulbs, MIDDLE, WIDTH } from './stage';

/** Between a phone's aspect ratio and a tablet's: both show its middle. */
export const START_HEIGHT = 475;

/** The centre of the light, where the logo goes. */
const HEART: Point = [MIDDLE, 196];
const STAGE = 388;

/** A coin in the air: its place, size, the side of its edge, tilt and spin. */
type Thrown = readonly [x: number, y: number, size: number, edge: number, tilt: number, spin: number];

const FAR: Thrown[] = [
  [236, 66, 22, 40, 50, 10],
  [610, 52, 20, 120, 40, -20],
  [302, 38, 16, 70, 60, 0],
  [548, 26, 15, 10, 30, 30],
  [196, 150, 20, 200, 45, 0],
  [654, 146, 22, 340, 52, 18],
  [172, 228, 18, 30, 40, 0],
  [672, 232, 17, 150, 55, 0],
];
const MIDWAY: Thrown[] = [
  [150, 84, 42, 30, 42, 14],
  [700, 78, 40, 150, 38, -18],
  [96, 176, 50, 200, 30, -10],
  [756, 182, 48, 340, 46, 16],
  [206, 26, 34, 80, 58, 0],
  [640, 12, 32, 100, 50, 20],
];
const NEAR: Thrown[] = [
  [26, 64, 92, 20, 36, -18],
  [824, 44, 84, 165, 44, 20],
];

const thrown = (coins: Thrown[]) =>
  coins.map(([x, y, size, edge, tilt, spin]) => at(x, y, coin({ size, edge, tilt, spin }))).join('');

const GLINTS = [
  [300, 92, 9],
  [560, 100, 8],
  [170, 120, 10],
  [690, 40, 9],
  [226, 300, 10],
  [628, 330, 10],
  [388, 30, 7],
] as const;

/** Rays that keep their colour to the edge of the picture, or the background would turn grey between them. */
const rays = (
  width: number,
  turn: number,
  colours: readonly [string, string, string],
  opacity: number,
  seed: number,
) => {
  const random = dice(seed);
  const [near, middle, far] = colours;
  const light = radialAt(
    [
      stop(0, near, opacity),
      stop(0.3, middle, opacity * 0.9),
      stop(0.7, far, opacity * 0.7),
      stop(1, far, opacity * 0.25),
    ],
    HEART,
    560,
  );
  const cones = times(14, (i) => {
    const angle = turn + (i * 360) / 14;
    const half = width * (0.75 + random() * 0.5);
    return polygon([HEART, polar(660, angle - half, HEART), polar(660, angle + half, HEART)]);
  });
  return path(cones.join(''), light);
};

const background = ({ wall, rays: [heart, near, far] }: Room) => {
  const [light, middle, dark] = wall;
  const ground = [
    stop(0, mix(light, near, 0.5)),
    stop(0.3, mix(middle, light, 0.4)),
    stop(0.62, middle),
    stop(1, dark),
  ];
  const glow = [stop(0, heart, 0.95), stop(0.3, heart, 0.55), stop(0.62, near, 0.3), stop(1, near, 0)];
  return (
    box(0, 0, WIDTH, START_HEIGHT, 0, radialAt(ground, HEART, 560)) +
    rays(6.2, 4, [heart, near, far], 0.62, 31) +
    group(rays(1.7, 17, ['#ffffff', heart, near], 0.5, 32), { filter: blur(2.2, 0) }) +
    ellipse(...HEART, 320, 200, radial(glow))
  );
};

/** A round stage that rises over the lower edge, with bulbs along its rim. */
const stage = ({ wall, cloth, metal, bulb }: Room) => {
  const [light, middle, dark, deep] = wall;
  const rim = [
    stop(0, metal.white),
    stop(0.03, metal.pale),
    stop(0.06, metal.light),
    stop(0.1, metal.base),
    stop(1, metal.dark),
  ];
  const spot = radial([stop(0, '#ffffff', 0.5), stop(0.3, cloth.pale, 0.42), stop(1, cloth.light, 0)]);
  const edge = `M${MIDDLE - 466} ${STAGE + 74}A466 90 0 0 1 ${MIDDLE + 466} ${STAGE + 74}`;
  return (
    ellipse(MIDDLE, STAGE + 66, 470, 92, metal.ink) +
    ellipse(MIDDLE, STAGE + 67, 468, 91, vertical(rim)) +
    ellipse(MIDDLE, STAGE + 80, 462, 89, vertical([mix(middle, light, 0.4), dark, deep])) +
    ellipse(MIDDLE, STAGE + 16, 230, 28, spot) +
    bulbs(edge, 27, 7.6, bulb, metal.ink)
  );
};

/** The stage's bright rim fades out before it reaches the lower right corner. */
const cornerShade = ({ wall: [, , , deep] }: Room) =>
  ellipse(790, 425, 250, 115, radial([stop(0, deep), stop(0.5, deep, 0.97), stop(1, deep, 0)]));

/** `isCornerFree` leaves the lower right corner empty, for the app's text. */
const treasure = (isCornerFree: boolean) => {
  const pile = { width: 330, height: 122, size: 52, rows: 5 };
  return (
    at(112, 330, motif(0), { turn: -8, scale: 0.92 }) +
    (isCornerFree
      ? at(752, 274, motif(1), { turn: 8, scale: 0.62 })
      : at(738, 334, motif(1), { turn: 8, scale: 0.86 })) +
    at(66, 500, coinPile({ ...pile, seed: 11 })) +
    (isCornerFree ? '' : at(780, 500, coinPile({ ...pile, seed: 19 }))) +
    at(190, 418, gem({ size: 46, colour: 'violet' }), { turn: -14 }) +
    (isCornerFree ? '' : at(656, 420, gem({ size: 44, colour: 'red' }), { turn: 12 }))
  );
};

/** Rays and far lamps, darker at the edges. */
const space = (room: Room) =>
  background(room) +
  lamps({
    count: 34,
    colours: room.sparks,
    area: [0, 0, WIDTH, START_HEIGHT],
    radius: [2, 14],
    opacity: 0.5,
    seed: 14,
  }) +
  vignette(WIDTH, START_HEIGHT, room.wall[3], 0.62, 0.42);

/** The first picture of the app: rays, a stage, treasure at both sides; the middle is free for the logo. */
export const startScreen = ({ isCornerFree = false } = {}) => {
  const { room } = edition();
  return [
    space(room),
    // A backing for the white text in the middle, where the rays are palest.
    ellipse(
      MIDDLE,
      214,
      300,
      170,
      radial([stop(0, room.wall[2], 0.88), stop(0.45, room.wall[2], 0.7), stop(1, room.wall[2], 0)]),
    ),
    group(thrown(FAR), { filter: blur(0.7, 0.1), opacity: 0.9 }),
    stage(room),
    isCornerFree ? cornerShade(room) : '',
    thrown(MIDWAY),
    at(112, 78, motif(0), { turn: -18, scale: 0.22 }),
    at(742, 150, motif(0), { turn: 16, scale: 0.2 }),
    at(232, 116, motif(1), { turn: 20, scale: 0.14 }),
    at(598, 92, motif(0), { turn: -10, scale: 0.13 }),
    treasure(isCornerFree),
    group(thrown(NEAR), { filter: blur(2.4, 0.1) }),
    ...GLINTS.map(([x, y, size]) => at(x, y, glint(size))),
  ].join('');
};

/** Behind the loading bar, which lies across the middle: the logo above it, a hoard below. The bar of kez is higher. */
export const loadingScreen = () => {
  const { room } = edition();
  const pile = { size: 54, rows: 5 };
  const mark = editionName() === 'kez' ? { height: 129, scale: 1 } : { height: 138, scale: 1.12 };
  return [
    space(room),
    group(thrown(FAR), { filter: blur(0.7, 0.1), opacity: 0.9 }),
    thrown(MIDWAY.filter(([, y]) => y < 170)),
    at(MIDDLE, mark.height, logo(), { scale: mark.scale }),
    at(MIDDLE - 250, 352, motif(1), { turn: -10, scale: 0.7 }),
    at(MIDDLE + 250, 350, motif(0), { turn: 10, scale: 0.74 }),
    at(MIDDLE, 424, chest({ lid: 104 }), { scale: 0.78 }),
    at(70, 500, coinPile({ ...pile, width: 420, height: 110, seed: 4 })),
    at(774, 500, coinPile({ ...pile, width: 420, height: 110, seed: 8 })),
    at(MIDDLE, 508, coinPile({ ...pile, width: 640, height: 70, rows: 4, seed: 6 })),
    ...GLINTS.slice(0, 5).map(([x, y, size]) => at(x, y, glint(size))),
  ].join('');
};
