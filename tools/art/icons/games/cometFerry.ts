import { blur } from '../../core/filters';
import { disc } from '../../core/geometry';
import { horizontal, radial, vertical } from '../../core/paint';
import { at, circle, ellipse, line, path, within } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { ball, flame, gleam, inked, modelled } from '../parts/figure';
import { GILT, STEEL } from '../parts/metal';
import { backdrop, darkCorners, stars } from '../scenery';
import { polish } from '../textures';
import { aroundTile, band, downTheTile, SILVER_BAND, tileFrame } from '../tile';

const SPACE = '#0a0a34';

const ringedPlanet = () => {
  const ring = (outline: string) => line(outline, '#7a2a6a', 9) + line(outline, '#ffe0f0', 5.5);
  const stripes = path('M-44 -16Q0 -4 44 -16V-4Q0 10 -44 -4ZM-44 14Q0 26 44 14V22Q0 36 -44 22Z', '#c8301f', {
    opacity: 0.45,
  });
  return at(
    0,
    0,
    ring('M-62 0A62 17 0 0 1 62 0') +
      modelled(
        { depth: 5, softness: 4, shade: '#5a0a3a' },
        circle(0, 0, 40, ball('#ffe9a0', '#ff9a3a', '#e0402a')),
        within(disc(40), stripes),
      ) +
      ring('M-62 0A62 17 0 0 0 62 0'),
    { turn: -20 },
  );
};

const nebula = () => {
  const cloud = (x: number, y: number, size: number, colour: string, turn: number) =>
    at(x, y, ellipse(0, 0, size, size * 0.45, colour, { opacity: 0.6, filter: blur(14) }), { turn });
  return [
    backdrop(vertical(['#0a0a40', '#1f1a8a', '#3a2ac0', '#0f0a4a'])),
    cloud(80, 110, 120, '#ff3ac0', -30) + cloud(220, 170, 110, '#1ad0e0', -24) + cloud(190, 50, 80, '#8a4aff', 10),
    stars(70, 240),
    at(66, 84, ringedPlanet(), { scale: 0.82 }),
    circle(250, 150, 15, ball('#e0fff8', '#3ad0c0', '#0a5a7a')),
    darkCorners('#04042a', 0.5),
  ];
};

/** The rocket points up; it is turned as a whole. */
const rocket = () => {
  const hull = 'M0 -92C26 -70 34 -34 32 4C31 24 26 40 22 50H-22C-26 40 -31 24 -32 4C-34 -34 -26 -70 0 -92Z';
  const white = horizontal(['#b8c4e8', '#ffffff', '#ffffff', '#9aa8d8']);
  const red = horizontal(['#a80a2a', '#ff4a5a', '#ff8a8a', '#c01030']);
  const sideFin = 'M30 0C52 12 62 36 58 70C46 58 34 52 20 50Z';
  const exhaust = [
    flame([0, 56], 96, 44, 90, vertical(['#ff5a1a', '#ff9a1a']), 0),
    flame([0, 56], 74, 30, 90, vertical(['#ffb01a', '#ffe03a']), 0),
    flame([0, 56], 48, 16, 90, '#fffbe0', 0),
  ];
  return [
    ...exhaust,
    modelled({ depth: 3, softness: 2 }, path(sideFin, red), path(sideFin, red, { transform: 'scale(-1 1)' })),
    modelled({ depth: 2, softness: 1.4 }, path('M-18 48H18L24 64H-24Z', STEEL)),
    modelled(
      { depth: 4, softness: 3, shade: '#2a2a7a' },
      path(hull, white),
      within(hull, path('M-40 -100H40V-52Q0 -64 -40 -52Z', red) + path('M-40 26Q0 36 40 26V38Q0 48 -40 38Z', red)),
    ),
    modelled({ depth: 2, softness: 1.4 }, circle(0, -18, 20, GILT)),
    circle(0, -18, 14.5, radial(['#d8ffff', '#3ab8f0', '#0a3a9a'], { centre: [0.4, 0.3], radius: 0.8 })) +
      gleam(-5, -24, 5.5),
    modelled({ depth: 2, softness: 1.4 }, path('M-5 14Q0 8 5 14V66Q0 74 -5 66Z', red)),
    line('M-17 -52Q-24 -20 -22 8', '#ffffff', 4, { opacity: 0.9 }),
  ].join('');
};

const smoke = () => {
  const puff = (x: number, y: number, radius: number) =>
    modelled(
      { depth: 3, softness: 3, light: 0.9, shade: '#6a5ac8', shadeOpacity: 0.5 },
      circle(x, y, radius, vertical(['#ffffff', '#d8d8ff'])),
    );
  return puff(62, 214, 26) + puff(94, 220, 22) + puff(36, 198, 18) + puff(78, 194, 16) + puff(122, 224, 20);
};

/** Warning stripes between steel rails. */
const hazard = () => path('M-7 6L0 -6H8L1 6Z', '#1a1a3a');

/** The daily rocket between the planets. */
export const cometFerry: Game = {
  name: 'Comet Ferry',
  scene: nebula,
  frame: () =>
    tileFrame({
      bands: [band(3.5, SILVER_BAND), band(8, downTheTile('#ffe04a', '#ffb81a', '#d98a0a')), band(3.5, SILVER_BAND)],
      seam: SPACE,
      shade: '#06063a',
      ornaments: [aroundTile(60, 7.5, hazard)],
    }),
  light: { colour: '#ffe0a0', softness: 8, opacity: 0.6 },
  figure: () => [
    inked(SPACE, at(178, 104, rocket(), { turn: 38, scale: 1.06 })),
    inked({ colour: SPACE, width: 2 }, smoke()),
  ],
  glints: [
    [208, 58, 9],
    [34, 150, 8],
  ],
  title: {
    lines: [
      { text: 'COMET', y: 251, width: 242, height: 50, lean: 0.12, texture: polish(-72, 34) },
      {
        text: 'FERRY',
        y: 282,
        width: 104,
        height: 19,
        spacing: 80,
        lean: 0.12,
        fill: vertical(['#ffffff', '#ffe08a']),
      },
    ],
    fill: vertical(['#ffffff', '#d0e8ff', '#7ab0ff', '#4a6af0']),
    rim: '#ffe27a',
    outline: '#141060',
    side: '#060428',
  },
};
