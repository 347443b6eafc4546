import { star, times } from '../../core/geometry';
import { glint, shine } from '../../core/light';
import { horizontal, radial, stop, vertical } from '../../core/paint';
import { at, box, circle, line, path, within } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { ball, bothSides, inked, modelled } from '../parts/figure';
import { candle } from '../parts/lights';
import { GILT } from '../parts/metal';
import { backdrop, darkCorners } from '../scenery';
import { aroundTile, band, downTheTile, GOLD_BAND, tileFrame } from '../tile';

const SOOT = '#22060e';

const bottle = (colour: string, shade: string, round: boolean) => {
  const outline = round
    ? 'M-5 -34V-22C-16 -18 -17 0 -12 0H12C17 0 16 -18 5 -22V-34Z'
    : 'M-5 -42V-28L-9 -22V0H9V-22L5 -28V-42Z';
  return (
    path(outline, horizontal([shade, colour, colour, shade])) +
    box(-6, round ? -40 : -48, 12, 7, 2, '#c8864a') +
    line('M-6 -18V-5', '#ffffff', 2.4, { opacity: 0.6 })
  );
};

const cellar = () => {
  const brick = (i: number) => {
    const [row, column] = [Math.floor(i / 7), i % 7];
    return box(
      column * 48 - (row % 2) * 24 - 10,
      row * 26 - 6,
      45,
      23,
      5,
      row % 3 === column % 3 ? '#8a4030' : '#7a3428',
    );
  };
  const shelf = (y: number) =>
    box(0, y, 300, 10, 0, vertical(['#e0924a', '#8a4a1a'])) + box(0, y + 10, 300, 6, 0, '#2a0c10', { opacity: 0.5 });
  return [
    backdrop('#54201f'),
    ...times(63, brick),
    backdrop(
      radial([stop(0, '#ffb05a', 0.55), stop(0.5, '#c8501f', 0.15), stop(1, '#24060f', 0.75)], {
        centre: [0.5, 0.42],
        radius: 0.7,
      }),
    ),
    shelf(88) + shelf(178),
    at(40, 88, bottle('#4ae0c8', '#0a5a6a', true)) +
      at(68, 88, bottle('#ffd23a', '#a85a0a', false)) +
      at(262, 88, bottle('#8af05a', '#1a6a2a', true)) +
      at(234, 88, bottle('#6ab0ff', '#1a3a9a', false)),
    at(38, 178, shine(0, -36, 44, '#ffb03a', 0.9) + candle(12, 26)) + at(262, 178, bottle('#ff6a5a', '#8a0a1a', false)),
    darkCorners('#1a0408', 0.55),
  ];
};

const BULB = 'M150 214A62 62 0 0 1 128 94V48H172V94A62 62 0 0 1 150 214Z';

/** What brews in the flask: a glowing surface, rising bubbles and a few captured stars. */
const potion = () => {
  const liquid = 'M60 128Q90 116 120 128T180 126T240 128V230H60Z';
  const bubble = (x: number, y: number, radius: number) =>
    circle(x, y, radius, '#ffd0f8', { opacity: 0.85 }) +
    circle(x - radius * 0.3, y - radius * 0.3, radius * 0.35, '#ffffff');
  return within(
    BULB,
    [
      path(liquid, vertical(['#ff7ae8', '#f01ac0', '#a010d8', '#4a0aa8'])),
      line('M60 128Q90 116 120 128T180 126T240 128', '#ffe0fa', 4),
      bubble(122, 150, 6) +
        bubble(138, 176, 4.5) +
        bubble(176, 146, 7.5) +
        bubble(166, 172, 3.6) +
        bubble(186, 180, 5) +
        bubble(112, 180, 3.6),
      at(150, 158, path(star(5, 17, 8), vertical(['#fffbe0', '#ffd83a']))) +
        at(196, 158, glint(9)) +
        at(118, 196, glint(7)),
    ].join(''),
  );
};

const flask = () => {
  const glass = radial([stop(0, '#ffffff', 0), stop(0.8, '#e0f4ff', 0.05), stop(1, '#d8b0ff', 0.5)]);
  const cork = 'M132 24H168L165 52H135Z';
  return [
    path(BULB, '#3a0a3a', { opacity: 0.55 }),
    potion(),
    modelled(
      { depth: 4, softness: 3, light: 0.5, shade: '#3a0a7a' },
      path(BULB, glass, { stroke: '#e8fbff', strokeWidth: 3, strokeOpacity: 0.9 }),
    ),
    line('M102 140Q104 118 122 108', '#ffffff', 8, { opacity: 0.9 }) +
      circle(100, 160, 4.5, '#ffffff', { opacity: 0.9 }),
    line('M138 58V88', '#ffffff', 5, { opacity: 0.6 }),
    modelled({ depth: 3, softness: 2 }, path(cork, vertical(['#f0b87a', '#b8743a', '#7a441a']))),
    modelled({ depth: 2, softness: 1.4, light: 0.9 }, box(122, 46, 56, 13, 6, GILT), box(122, 88, 56, 11, 5, GILT)),
  ];
};

const tag = () =>
  at(
    0,
    0,
    inked(
      { colour: SOOT, width: 1.4 },
      circle(0, 0, 15, GILT),
      circle(0, 0, 10.5, ball('#ffd0f8', '#e02ac0', '#5a0a7a')),
    ),
  );

/** A bubbling flask in an alchemist's cellar. */
export const elixirCellar: Game = {
  name: 'Elixir Cellar',
  scene: cellar,
  frame: () =>
    tileFrame({
      bands: [band(4, GOLD_BAND), band(8, downTheTile('#8a4a24', '#5a2410', '#2a0e06')), band(3, GOLD_BAND)],
      seam: SOOT,
      shade: '#240608',
      ornaments: [
        aroundTile(40, 8, (i) => (i % 2 ? circle(0, 0, 1.8, '#ffcf4a') : line('M0 -3.5V3.5M-3 0H3', '#ffcf4a', 1.5))),
        bothSides(at(31, 29, tag())),
      ],
    }),
  light: { colour: '#ff5ae0', softness: 12 },
  figure: () => [inked(SOOT, ...flask())],
  glints: [[196, 120, 10]],
  title: {
    lines: [
      { text: 'ELIXIR', y: 251, width: 240, height: 51, top: -7, bottom: -2 },
      { text: 'CELLAR', y: 282, width: 118, height: 19, spacing: 80, fill: vertical(['#ffffff', '#ffd88a']) },
    ],
    fill: vertical(['#ffffff', '#ffc0f4', '#f03ac8', '#a01ad0']),
    rim: '#ffe6a0',
    outline: '#3a0a2a',
    side: '#160210',
  },
};
