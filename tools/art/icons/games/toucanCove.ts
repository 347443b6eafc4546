import { times } from '../../core/geometry';
import { horizontal, linearAt, radial, vertical } from '../../core/paint';
import { at, circle, ellipse, flipped, line, path, within } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { bothSides, flame, inked, MIDDLE, modelled, petal } from '../parts/figure';
import { frond, leaf } from '../parts/plants';
import { backdrop, darkCorners, rays } from '../scenery';
import { aroundTile, band, downTheTile, tileFrame } from '../tile';

const INK = '#14062a';

const sunsetBay = () => [
  backdrop(vertical(['#ff5a7a', '#ff8a6a', '#ffc27a', '#fff0b0'])),
  rays({ from: [96, 150], radius: 280, count: 20, colour: '#fff6d0', opacity: 0.5 }),
  circle(96, 150, 44, vertical(['#fffbe0', '#ffe08a'])),
  path('M0 176H300V300H0Z', vertical(['#ff9a8a', '#e0508a', '#7a2a9a'])),
  line('M70 184H124M60 192H108M84 200H140M20 190H40M180 188H214M196 198H260', '#fff0c0', 2.6, { opacity: 0.8 }),
  path('M196 178Q240 150 300 160V182H196Z', '#a83a7a'),
  at(0, 70, frond(96, 18, '#2aa86a', '#0a4a4a')) + at(4, 30, frond(80, 40, '#1f9a5a', '#0a4a4a')),
  at(300, 20, frond(90, 140, '#2aa86a', '#0a4a4a')),
  darkCorners('#b01a5a', 0.35),
];

const hibiscus = (colour: string, shade: string) => {
  const fill = horizontal([shade, colour, '#fff0f4']);
  const petals = times(5, (i) => petal([0, 0], 22, 20, i * 72 - 90, fill, { stroke: shade, strokeWidth: 0.9 }));
  return (
    modelled({ depth: 1.6, softness: 1.2 }, ...petals) +
    line('M0 0L10 -11', '#ffd23a', 3) +
    circle(11, -12, 3, '#fff0a0') +
    circle(0, 0, 4, shade)
  );
};

const beak = () => {
  const upper = 'M128 78C166 52 226 50 258 84C272 102 274 124 264 138C256 116 236 108 206 108C178 108 148 112 130 112Z';
  const lower = 'M132 112C164 108 206 106 232 114C242 120 240 128 228 130C196 136 160 132 138 128Z';
  const colours = linearAt(['#ffe83a', '#ffc01a', '#ff7a1a', '#e8241a'], [130, 60], [262, 120]);
  const tip = 'M236 60C262 78 276 110 264 140C250 132 238 100 236 60Z';
  return [
    modelled(
      { depth: 3, softness: 2.4, shade: '#8a1a04' },
      path(lower, linearAt(['#ffb01a', '#e8401a'], [130, 110], [240, 130])),
    ),
    modelled(
      { depth: 5, softness: 4, light: 0.9, shade: '#a01a04' },
      path(upper, colours),
      within(upper, path(tip, '#1c0c24') + path('M128 84Q180 66 226 74Q180 78 130 98Z', '#8af03a', { opacity: 0.85 })),
    ),
    line('M132 112Q190 104 240 112', '#7a1404', 2.6),
    line('M150 68Q196 50 236 70', '#ffffff', 5, { opacity: 0.75 }),
  ].join('');
};

const bird = () => {
  const coat = radial(['#5a4a8a', '#241a44', '#0c0618'], { centre: [0.42, 0.25], radius: 0.85 });
  const body =
    'M96 48C132 44 150 70 148 104C148 130 160 150 164 180C166 206 150 226 118 226' +
    'C70 228 44 196 48 150C50 118 52 52 96 48Z';
  const bib = 'M140 78C150 100 148 118 152 136C152 160 132 168 116 158C98 146 96 118 104 96C110 78 128 66 140 78Z';
  const wing = (turn: number, length: number) =>
    flame([74, 146], length, 30, turn, horizontal(['#4a3a7a', '#1a1034', '#0c0618']), 0.16, {
      stroke: '#6a5aa8',
      strokeWidth: 1,
    });
  return [
    modelled(
      { depth: 2, softness: 1.5, light: 0.6 },
      flame([84, 190], 70, 30, 110, vertical(['#2a1f4a', '#0c0618']), 0.1),
    ),
    modelled({ depth: 6, softness: 5, light: 0.6, shade: '#000000' }, path(body, coat)),
    modelled(
      { depth: 3, softness: 2.5, light: 0.9, shade: '#c06a1a' },
      path(bib, vertical(['#fffde0', '#ffe86a', '#ff9a3a'])),
    ),
    modelled({ depth: 1.6, softness: 1.2, light: 0.5 }, wing(86, 74), wing(100, 68), wing(116, 58)),
    ellipse(88, 60, 16, 8, '#ffffff', { opacity: 0.35, transform: 'rotate(-30 88 60)' }),
  ].join('');
};

const eye = () =>
  circle(116, 82, 17, radial(['#3ae0ff', '#0a8ae0', '#0a4aa8'])) +
  circle(116, 82, 10.5, '#10061c') +
  circle(112.5, 78, 3.8, '#ffffff') +
  circle(120, 87, 1.8, '#ffffff');

/** A toucan on its branch, with the sun going down behind the cove. */
export const toucanCove: Game = {
  name: 'Toucan Cove',
  scene: sunsetBay,
  frame: () => {
    const corner = inked(
      { colour: '#04302a', width: 1.4 },
      at(32, 30, leaf(34, 24) + leaf(34, 70) + leaf(30, -24)),
      at(30, 30, hibiscus('#ff4a8a', '#a80a4a')),
    );
    const low = inked(
      { colour: '#04302a', width: 1.4 },
      at(28, 214, leaf(30, 60) + leaf(28, 110)),
      at(26, 212, hibiscus('#ffb02a', '#d0500a'), { scale: 0.85 }),
    );
    return tileFrame({
      bands: [
        band(4, downTheTile('#fff0c0', '#ffc24a', '#c8740a')),
        band(7, downTheTile('#3af0c8', '#0aa89a', '#045a64')),
        band(3, downTheTile('#fff0c0', '#f0a83a', '#a85a08')),
      ],
      seam: '#04302a',
      shade: '#a01a5a',
      ornaments: [aroundTile(36, 7.5, () => circle(0, 0, 2, '#d8fff0')), bothSides(corner), flipped(low, MIDDLE)],
    });
  },
  light: { colour: '#fff6d0', softness: 8, opacity: 0.8 },
  figure: () => {
    const branch =
      line('M20 214Q110 196 250 210', '#6a3414', 17) + line('M26 209Q110 192 240 204', '#c87a3a', 5, { opacity: 0.7 });
    return [inked(INK, branch, bird(), beak(), eye())];
  },
  glints: [[206, 66, 9]],
  title: {
    lines: [
      { text: 'TOUCAN', y: 251, width: 254, height: 48, top: 9 },
      { text: 'COVE', y: 282, width: 92, height: 19, spacing: 90, fill: vertical(['#ffffff', '#b0fff0']) },
    ],
    fill: ['#ffe83a', '#ffc01a', '#ff9a1a', '#ff7a1a', '#ff5a2a', '#f03a2a'].map((colour) =>
      vertical(['#fffbe0', colour, colour]),
    ),
    outline: '#3a0a5a',
    side: '#160228',
  },
};
