import type { Material } from '../core/colour';
import { point, polygon, polyline, roundedBox, times } from '../core/geometry';
import { lamps, screen, vignette } from '../core/light';
import { fading, radial, stop, vertical } from '../core/paint';
import { at, box, circle, ellipse, line, mirrored, path, stroke, within } from '../core/shapes';
import { edition } from '../editions';
import { GOLD } from '../tones';
import { barrier } from './barrier';
import { framed, grain, leather, panel, post, sconce, timber } from './panelling';
import { HEIGHT, MIDDLE, mirroredWall, onFloor, WIDTH } from './stage';

const FLOOR = 300;
const WARM = '#ffc46a';
const gold = vertical([GOLD.pale, GOLD.light, GOLD.base, GOLD.dark]);
const darkGold = vertical([GOLD.light, GOLD.base, GOLD.dark]);

/** The posts, and with them the lamps. */
const POSTS = [78, 228, 616, 766];

/** The wooden panels between them. */
const PANELS = [
  { x: -30, width: 74 },
  { x: 112, width: 82 },
  { x: 650, width: 82 },
  { x: 800, width: 74 },
];

const warmth = (radius: number, strength = 1) => {
  const colours = [
    stop(0, WARM, 0.78 * strength),
    stop(0.18, WARM, 0.42 * strength),
    stop(0.5, '#d0661a', 0.16 * strength),
    stop(1, '#a03000', 0),
  ];
  return circle(0, 0, radius, radial(colours));
};

const atPosts = (y: number, part: string) => POSTS.map((x) => at(x, y, part)).join('');

const cornice = () =>
  box(0, 0, WIDTH, 34, 0, vertical([timber().ink, timber().base, timber().dark])) +
  box(0, 30, WIDTH, 5, 0, gold, { stroke: GOLD.ink }) +
  box(0, 36, WIDTH, 22, 0, vertical([stop(0, '#000000', 0.6), stop(1, '#000000', 0)])) +
  times(36, (i) => box(i * 24 + 3, 20, 12, 9, 1.4, vertical([GOLD.light, GOLD.dark]), { opacity: 0.8 })).join('');

const cushionedWall = (velvet: Material) => {
  const edges = radial([stop(0, '#000000', 0), stop(0.55, '#000000', 0.12), stop(1, '#000000', 0.62)], {
    centre: [0.5, 0.46],
    radius: 0.62,
  });
  return framed(
    320,
    196,
    within(roundedBox(0, 0, 320, 196), leather(320, 196, velvet)) + box(0, 0, 320, 196, 0, edges),
  );
};

const backWall = (velvet: Material) => {
  const panels = PANELS.map(({ x, width }) => at(x, 58, panel(width, 130)) + at(x, 214, panel(width, 44)));
  return [
    box(0, 0, WIDTH, FLOOR, 0, vertical([timber().ink, timber().dark, timber().base])),
    box(0, 0, WIDTH, FLOOR, 0, '#000000', { filter: grain(timber().light, 0.09, 0.004, 2), opacity: 0.35 }),
    at(262, 58, cushionedWall(velvet)),
    ...panels,
    atPosts(0, post(FLOOR)),
    cornice(),
    box(0, FLOOR - 5, WIDTH, 5, 0, darkGold),
    screen(atPosts(120, warmth(120))),
    atPosts(122, sconce()),
    screen(atPosts(118, warmth(34, 0.8))),
  ].join('');
};

const rug = (velvet: Material) => {
  const edge = polyline([point(182, HEIGHT), point(264, FLOOR + 18), point(580, FLOOR + 18), point(662, HEIGHT)]);
  const inner = polyline([point(200, HEIGHT), point(274, FLOOR + 23), point(570, FLOOR + 23), point(644, HEIGHT)]);
  const shape = [point(250, FLOOR + 13), point(594, FLOOR + 13), point(690, HEIGHT + 2), point(154, HEIGHT + 2)];
  return (
    path(polygon(shape), vertical([velvet.at(0.16), velvet.at(0.34)])) +
    line(edge, GOLD.base, 2.6, { strokeLinejoin: 'miter', opacity: 0.9 }) +
    line(inner, GOLD.light, 1, { strokeLinejoin: 'miter', opacity: 0.7 })
  );
};

const floor = (back: string, velvet: Material) => {
  const boards = times(25, (i) => `M${MIDDLE + (i - 12) * 46} ${FLOOR}L${MIDDLE + (i - 12) * 118} ${HEIGHT}`).join('');
  return (
    box(0, FLOOR, WIDTH, HEIGHT - FLOOR, 0, vertical([timber().base, timber().dark, timber().ink])) +
    line(boards, timber().ink, 1.6, { opacity: 0.75 }) +
    onFloor(
      FLOOR,
      mirroredWall(back, FLOOR, 0.3) + rug(velvet) + ellipse(MIDDLE, FLOOR + 44, 300, 50, fading(WARM, 0.36)),
    )
  );
};

/** The lamp over the leather, and its light. */
const pictureLight = () => {
  const light = radial([stop(0, '#ffdc9a', 0.62), stop(0.3, '#ff9a4a', 0.26), stop(1, '#d03a2a', 0)]);
  return (
    within(roundedBox(266, 62, 312, 188), ellipse(MIDDLE, 66, 176, 150, light)) +
    stroke('M380 42V54M464 42V54', GOLD.ink, 6) +
    stroke('M380 42V54M464 42V54', GOLD.base, 3.6) +
    box(346, 50, 152, 12, 6, GOLD.ink) +
    box(347.5, 51, 149, 9, 4.5, vertical([GOLD.white, GOLD.light, GOLD.dark])) +
    box(354, 60, 136, 3, 1.5, '#fff6d8')
  );
};

/** The high-limit room: walnut, and leather, rug and rope in the colour of the edition. */
export const vipRoom = () => {
  const { leather: cloth } = edition().lounge;
  const back = backWall(cloth);
  const colours = ['#ffb347', '#ffd98a', '#ff8a4a'];
  return [
    back,
    floor(back, cloth),
    pictureLight(),
    lamps({ count: 22, colours, area: [0, 60, WIDTH, 300], radius: [3, 12], opacity: 0.3, seed: 5 }),
    vignette(WIDTH, HEIGHT, '#080201', 0.86, 0.44),
    mirrored(barrier(cloth), MIDDLE),
  ].join('');
};
