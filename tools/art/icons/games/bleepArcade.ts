import { blur } from '../../core/filters';
import { points, times, type Point } from '../../core/geometry';
import { shine } from '../../core/light';
import { vertical } from '../../core/paint';
import { at, box, circle, line, path, within } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { ball, bothSides, inked, modelled } from '../parts/figure';
import { STEEL } from '../parts/metal';
import { backdrop, darkCorners, stars } from '../scenery';
import { band, downTheTile, tileFrame, tileShape } from '../tile';

const DARK = '#0c0630';

/** A striped sun over a floor of light, as in the first home computers. */
const gridland = () => {
  const sun = circle(150, 112, 92, vertical(['#fff27a', '#ff9a3a', '#ff2a9a']));
  const gaps = times(6, (i) => box(40, 132 + i * 12, 220, 2.5 + i * 1.4, 0, '#3a0a6a'));
  const fans = times(15, (i) => `M${150 + (i - 7) * 12} 186L${150 + (i - 7) * 62} 300`);
  const rungs = [188, 193, 201, 213, 230, 254].map((y) => `M0 ${y}H300`);
  const grid = [...fans, ...rungs].join('');
  return [
    backdrop(vertical(['#0a0430', '#3a0a6a', '#a01a9a'])),
    stars(30, 130, '#bff6ff'),
    shine(150, 112, 150, '#ff4ac8', 0.7) + sun + gaps.join(''),
    box(0, 186, 300, 114, 0, vertical(['#3a0a7a', '#0a0430'])),
    line(grid, '#ff4ad8', 4, { opacity: 0.6, filter: blur(2, 0.1) }) + line(grid, '#ffc0f5', 1.2),
    darkCorners('#06021f', 0.5),
    shine(150, 34, 34, '#ff4a6a', 0.9),
  ];
};

/** Light tubes in the groove of the frame: a glow, the colour, a white core. */
const tubes = () => {
  const tube = (inset: number, colour: string) =>
    path(tileShape(inset), 'none', { stroke: colour, strokeWidth: 6, opacity: 0.8, filter: blur(2.6, 0.1) }) +
    path(tileShape(inset), 'none', { stroke: colour, strokeWidth: 3.2 }) +
    path(tileShape(inset), 'none', { stroke: '#ffffff', strokeWidth: 1.2 });
  return tube(5.2, '#ff2ac8') + tube(11.2, '#1ae0ff');
};

const ears = () =>
  modelled(
    { depth: 3, softness: 2 },
    bothSides(box(214, 92, 20, 50, 8, STEEL), circle(236, 117, 17, vertical(['#ff9ae8', '#e01aa8', '#7a0a6a']))),
  ) + bothSides(circle(236, 117, 8, ball('#ffffff', '#ffd23a', '#e07a00')));

const antenna = () =>
  line('M150 52V30', '#4d5a78', 7) +
  line('M149 52V30', '#dfe8f8', 3) +
  circle(150, 24, 10, ball('#ffe0e0', '#ff2a4a', '#8a0018'));

const head = () => {
  const shell = 'M100 48H200Q224 48 224 74V162Q224 190 196 190H104Q76 190 76 162V74Q76 48 100 48Z';
  const metal = vertical(['#ffffff', '#d0f4ff', '#5ac0e8', '#1f78b8']);
  const bolt = (x: number, y: number) => circle(x, y, 3.4, ball('#ffffff', '#8ab0c8', '#2a4a6a'));
  return (
    modelled({ depth: 7, softness: 5, light: 0.95, shade: '#062a5a' }, path(shell, metal)) +
    bothSides(bolt(212, 62) + bolt(212, 176)) +
    line('M108 56H160', '#ffffff', 5, { opacity: 0.8 })
  );
};

/** The face is a screen: lit squares on a dark pane. */
const screen = () => {
  const pane = 'M110 66H190Q208 66 208 84V142Q208 160 190 160H110Q92 160 92 142V84Q92 66 110 66Z';
  const pixel = (column: number, row: number, colour: string) =>
    box(150 + column * 8 - 3.6, 82 + row * 8 - 3.6, 7.2, 7.2, 1.4, colour);
  const eye = points('3,0 4,0 2,1 3,1 4,1 5,1 2,2 3,2 4,2 5,2 3,3 4,3');
  const smile = points('0,8 1,8 2,8 3,7 4,6');
  const lit = (cells: readonly Point[], colour: string) =>
    cells.map(([x, y]) => pixel(x, y, colour) + pixel(-x, y, colour)).join('');
  const scanlines = times(24, (i) => `M92 ${68 + i * 4}H208`).join('');
  return [
    path(pane, vertical(['#06122e', '#0c2a5a']), { stroke: '#0a3a6a', strokeWidth: 4 }),
    within(
      pane,
      shine(150, 112, 76, '#1ae0ff', 0.45) +
        lit(eye, '#7affea') +
        lit(smile, '#ff7ae0') +
        line(scanlines, '#02061a', 1, { opacity: 0.35 }) +
        path('M92 66H150L112 160H92Z', '#ffffff', { opacity: 0.12 }),
    ),
  ].join('');
};

/** A cheerful robot from the days of coin-operated games. */
export const bleepArcade: Game = {
  name: 'Bleep Arcade',
  scene: gridland,
  frame: () =>
    tileFrame({
      bands: [band(16, downTheTile('#3a2a6a', '#1a1040', '#0a0420'))],
      seam: '#06021a',
      light: 0.4,
      ornaments: [tubes()],
    }),
  light: { colour: '#ffd0f8', softness: 6, opacity: 0.8 },
  figure: () => [at(12, 13, inked(DARK, antenna(), ears(), head(), screen()), { scale: 0.92 })],
  glints: [[202, 66, 10]],
  title: {
    lines: [
      {
        text: 'BLEEP',
        y: 251,
        width: 236,
        height: 51,
        fan: 0.05,
        texture: line(times(7, (i) => `M-130 ${-4 - i * 4}H130`).join(''), '#b0107a', 1.3, { opacity: 0.6 }),
      },
      { text: 'ARCADE', y: 282, width: 124, height: 19, spacing: 80, fill: vertical(['#ffffff', '#9af4ff']) },
    ],
    fill: vertical(['#ffffff', '#ffd0f4', '#ff5ad0', '#ff2aa8']),
    rim: '#7af4ff',
    outline: '#1a0a5a',
    side: '#080224',
  },
};
