// Dark wood and leather for the walls of the high-limit room.
import type { Material } from '../core/colour';
import { filter } from '../core/filters';
import { point, short, times, xy, type Point } from '../core/geometry';
import { horizontal, radial, stop, vertical } from '../core/paint';
import { at, box, circle, line, path, stroke } from '../core/shapes';
import { edition } from '../editions';
import { GOLD } from '../tones';

/** The wood of the edition being drawn. */
export const timber = () => edition().lounge.wood;

/** Veins of a lighter wood; `across` and `along` say how close they lie in either direction. */
export const grain = (colour: string, across: number, along: number, seed: number) => {
  const [red, green, blue] = [1, 3, 5].map((start) => short(parseInt(colour.slice(start, start + 2), 16) / 255));
  // The noise becomes the opacity of one colour: what is darker than a third of it stays clear.
  const veins = `0 0 0 0 ${red} 0 0 0 0 ${green} 0 0 0 0 ${blue} 1.1 0 0 0 -0.46`;
  return filter(
    `<feTurbulence type="fractalNoise" baseFrequency="${across} ${along}" numOctaves="3" seed="${seed}"/>` +
      `<feColorMatrix values="${veins}"/><feComposite in2="SourceAlpha" operator="in"/>`,
    0,
  );
};

const gold = vertical([GOLD.pale, GOLD.light, GOLD.base, GOLD.dark]);

/** A wooden frame with a gold moulding around any picture of that size. */
export const framed = (width: number, height: number, inside: string) => {
  const depth = [
    stop(0, '#000000', 0.7),
    stop(0.14, '#000000', 0.12),
    stop(0.8, '#000000', 0),
    stop(1, '#000000', 0.3),
  ];
  const wood = vertical([timber().ink, timber().base, timber().light]);
  return (
    box(-9, -9, width + 18, height + 18, 3, wood, { stroke: timber().ink, strokeWidth: 2.4 }) +
    inside +
    box(0, 0, width, height, 0, vertical(depth)) +
    box(0, 0, width, height, 2, 'none', { stroke: GOLD.ink, strokeWidth: 6.4 }) +
    box(0, 0, width, height, 2, 'none', {
      stroke: vertical([GOLD.pale, GOLD.base, GOLD.dark, GOLD.light]),
      strokeWidth: 4,
    }) +
    box(-0.8, -1.2, width + 1.6, height, 2, 'none', { stroke: GOLD.white, strokeWidth: 0.8, opacity: 0.6 })
  );
};

export const panel = (width: number, height: number) => {
  const wood =
    box(0, 0, width, height, 0, vertical([timber().dark, timber().base, timber().dark])) +
    box(0, 0, width, height, 0, '#000000', { filter: grain(timber().light, 0.11, 0.006, 4), opacity: 0.4 });
  const inlay = { stroke: GOLD.base, strokeWidth: 1.2, opacity: 0.7 };
  return framed(width, height, wood) + box(10, 10, width - 20, height - 20, 2, 'none', inlay);
};

/** A flat pillar from the ceiling to the floor, its middle at x = 0. */
export const post = (floor: number) => {
  const wood = horizontal([timber().ink, timber().base, timber().light, timber().base, timber().ink]);
  return (
    box(-17, -4, 34, floor + 4, 0, wood) +
    box(-17, -4, 34, floor + 4, 0, '#000000', { filter: grain(timber().light, 0.13, 0.005, 9), opacity: 0.35 }) +
    line(`M-7 66V${floor - 34}M7 66V${floor - 34}`, GOLD.base, 1.6, { opacity: 0.85 }) +
    box(-21, 40, 42, 9, 2, gold, { stroke: GOLD.ink }) +
    box(-18, 49, 36, 4, 0, vertical([GOLD.light, GOLD.base, GOLD.dark])) +
    box(-21, floor - 20, 42, 20, 2, vertical([timber().light, timber().dark]), { stroke: timber().ink }) +
    box(-21, floor - 22, 42, 4, 1, gold)
  );
};

export const sconce = () => {
  const ball = radial([GOLD.white, GOLD.light, GOLD.dark], { centre: [0.4, 0.3], radius: 0.8 });
  return (
    stroke('M0 32V8', GOLD.ink, 6) +
    stroke('M0 32V8', GOLD.light, 3.6) +
    line('M-9 22Q0 30 9 22', GOLD.light, 2.6) +
    circle(0, 34, 6, ball, { stroke: GOLD.ink }) +
    path('M-10 -17H10L16 10H-16Z', vertical(['#fff2c4', '#ffe08a', '#ffb445']), {
      stroke: GOLD.dark,
      strokeWidth: 1.6,
    }) +
    line('M-16 10H16', GOLD.light, 3) +
    line('M-10 -17H10', GOLD.light, 2.4)
  );
};

/** Buttoned leather: every diamond is a small cushion. */
export const leather = (width: number, height: number, colour: Material) => {
  const [across, down] = [34, 24.5];
  /** From one corner of a cushion to the next, bent inwards. */
  const side = (from: Point, to: Point) => `Q${xy([(from[0] + to[0]) * 0.4, (from[1] + to[1]) * 0.3])} ${xy(to)}`;
  const corners = [point(0, -down), point(across / 2, 0), point(0, down), point(-across / 2, 0)];
  const outline = `M${xy(corners[0]!)}${corners.map((corner, i) => side(corner, corners[(i + 1) % 4]!)).join('')}Z`;
  const cushion = path(
    outline,
    radial([stop(0, colour.at(0.5)), stop(0.45, colour.at(0.32)), stop(1, colour.at(0.1))], {
      centre: [0.46, 0.34],
      radius: 0.62,
    }),
  );
  const button =
    circle(0, 0.8, 3.4, '#000000', { opacity: 0.5 }) +
    circle(0, 0, 2.3, radial(['#fff0b0', '#d08a20', '#5c2a00'], { centre: [0.4, 0.3], radius: 0.8 }));
  const places = times(Math.ceil(height / down) + 3, (row) =>
    times(Math.ceil(width / across) + 3, (column): Point => [
      (column - 1 + ((row + 1) % 2) / 2) * across,
      (row - 1) * down,
    ]),
  ).flat();
  return (
    box(0, 0, width, height, 0, colour.at(0.04)) +
    places.map(([x, y]) => at(x, y, cushion)).join('') +
    places.map(([x, y]) => at(x + across / 2, y, button)).join('')
  );
};
