import { points, times } from '../../core/geometry';
import { lamps, shine } from '../../core/light';
import { horizontal, linearAt, radial, stop, vertical } from '../../core/paint';
import { line, path } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { bothSides, eye, flame, gleam, inked, modelled, tapered } from '../parts/figure';
import { backdrop, darkCorners, rays } from '../scenery';
import { aroundTile, band, downTheTile, tileFrame } from '../tile';

const CHAR = '#1c0408';

const volcano = () => [
  backdrop(vertical(['#1a0420', '#5a0626', '#c81a14', '#ff7a1a'])),
  shine(150, 120, 150, '#ff3a1a', 0.8),
  rays({ from: [150, 130], radius: 260, count: 18, colour: '#ff9a3a', opacity: 0.35 }),
  path('M0 210L46 168L84 196L128 150H172L216 196L254 168L300 210V300H0Z', vertical(['#4a0a1c', '#1a0410'])),
  line('M50 174Q58 190 50 206M248 172Q240 190 250 206', '#ff8a1a', 4),
  lamps({
    count: 30,
    colours: ['#ffb03a', '#ff6a1a', '#ffe08a'],
    area: [10, 10, 290, 200],
    radius: [1.5, 4],
    opacity: 1,
    seed: 5,
  }),
  darkCorners('#1a0210', 0.5),
];

/** Feathers along the bone of the right wing: from its tip, high above the head, down to the shoulder. */
const wing = () => {
  const long = horizontal(['#8a0410', stop(0.4, '#f02a0c'), stop(0.75, '#ff8a14'), '#ffe27a']);
  const short = horizontal(['#c8200a', stop(0.5, '#ff7a12'), '#ffe06a']);
  const edge = { stroke: '#5a0408', strokeWidth: 1.3 };
  const row = (count: number, length: number, width: number, fill: string) =>
    times(count, (i) => {
      const way = i / (count - 1);
      const root = [206 - 44 * way, 84 + 66 * way ** 1.3] as const;
      return flame(root, length * (1 - 0.3 * (way - 0.35) ** 2), width, -72 + way * 118, fill, 0.08, edge);
    }).toReversed();
  const downy = vertical(['#ffe27a', '#ff9a14']);
  return (
    modelled({ depth: 1.6, softness: 1.1, light: 0.35, shade: '#5a0408' }, ...row(9, 76, 25, long)) +
    modelled({ depth: 1.6, softness: 1.1, light: 0.4, shade: '#5a0408' }, ...row(7, 48, 23, short)) +
    modelled({ depth: 1.4, softness: 1, light: 0.5, shade: '#8a2404' }, ...row(6, 26, 18, downy))
  );
};

const body = () => {
  const spine = points('148,226 148,196 146,168 138,140 134,118 140,98 152,84');
  const { outline } = tapered(spine, [18, 30, 34, 27, 19, 17, 18]);
  const down = points('138,122 139,137 141,152 144,168 146,184 147,200').map(([x, y], i) => {
    const half = Math.min(13, 6 + i * 2);
    return `M${x - half} ${y}q${half / 2} ${half * 0.8} ${half} 0q${half / 2} ${half * 0.8} ${half} 0`;
  });
  return modelled(
    { depth: 5, softness: 4, light: 0.8, shade: '#7a0a04' },
    path(outline, linearAt(['#ff9a1a', '#f0400c', '#b8140c'], [0, 80], [0, 220])),
    line(down.join(''), '#ffc23a', 3.4),
  );
};

/** The head looks to the right, its crest blown back by the heat. */
const head = () => {
  const fire = horizontal(['#ff5a10', '#ffb02a', '#fff6b0']);
  const crest = [
    flame([146, 72], 56, 16, -108, fire, 0.2),
    flame([142, 74], 54, 16, -136, fire, 0.2),
    flame([138, 82], 46, 14, -164, fire, 0.2),
  ];
  const skull = 'M150 52C170 50 186 62 190 78C192 92 180 106 160 108C140 108 126 98 126 80C126 64 136 53 150 52Z';
  const beak = 'M180 66C198 66 214 76 216 96C217 102 211 104 208 99C202 92 192 94 184 92C176 86 174 72 180 66Z';
  return [
    modelled({ depth: 1.6, softness: 1, light: 0.5 }, ...crest),
    modelled(
      { depth: 5, softness: 4, light: 0.85, shade: '#8a1404' },
      path(skull, radial(['#ffe06a', '#ff9a1a', '#f0440c'], { centre: [0.45, 0.25], radius: 0.85 })),
    ),
    modelled(
      { depth: 3, softness: 2, light: 0.95, shade: '#8a4a00' },
      path(beak, vertical(['#fffbe0', '#ffd24a', '#f09a12'])),
    ),
    path('M140 76Q158 62 182 70Q178 88 160 90Q146 88 140 76Z', '#9a0a0c'),
    eye(163, 77, 10.5, { iris: ['#fffbd0', '#ffe01a', '#ff8a00'], look: 1.5 }),
    path('M142 68Q160 56 184 68L182 74Q164 66 146 76Z', '#6a0408'),
    gleam(196, 76, 6, 24),
  ];
};

/** Cracks through the basalt, with the fire showing. */
const crack = (i: number) => {
  const outline = i % 2 ? 'M-9 -6L-3 -1L-6 3L2 7' : 'M-6 7L-1 1L5 3L10 -6M-1 1L-4 -6';
  return line(outline, '#ff5a0a', 3.6, { opacity: 0.6 }) + line(outline, '#ffd23a', 1.5);
};

/** A phoenix that rises from its volcano. */
export const emberRoost: Game = {
  name: 'Ember Roost',
  scene: volcano,
  frame: () =>
    tileFrame({
      bands: [band(14, downTheTile('#6a5a64', '#3a2a34', '#1c1018'))],
      seam: '#0a0206',
      shade: '#12020a',
      light: 0.5,
      ornaments: [aroundTile(30, 7, crack)],
    }),
  light: { colour: '#ffc03a', softness: 7, opacity: 0.7 },
  figure: () => [inked(CHAR, bothSides(wing()), body(), ...head())],
  glints: [
    [238, 40, 10],
    [62, 40, 8],
  ],
  title: {
    lines: [
      { text: 'EMBER', y: 251, width: 238, height: 52, top: -8, bottom: -3 },
      { text: 'ROOST', y: 282, width: 108, height: 19, spacing: 80, fill: vertical(['#ffffff', '#ffc27a']) },
    ],
    fill: vertical(['#fffbd0', '#ffe03a', '#ff8a0a', '#e0260a']),
    rim: '#ffd27a',
    outline: '#3a060c',
    side: '#160206',
  },
};
