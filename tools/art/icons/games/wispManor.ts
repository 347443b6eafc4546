import { polar, times, xy } from '../../core/geometry';
import { shine } from '../../core/light';
import { fading, radial, vertical } from '../../core/paint';
import { at, box, circle, ellipse, line, path } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { bothSides, inked, modelled } from '../parts/figure';
import { candle } from '../parts/lights';
import { GILT } from '../parts/metal';
import { backdrop, darkCorners, stars } from '../scenery';
import { aroundTile, band, downTheTile, tileFrame } from '../tile';

const INK = '#160a34';

const manor = () => {
  const lit = vertical(['#f8ffa0', '#c8e83a']);
  const window = (x: number, y: number) => path(`M${x} ${y}v-10a5 5 0 0 1 10 0v10Z`, lit);
  const house =
    'M14 214V140L8 140L34 104L60 140H54V158H78V118L70 118L92 84L114 118' +
    'H108V214ZM192 214V126H186L208 92L230 126H224V152H244V134' +
    'L238 134L262 100L288 134H282V214Z';
  return (
    path(house, vertical(['#3a1a80', '#1c0a4c'])) +
    window(29, 168) +
    window(29, 198) +
    window(87, 148) +
    window(87, 178) +
    window(203, 156) +
    window(203, 186) +
    window(257, 162) +
    window(257, 192)
  );
};

/** A greenish full moon, 92 px wide. */
export const paleMoon = () =>
  shine(0, 0, 110, '#d8ffa0', 0.8) +
  circle(0, 0, 46, radial(['#fbffe0', '#e0f8a0', '#a8d86a'], { centre: [0.42, 0.35], radius: 0.7 })) +
  circle(-14, -12, 7, '#b8e080', { opacity: 0.6 }) +
  circle(14, 12, 10, '#b8e080', { opacity: 0.6 });

const night = () => [
  backdrop(vertical(['#2a0f7a', '#6a3ad8', '#5ac0c8', '#c8ffa0'])),
  stars(30, 110, '#e8ffd0'),
  at(206, 72, paleMoon()),
  manor(),
  path('M0 220Q60 204 130 214T300 208V300H0Z', vertical(['#2a1a6a', '#0e0630'])),
  darkCorners('#0a0430', 0.5),
  shine(240, 122, 56, '#ffd84a', 0.9),
];

/** A branched candlestick with three lit candles. */
const candlestick = () => {
  const arms = 'M0 34V-2M-19 -10Q-19 8 0 8Q19 8 19 -10';
  return (
    line(arms, '#7a4400', 8.5) +
    line(arms, '#ffcf4a', 5.5) +
    at(-19, -11, candle(9, 19)) +
    at(0, -5, candle(9, 19)) +
    at(19, -11, candle(9, 19)) +
    modelled(2, ellipse(0, 34, 12, 5, GILT))
  );
};

const ghost = () => {
  const sheet =
    'M150 30C196 30 214 66 214 108C214 140 222 166 232 190C238 206 222 212 212 202' +
    'C204 220 186 218 180 204C172 222 152 222 146 206' +
    'C138 222 118 220 114 204C104 216 88 212 90 196C98 172 86 138 86 108C86 66 104 30 150 30Z';
  const glow = radial(['#ffffff', '#f0fff4', '#b0f5d8', '#5ac8c0'], { centre: [0.45, 0.28], radius: 0.8 });
  const eye =
    ellipse(172, 92, 12.5, 17, '#1c0e44') +
    ellipse(172, 101, 8, 7, fading('#8a5aff', 0.9)) +
    circle(167, 84, 5, '#ffffff') +
    circle(177, 98, 2.2, '#ffffff');
  const cheek = ellipse(193, 112, 11, 7, fading('#ff7ab8', 0.7));
  return [
    modelled({ depth: 7, softness: 6, light: 0.95, shade: '#1a8a9a', shadeOpacity: 0.5 }, path(sheet, glow)),
    bothSides(eye, cheek),
    path('M140 118Q150 138 160 118Q150 122 140 118Z', '#1c0e44', {
      stroke: '#1c0e44',
      strokeWidth: 3,
      strokeLinejoin: 'round',
    }),
    ellipse(120, 54, 15, 8, '#ffffff', { opacity: 0.8, transform: 'rotate(-34 120 54)' }),
  ];
};

/** The butler's outfit. */
const butlerDress = () =>
  modelled(
    { depth: 2.5, softness: 1.8 },
    bothSides(path('M152 154L178 142Q184 154 178 168L152 158Z', vertical(['#8a4af0', '#4a14a8']))),
    box(143, 147, 14, 16, 5, vertical(['#b07aff', '#5a1fc0'])),
  ) +
  at(
    150,
    36,
    modelled(
      { depth: 3, softness: 2, light: 0.6 },
      ellipse(0, 2, 40, 8, vertical(['#5a4a8a', '#1c1038'])),
      path('M-24 0L-27 -34Q0 -42 27 -34L24 0Q0 7 -24 0Z', vertical(['#6a5a9a', '#2c1f54'])),
    ) + path('M-24.6 -9Q0 -2 24.6 -9L24 0Q0 7 -24 0Z', vertical(['#d8ff7a', '#7ac83a'])),
    { turn: -7 },
  );

const railing = (i: number) =>
  i % 2 ? circle(0, 0, 2.2, '#b8a8f0') : path('M0 -8L3.2 -2L1.4 6H-1.4L-3.2 -2Z', vertical(['#e8e0ff', '#8a7ac8']));

const cobweb = () => {
  const step = 22.5;
  const spokes = times(5, (i) => `M0 0L${xy(polar(46, i * step))}`);
  const threads = [16, 29, 42].flatMap((radius) =>
    times(4, (i) => {
      const [from, sag, to] = [
        polar(radius, i * step),
        polar(radius * 0.86, (i + 0.5) * step),
        polar(radius, (i + 1) * step),
      ];
      return `M${xy(from)}Q${xy(sag)} ${xy(to)}`;
    }),
  );
  return line([...spokes, ...threads].join(''), '#f0eaff', 1.4, { opacity: 0.75 });
};

/** The ghost of a butler who still lights the way to dinner. */
export const wispManor: Game = {
  name: 'Wisp Manor',
  scene: night,
  frame: () =>
    tileFrame({
      bands: [
        band(3, downTheTile('#c8bcf0', '#6a5aa8', '#2a1f5a')),
        band(9, downTheTile('#4a3a8a', '#24164e', '#100828')),
        band(3, downTheTile('#c8bcf0', '#6a5aa8', '#2a1f5a')),
      ],
      seam: '#0c0624',
      ornaments: [aroundTile(44, 7.5, railing), at(30, 30, cobweb())],
    }),
  light: { colour: '#9affd0', softness: 11 },
  figure: () => [
    at(15, 28, inked(INK, ...ghost(), butlerDress()), { scale: 0.9 }),
    inked({ colour: INK, width: 2 }, at(232, 154, candlestick(), { turn: 8 })),
  ],
  title: {
    lines: [
      {
        text: 'WISP',
        y: 250,
        width: 206,
        height: 54,
        wave: 5,
        cap: { colour: '#a8f03a', shade: '#2a7a0c', thickness: 6, drip: 18, seed: 12 },
      },
      { text: 'MANOR', y: 282, width: 112, height: 19, spacing: 80, fill: vertical(['#ffffff', '#d8c8ff']) },
    ],
    fill: vertical(['#ffffff', '#e8fff0', '#8ae8c0']),
    outline: '#2a1268',
    side: '#0e042c',
  },
};
