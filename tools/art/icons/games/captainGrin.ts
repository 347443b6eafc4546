import { blur } from '../../core/filters';
import { star, times } from '../../core/geometry';
import { shine } from '../../core/light';
import { horizontal, linearAt, vertical } from '../../core/paint';
import { at, box, circle, ellipse, flipped, line, path } from '../../core/shapes';
import { coin } from '../../objects/coin';
import type { Game } from '../gameIcon';
import { ball, bothSides, flame, inked, MIDDLE, modelled, symmetric } from '../parts/figure';
import { GILT } from '../parts/metal';
import { backdrop, darkCorners } from '../scenery';
import { planks } from '../textures';
import { aroundTile, band, downTheTile, tileFrame } from '../tile';

const TAR = '#200e14';

const cloud = () => ellipse(0, 0, 30, 12, '#ffffff') + circle(-10, -8, 13, '#ffffff') + circle(9, -11, 16, '#ffffff');

const palmIsland = () => {
  const green = horizontal(['#0c7a3a', '#5fd04a']);
  const leaf = (turn: number) => flame([56, 134], 30, 9, turn, green, turn > 270 || turn < 90 ? 0.3 : -0.3);
  return (
    path('M14 186Q44 160 92 186Z', vertical(['#ffe9a8', '#d9a04a'])) +
    line('M48 176Q46 154 56 134', '#8a5224', 5) +
    modelled({ depth: 1, softness: 0.7 }, ...[200, 160, 235, 330, 20, 290].map(leaf))
  );
};

const ship = () =>
  path('M218 178H276L268 192H228Z', vertical(['#b5622a', '#5a2a10'])) +
  path('M246 176V128Q222 146 222 172ZM250 176V132Q276 148 274 172Z', vertical(['#ffffff', '#ffe0d0', '#e0a8a0'])) +
  line('M248 178V122', '#5a2a10', 3) +
  path('M248 122l14 4l-14 5Z', '#e0203a');

const bay = () => {
  const ripple = (i: number) =>
    line(`M${20 + ((i * 53) % 250)} ${184 + ((i * 17) % 26)}h${10 + ((i * 7) % 14)}`, '#c8fbff', 2, { opacity: 0.8 });
  return [
    backdrop(vertical(['#1a8fe8', '#5cc8fb', '#c9f4ff', '#fff6d8'])),
    at(70, 66, cloud()) + at(226, 46, cloud(), { scale: 1.2 }) + at(244, 112, cloud(), { scale: 0.8 }),
    shine(150, 110, 130, '#ffffff', 0.7),
    box(0, 176, 300, 60, 0, vertical(['#1fc9d0', '#0a7fa8'])),
    ...times(9, ripple),
    palmIsland(),
    ship(),
    path('M0 220Q80 196 150 208Q220 196 300 220V300H0Z', vertical(['#ffe6a0', '#d9a04a'])),
    darkCorners('#0468b0', 0.3),
  ];
};

const sabres = () => {
  const steel = linearAt(['#ffffff', '#c9d8ea', '#7f93b5'], [90, 60], [200, 190]);
  const blade = path('M66 206Q150 150 236 62Q252 46 262 40Q260 60 248 76Q168 166 78 220Z', steel);
  const hilt = path('M60 196L84 214L76 226L50 210Z', GILT);
  return bothSides(modelled({ depth: 2, softness: 1 }, blade)) + bothSides(modelled({ depth: 2, softness: 1 }, hilt));
};

const teeth = () => {
  const upper = (x: number) => {
    const enamel = x === 12.7 ? GILT : vertical(['#ffffff', '#fff0d0', '#d8b88a']);
    return modelled({ depth: 1.4, softness: 0.9 }, box(144 + x, 168 + x * x * 0.003, 12, 17, 3.5, enamel));
  };
  const lower = (x: number) => box(144 + x, 187 - x * x * 0.002, 11.5, 13, 3.5, vertical(['#f0dcb8', '#c9a470']));
  return [...[-38, -25.5, -12.7, 0, 12.7, 25.5, 38].map(upper), ...[-31, -18.5, -6, 6, 18.5, 31].map(lower)].join('');
};

const skull = () => {
  const bone = symmetric('150,66 190,74 212,104 210,138 198,156 190,166 188,186 172,202 150,205');
  return [
    modelled(
      { depth: 7, softness: 5, shade: '#4a2410' },
      path(bone, vertical(['#ffffff', '#fff3dc', '#e8cfa8', '#b8925f'])),
    ),
    bothSides(path('M160 130Q166 112 186 114Q204 118 202 136Q198 154 180 154Q162 150 160 130Z', '#2a0f14')),
    shine(182, 134, 22, '#ffcf3a', 0.9) + circle(182, 134, 8.5, ball('#fffbd0', '#ffb31a', '#c23a00')),
    circle(179, 131, 2.4, '#ffffff'),
    path('M150 146L158 164Q150 170 142 164Z', '#2a0f14'),
    path('M104 172Q150 160 196 172Q194 196 172 202H128Q106 196 104 172Z', '#3a1414'),
    teeth(),
  ].join('');
};

const eyePatch = () =>
  path('M92 118Q114 104 142 120Q144 148 124 156Q102 156 96 138Z', vertical(['#3a3350', '#12101f']), {
    stroke: '#000000',
    strokeWidth: 1.5,
  }) +
  line('M88 124L98 120M140 122L214 104', '#12101f', 5) +
  ellipse(116, 124, 14, 5, '#ffffff', { opacity: 0.3, filter: blur(1.2) });

const headscarf = () =>
  modelled(
    { depth: 2, softness: 1.5 },
    path('M86 100Q150 76 214 100L212 84Q150 62 88 84Z', vertical(['#ff5a4a', '#d0182a', '#8a0a1a'])),
  ) + [-40, -14, 14, 40].map((x) => circle(150 + x, 84 + Math.abs(x) * 0.08, 3, '#ffffff', { opacity: 0.9 })).join('');

const hat = () => {
  const felt =
    'M40 92C58 86 72 62 88 44Q118 14 150 14Q182 14 212 44C228 62 242 86 260 92' +
    'C240 104 214 96 196 86Q150 66 104 86C86 96 60 104 40 92Z';
  const braid = 'M44 92C66 96 86 90 104 81Q150 60 196 81C214 90 234 96 256 92';
  return (
    modelled(
      { depth: 4, softness: 3, light: 0.55, shade: '#000000' },
      path(felt, vertical(['#5b4a86', '#2c2148', '#120b22'])),
    ) +
    line(braid, '#7a4400', 8) +
    line(braid, '#ffcf45', 5) +
    modelled(
      { depth: 1.5, softness: 1 },
      at(150, 42, path(star(8, 17, 7.5), GILT) + circle(0, 0, 7, ball('#ffd0d0', '#ff1f3a', '#7a0010'))),
    )
  );
};

const loot = () => {
  const pile = at(46, 204, coin({ size: 30 }), { turn: -12 }) + at(66, 212, coin({ size: 26 }), { turn: 10 });
  return inked({ colour: '#3a1800', width: 1.6 }, pile, flipped(pile, MIDDLE));
};

const ropeTurn = () =>
  at(
    0,
    0,
    ellipse(0, 0, 5.6, 3.6, vertical(['#fff0c8', '#e0b878', '#9a6a34']), { stroke: '#4a2a0c', strokeWidth: 1 }),
    { turn: -38 },
  );

const compassBoss = () =>
  inked(
    { colour: '#200e04', width: 1.4 },
    circle(0, 0, 15, GILT),
    circle(0, 0, 10, vertical(['#b36a06', '#ffd24a'])),
    path(star(4, 8, 3.2), '#fff6c2'),
  );

/** A pirate's skull with one golden tooth, in a cove full of loot. */
export const captainGrin: Game = {
  name: 'Captain Grin',
  scene: bay,
  frame: () =>
    tileFrame({
      bands: [band(14, downTheTile('#c98a4a', '#8a5224', '#4f2a10'))],
      seam: '#200e04',
      shade: '#06508a',
      ornaments: [
        modelled({ depth: 1, softness: 0.6, light: 0.4 }, aroundTile(58, 7, ropeTurn)),
        bothSides(at(32, 30, compassBoss())),
      ],
    }),
  light: { colour: '#ffffff', softness: 8, opacity: 0.7 },
  figure: () => {
    const collar = path('M88 190Q70 214 84 226H216Q230 214 212 190Z', vertical(['#ff5a4a', '#c9182a', '#7a0818']));
    return [inked(TAR, sabres()), inked(TAR, collar, skull(), eyePatch(), headscarf(), hat()), loot()];
  },
  glints: [
    [200, 170, 8],
    [142, 36, 7],
  ],
  title: {
    lines: [
      { text: 'GRIN', y: 279, width: 214, height: 54, top: -6, bottom: -4, texture: planks('#8a3a08') },
      { text: 'CAPTAIN', y: 219, width: 116, height: 17, spacing: 60, fill: vertical(['#ffffff', '#ffe08a']) },
    ],
    fill: vertical(['#fffdf0', '#ffe9b8', '#f0a83a', '#d9701a']),
    rim: '#fff3d0',
    outline: '#4a0a18',
    side: '#1f0308',
  },
};
