import { times } from '../../core/geometry';
import { lamps, shine } from '../../core/light';
import { horizontal, radial, vertical } from '../../core/paint';
import { at, circle, ellipse, line, path } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { ball, bothSides, eye, flame, inked, modelled, symmetric } from '../parts/figure';
import { lantern } from '../parts/lights';
import { backdrop, darkCorners, rays } from '../scenery';
import { scales } from '../textures';
import { band, downTheTile, GOLD_BAND, tileFrame } from '../tile';

const hangingLantern = () => shine(0, 0, 78, '#ffd050', 0.95) + line('M0 -60V-40', '#ffd257', 3) + lantern();

const mane = () => {
  const [front, back] = [horizontal(['#067a86', '#12c9b4', '#a6fff0']), horizontal(['#04566e', '#0aa0a6', '#5ff0de'])];
  const lock = (i: number) =>
    flame([120 + i * 1.5, 128 - i * 4], 84 - Math.abs(i - 4) * 3, 24, 140 + i * 15, i % 2 ? front : back, 0.22);
  return modelled({ depth: 2, softness: 1.2, light: 0.6 }, bothSides(...times(9, lock)));
};

const horns = () =>
  modelled(
    { depth: 3, softness: 2 },
    bothSides(
      path(
        'M118 74C104 62 96 44 98 22C100 16 106 18 107 24C108 36 112 44 118 50' +
          'C118 40 122 32 128 28C133 26 135 31 132 36C128 44 130 56 138 68Z',
        vertical(['#fffbe0', '#ffdc74', '#c47a12']),
      ),
    ),
  );

const brows = () => {
  const fill = horizontal(['#5fd9cf', '#d8fff8', '#ffffff']);
  const edge = { stroke: '#0a7a80', strokeWidth: 1.3 };
  return modelled(
    { depth: 2.5, softness: 1.6, shade: '#04566e' },
    bothSides(
      flame([142, 104], 50, 17, 196, fill, 0.12, edge),
      flame([134, 96], 52, 17, 214, fill, 0.16, edge),
      flame([130, 92], 40, 15, 236, fill, 0.2, edge),
    ),
  );
};

const whiskers = () => {
  const curl = 'M190 158C222 160 236 138 226 120C220 110 208 118 214 126';
  return bothSides(line(curl, '#9a3c00', 8) + line(curl, '#ffd04a', 5));
};

const jaw = () =>
  path('M106 168Q150 156 194 168Q192 214 150 216Q108 214 106 168Z', vertical(['#7a0512', '#3a0008'])) +
  ellipse(150, 202, 26, 14, vertical(['#ff8a8a', '#d92a3a']));

const face = () => {
  const skull = symmetric('150,66 184,70 206,92 208,122 206,148 196,168 172,174 150,170');
  const muzzle = symmetric('150,122 170,124 188,134 196,152 186,166 166,166 150,160');
  const ivory = { stroke: '#5a1400', strokeWidth: 1 };
  return [
    modelled(
      { depth: 6, softness: 5, light: 0.8, shade: '#7a1400' },
      path(skull, vertical(['#fff0a0', '#ffc42e', '#f08a0c', '#b84a04'])),
    ),
    bothSides(
      path('M118 170L124 190L132 172Z', vertical(['#ffffff', '#ffe9c0']), ivory),
      path('M136 172L139 182L144 172Z', '#ffffff', ivory),
    ),
    modelled(
      { depth: 4, softness: 3, light: 0.9, shade: '#8a2000' },
      path(muzzle, vertical(['#fff6c0', '#ffd04a', '#f0960f'])),
    ),
    bothSides(
      modelled(
        { depth: 3, softness: 2, light: 0.9 },
        circle(132, 138, 12, vertical(['#fff0a0', '#ffb020', '#e07000'])),
      ),
      ellipse(131, 141, 6, 5, '#5a0a00'),
      line('M112 154Q126 162 146 152', '#b04a00', 2.4),
    ),
    bothSides(
      ellipse(120, 110, 22, 19, '#a80d12'),
      eye(120, 111, 16, { iris: ['#ff9a3a', '#e01e10', '#7a0008'], look: 2 }),
    ),
    brows(),
    bothSides(line('M146 118Q136 112 138 104M146 110Q140 104 142 98', '#b04a00', 2.4)),
  ].join('');
};

const browJewel = () =>
  path('M150 60L162 78L150 98L138 78Z', GOLD_BAND, { stroke: '#7a2a00', strokeWidth: 1 }) +
  path('M150 66L158 78L150 91L142 78Z', ball('#d8fff8', '#12c9b4', '#04566e'));

/** A meander that follows the corner of the frame. */
const fret = () => {
  const meander = 'M-14 22V-14H22M-6 22V-6H22M-14 22H2V2H22V-14';
  return line(meander, '#3a0008', 6.5) + line(meander, '#ffce4a', 3.4);
};

/** A good-natured dragon at the lantern festival. */
export const dragonLanterns: Game = {
  name: 'Dragon Lanterns',
  scene: () => [
    backdrop(radial(['#ff5a2a', '#c8120f', '#6a0212', '#2c0010'], { centre: [0.5, 0.4], radius: 0.75 })),
    rays({ from: [150, 120], radius: 240, count: 16, colour: '#ffb84a', opacity: 0.4, turn: 6 }),
    lamps({
      count: 16,
      colours: ['#ffb63a', '#ff7a1e', '#ffe08a'],
      area: [10, 10, 290, 200],
      radius: [4, 11],
      seed: 7,
    }),
    darkCorners('#300008'),
    bothSides(at(50, 88, hangingLantern(), { scale: 0.76 }) + at(38, 176, hangingLantern(), { scale: 0.48 })),
  ],
  frame: () =>
    tileFrame({
      bands: [band(4, GOLD_BAND), band(7, downTheTile('#ff5a3a', '#b80d12', '#5a0010')), band(3, GOLD_BAND)],
      seam: '#3a0008',
      shade: '#7a0010',
      ornaments: [bothSides(at(42, 40, fret(), { scale: 0.72 }))],
    }),
  light: { colour: '#ffd060', softness: 5, opacity: 0.5 },
  figure: () => [inked('#2a0008', mane(), horns(), whiskers(), jaw(), face(), browJewel())],
  glints: [[146, 74, 8]],
  title: {
    lines: [
      { text: 'DRAGON', y: 252, width: 254, height: 48, top: 10, texture: scales('#b03a00') },
      { text: 'LANTERNS', y: 281, width: 142, height: 18, spacing: 50, fill: vertical(['#ffffff', '#ffe3a0']) },
    ],
    fill: vertical(['#fffde0', '#ffe15a', '#ff9d0a', '#ffcf3c']),
    rim: '#ffe9a0',
    outline: '#7a0410',
    side: '#35000a',
  },
};
