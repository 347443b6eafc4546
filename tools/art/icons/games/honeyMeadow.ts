import { polygon, regularPoints, times } from '../../core/geometry';
import { fading, linearAt, radial, stop, vertical } from '../../core/paint';
import { at, circle, ellipse, line, path, within } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { ball, bothSides, gleam, inked, modelled, petal } from '../parts/figure';
import { backdrop, darkCorners, rays } from '../scenery';
import { aroundTile, band, downTheTile, tileFrame } from '../tile';

const BROWN = '#3a1a00';

const daisy = (size: number) => {
  const petals = times(9, (i) => petal([0, 0], size, size * 0.5, i * 40, vertical(['#ffffff', '#e8eeff'])));
  return petals.join('') + circle(0, 0, size * 0.34, ball('#fff3a0', '#ffb81a', '#d97a00'));
};

const meadow = () => [
  backdrop(vertical(['#2fa4ff', '#8fdcff', '#f4ffd8'])),
  rays({ from: [150, 118], radius: 250, count: 18, opacity: 0.6 }),
  path('M0 186Q70 150 150 178T300 168V300H0Z', vertical(['#b8f060', '#4fb02a'])),
  path('M0 214Q90 186 170 206T300 196V300H0Z', vertical(['#8fe04a', '#1f8a1c'])),
  at(40, 196, daisy(15)) + at(262, 190, daisy(17)) + at(70, 214, daisy(10)) + at(236, 216, daisy(11)),
  darkCorners('#0a5ab0', 0.3),
];

/** Honey that runs down over the upper rim. */
const honeyDrip = () => {
  const outline =
    'M14 78C8 40 30 8 74 8H226C270 8 292 40 286 78C286 92 274 92 274 78V60C274 44 262 40 254 42C248 44 250 62 243 62' +
    'C236 62 238 38 226 34C214 32 210 40 208 52C206 62 196 62 195 52C194 38 190 30 176 28H112C100 30 100 36 99 44' +
    'C98 52 89 52 88 44C87 34 80 32 70 34C58 38 56 52 55 72C54 84 42 84 41 72' +
    'C41 56 38 52 32 56C26 60 26 70 26 78C26 92 14 92 14 78Z';
  return (
    modelled(
      { depth: 3, softness: 2, light: 0.95, shade: '#8a3a00' },
      path(outline, vertical([stop(0, '#fff0a0'), stop(0.3, '#ffc01f'), stop(1, '#f08a00')])),
    ) + line('M40 34Q52 18 78 17H118', '#ffffff', 4, { opacity: 0.75 })
  );
};

const wings = () => {
  const glass = radial([stop(0, '#ffffff', 0.95), stop(0.7, '#c8f4ff', 0.9), stop(1, '#7fd0f0', 0.95)]);
  const upper = 'M150 132C168 84 206 42 238 50C266 60 262 112 226 132C200 144 170 142 150 132Z';
  const lower = 'M150 138C180 130 222 136 230 156C234 176 210 190 190 182C170 172 158 156 150 138Z';
  const veins = line('M150 128Q196 92 232 76M200 100L234 104', '#5fb0dc', 2, { strokeOpacity: 0.7 });
  return modelled(
    { depth: 2, softness: 1.5, shade: '#2a7ab0' },
    bothSides(path(upper, glass) + path(lower, glass) + veins),
  );
};

const bee = () => {
  const body =
    'M150 104C196 104 210 136 202 168C194 200 170 218 150 226C130 218 106 200 98 168C90 136 104 104 150 104Z';
  const head = 'M150 42C194 42 212 70 210 96C208 126 184 140 150 140C116 140 92 126 90 96C88 70 106 42 150 42Z';
  const fuzz = radial(['#fff8b0', '#ffd42a', '#f59a00', '#c96a00'], { centre: [0.45, 0.25], radius: 0.85 });
  const stripe = (y: number) => path(`M80 ${y}Q150 ${y + 22} 220 ${y}v17Q150 ${y + 39} 80 ${y + 17}Z`, '#3a1a00');
  const feeler = line('M132 50Q120 24 100 22', BROWN, 6) + circle(98, 22, 8.5, ball('#ffe27a', '#f09a00', '#a85000'));
  const eye =
    ellipse(176, 92, 15, 18, '#24100a') +
    ellipse(176, 100, 10, 8, fading('#ff9a3a', 0.8)) +
    circle(171, 84, 6, '#ffffff') +
    circle(181, 98, 2.6, '#ffffff') +
    ellipse(196, 114, 12, 7.5, fading('#ff5a4a', 0.75));
  return [
    modelled({ depth: 5, softness: 4, shade: '#8a3a00' }, path(body, fuzz), within(body, stripe(146) + stripe(180))),
    bothSides(feeler),
    modelled({ depth: 6, softness: 5, light: 0.85, shade: '#a04800' }, path(head, fuzz)),
    bothSides(eye),
    path('M136 112Q150 132 164 112Q150 117 136 112Z', '#7a1a10', {
      stroke: BROWN,
      strokeWidth: 2.5,
      strokeLinejoin: 'round',
    }),
    gleam(120, 62, 16, -28, 0.7),
  ];
};

/** A bee between sunny flowers; the frame is a honeycomb. */
export const honeyMeadow: Game = {
  name: 'Honey Meadow',
  scene: meadow,
  frame: () => {
    const cell = path(polygon(regularPoints(6, 7, 0)), linearAt(['#ffe27a', '#f59a00'], [0, -7], [0, 7]), {
      stroke: '#7a3a00',
      strokeWidth: 1.4,
    });
    return tileFrame({
      bands: [
        band(3, downTheTile('#fff0a8', '#ffc02a', '#b86a00')),
        band(9, '#8a4200'),
        band(3, downTheTile('#fff0a8', '#e89a12', '#9a5200')),
      ],
      seam: BROWN,
      shade: '#0a6a3a',
      ornaments: [aroundTile(70, 7.5, () => cell), honeyDrip()],
    });
  },
  light: { colour: '#fffbd0' },
  figure: () => [inked('#2a1200', wings(), ...bee())],
  glints: [[206, 66, 9]],
  title: {
    lines: [
      {
        text: 'HONEY',
        y: 250,
        width: 238,
        height: 52,
        top: 10,
        cap: { colour: '#ffb81a', shade: '#a04a00', thickness: 7, drip: 18, seed: 6 },
      },
      { text: 'MEADOW', y: 281, width: 132, height: 19, spacing: 70, fill: vertical(['#ffffff', '#d8ff8a']) },
    ],
    fill: vertical(['#fffef0', '#fff3c0', '#ffe08a']),
    outline: '#4a2400',
    side: '#1f0e00',
  },
};
