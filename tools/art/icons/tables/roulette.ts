import { blur } from '../../core/filters';
import { polar, short, times } from '../../core/geometry';
import { fitted } from '../../core/lettering';
import { horizontal, radial, radialAt, stop, vertical } from '../../core/paint';
import { at, circle, ellipse, group, path, turned } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { ball, inked, modelled } from '../parts/figure';
import { GILT } from '../parts/metal';
import { polish } from '../textures';
import { felt, tableFrame } from './table';

/** The order on a wheel with a single zero. */
const NUMBERS = [
  0, 32, 15, 19, 4, 21, 2, 25, 17, 34, 6, 27, 13, 36, 11, 30, 8, 23, 10, 5, 24, 16, 33, 1, 20, 14, 31, 9, 22, 18, 29, 7,
  28, 12, 35, 3, 26,
];
const STEP = 360 / NUMBERS.length;
const POCKET = {
  green: { colour: '#2fd05a', shade: '#0a6a24' },
  red: { colour: '#f0243c', shade: '#8a0418' },
  black: { colour: '#3a3450', shade: '#0c0a16' },
};

/** A field between two circles, its middle at the top. */
const field = (inner: number, outer: number, fill: string) => {
  const corner = (radius: number, side: number) =>
    polar(radius, -90 + (side * STEP) / 2)
      .map(short)
      .join(' ');
  const outline =
    `M${corner(outer, -1)}A${outer} ${outer} 0 0 1 ${corner(outer, 1)}` +
    `L${corner(inner, 1)}A${inner} ${inner} 0 0 0 ${corner(inner, -1)}Z`;
  return path(outline, fill, { stroke: '#ffd98a', strokeWidth: 0.9 });
};

const pocket = (number: number, i: number) => {
  const { colour, shade } = i === 0 ? POCKET.green : i % 2 ? POCKET.red : POCKET.black;
  const { letters } = fitted(String(number), { width: number > 9 ? 9.5 : 5, height: 8.5 });
  return turned(
    i * STEP,
    field(76, 97, radialAt([stop(0.7, shade), stop(1, colour)], [0, 0], 97)) +
      field(56, 76, radialAt([stop(0.7, '#000000'), stop(1, shade)], [0, 0], 76)) +
      at(0, -82.5, path(letters.join(''), '#ffffff')),
  );
};

/** The turning cross in the middle. */
const spindle = () => {
  const arm = (i: number) => turned(i * 90 + 22, path('M-4 0L-3.5 -33H3.5L4 0Z', GILT) + circle(0, -36, 7, GILT));
  return inked({ colour: '#3a1404', width: 1.6 }, ...times(4, arm), circle(0, 0, 17, GILT), circle(0, 0, 9, GILT));
};

export const wheel = () => {
  const wood = horizontal(['#5a1c08', '#c9622a', '#f0a060', '#c9622a', '#5a1c08']);
  const bowl = radial(['#ffc07a', '#c9601f', '#5a1a06'], { centre: [0.5, 0.35], radius: 0.7 });
  return [
    modelled({ depth: 4, softness: 3 }, circle(0, 0, 112, wood)),
    circle(0, 0, 101, vertical(['#fff8cf', '#ffcf4a', '#d08a12', '#ffe28a'])) + circle(0, 0, 98, '#1a0a08'),
    ...NUMBERS.map(pocket),
    modelled({ depth: 3, softness: 2 }, circle(0, 0, 57, bowl)),
    ...times(8, (i) => turned(i * 45, path('M-3 -14L0 -54L3 -14Z', '#ffdf9a', { opacity: 0.55 }))),
    spindle(),
  ].join('');
};

export const roulette: Game = {
  name: 'Roulette',
  scene: () => felt('#ff5a6a', '#b00a2c', '#3a0012'),
  frame: () => tableFrame('#c9203f', '#6a0a20', '#2a020c'),
  light: { colour: '#ffe9b0', softness: 10, opacity: 0.7 },
  figure: () => [
    inked(
      '#1a0a08',
      group(wheel(), { transform: 'translate(150 122) rotate(-9) scale(1 .94)' }),
      inked({ colour: '#1a0a08', width: 1.2 }, circle(201, 62, 10, ball('#ffffff', '#f4f4ff', '#8a8aae'))),
      at(104, 62, ellipse(0, 0, 40, 13, '#ffffff', { opacity: 0.28, filter: blur(3) }), { turn: -36 }),
    ),
  ],
  glints: [[198, 58, 7]],
  title: {
    lines: [{ text: 'ROULETTE', y: 262, width: 256, height: 44, top: 8, bottom: -4, texture: polish(-62, 64) }],
    fill: vertical(['#ffffff', '#ffe9a8', '#ffb61f', '#e07a00']),
    rim: '#fff3c0',
    outline: '#5a0418',
    side: '#240008',
  },
};
