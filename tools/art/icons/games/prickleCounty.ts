import { points, star, times } from '../../core/geometry';
import { fading, horizontal, vertical } from '../../core/paint';
import { at, circle, ellipse, line, path } from '../../core/shapes';
import type { Game } from '../gameIcon';
import { mesa } from '../parts/desert';
import { bothSides, eye, inked, modelled, petal, tapered } from '../parts/figure';
import { GILT, rivet, STEEL } from '../parts/metal';
import { backdrop, darkCorners, rays } from '../scenery';
import { planks } from '../textures';
import { aroundTile, band, downTheTile, tileFrame } from '../tile';

const INK = '#2a0e14';

const canyon = () => [
  backdrop(vertical(['#0a9ab8', '#4ad0d0', '#c8f4d0', '#fff0b0'])),
  rays({ from: [150, 110], radius: 260, count: 18, colour: '#fffbe0', opacity: 0.55 }),
  at(44, 206, mesa(58, 84)) + at(254, 206, mesa(66, 100)) + at(216, 206, mesa(26, 58)),
  path('M0 202Q80 190 160 200T300 196V300H0Z', vertical(['#ffc27a', '#e0783a', '#a8401f'])),
  darkCorners('#06506a', 0.4),
];

const GREEN = horizontal(['#1a6a24', '#5ac83a', '#a8f060', '#4ab830', '#14581f']);

/** Raised arms with their own ribs, and a flower on each. */
const arms = () => {
  const arm = tapered(points('186,168 214,168 238,156 249,134 250,112 250,98'), [18, 18, 18.5, 18.5, 18, 9]).outline;
  const flower =
    times(6, (i) => petal([0, 0], 15, 10, i * 60, '#ff5a9a', { stroke: '#a80a4a', strokeWidth: 0.8 })).join('') +
    circle(0, 0, 4.5, '#ffe03a');
  return (
    modelled({ depth: 4, softness: 3, shade: '#063a14' }, bothSides(path(arm, '#4fbf34'))) +
    bothSides(
      line('M200 172C238 174 258 150 256 120M200 162C228 164 244 146 242 120', '#1f7a24', 2.4, { opacity: 0.7 }),
      at(250, 100, flower),
    )
  );
};

const trunk = () => {
  const outline = 'M88 226V110C88 66 114 50 150 50C186 50 212 66 212 110V226Z';
  const ribs = 'M108 92Q102 150 106 226M130 70Q122 150 126 226M170 70Q178 150 174 226M192 92Q198 150 194 226';
  const spines = points('98,176 98,204 202,176 202,204 97,132 203,132 116,208 184,208').map(
    ([x, y]) => `M${x - 4} ${y - 4}L${x} ${y}L${x + 4} ${y - 4}`,
  );
  return (
    modelled(
      { depth: 6, softness: 5, light: 0.8, shade: '#04300f' },
      path(outline, GREEN),
      line(ribs, '#1f7a24', 2.4, { opacity: 0.55 }),
    ) + line(spines.join(''), '#fffbd0', 2)
  );
};

const face = () => {
  const moustache =
    'M150 144C164 132 182 136 192 150C198 158 208 158 212 150C212 170 194 178 178 172C166 168 156 160 150 156Z';
  return [
    bothSides(
      eye(175, 116, 15.5, { iris: ['#ffe08a', '#c8742a', '#5a2a0a'], look: -1 }),
      path('M160 98Q176 84 196 94L194 102Q176 96 163 106Z', '#5a2410'),
    ),
    bothSides(ellipse(196, 136, 10, 6.5, fading('#ff8a5a', 0.8))),
    modelled({ depth: 2.5, softness: 2, light: 0.7 }, ellipse(150, 136, 13, 10, vertical(['#d8ff8a', '#5ac83a']))),
    modelled(
      { depth: 3, softness: 2, light: 0.6, shade: '#2a0a04' },
      bothSides(path(moustache, vertical(['#c8743a', '#7a3414', '#4a1a0a']))),
    ),
    path('M141 168Q150 178 159 168Z', '#5a0a14'),
  ].join('');
};

const hat = () => {
  const crown = 'M98 62C98 24 112 8 130 10Q150 20 170 10C188 8 202 24 202 62Z';
  const brim = 'M36 62C52 44 64 58 92 60H208C236 58 248 44 264 62C256 88 220 92 150 92C80 92 44 88 36 62Z';
  const felt = vertical(['#ffd08a', '#d0843a', '#8a4a1a']);
  return (
    modelled({ depth: 4, softness: 3, shade: '#4a1a04' }, path(crown, felt)) +
    path('M97 50Q150 62 203 50V66H97Z', vertical(['#c8202a', '#7a0a1a'])) +
    modelled({ depth: 4, softness: 3, light: 0.8, shade: '#4a1a04' }, path(brim, felt)) +
    line('M46 66Q60 82 150 84T254 66', '#7a3a10', 2, { strokeDasharray: '6 5', opacity: 0.8 }) +
    at(
      150,
      48,
      modelled(
        { depth: 1.6, softness: 1.1 },
        path(star(5, 17, 8), GILT, { stroke: '#7a4400', strokeWidth: 1.2 }),
        times(5, (i) => at(0, 0, circle(0, -17, 2.6, '#ffe27a'), { turn: i * 72 })).join(''),
      ),
    )
  );
};

const scarf = () =>
  modelled(
    { depth: 3, softness: 2.2, shade: '#5a0410' },
    path(
      'M82 182Q150 206 218 182L222 198Q186 214 168 214L150 240L132 214Q114 214 78 198Z',
      vertical(['#ff5a4a', '#d81a2a', '#8a0a1a']),
    ),
  ) +
  points('104,200 128,206 150,216 172,206 196,200')
    .map(([x, y]) => circle(x, y, 2.8, '#fff0d0'))
    .join('');

const horseshoe = () =>
  inked(
    { colour: INK, width: 1.4 },
    modelled({ depth: 1.6, softness: 1.1 }, line('M-9 12C-20 -6 -10 -15 0 -15C10 -15 20 -6 9 12', STEEL, 8)),
    line('M-11 3C-15 -6 -8 -14 0 -14C8 -14 15 -6 11 3', '#4a3a4a', 1.8, { strokeDasharray: '.1 6' }),
  );

/** A cactus dressed as a sheriff. */
export const prickleCounty: Game = {
  name: 'Prickle County',
  scene: canyon,
  frame: () => {
    const stitch = line('M-5 0H3', '#ffe0a8', 2);
    return tileFrame({
      bands: [band(16, downTheTile('#c8743a', '#8a4420', '#4a2010'))],
      seam: INK,
      shade: '#6a2010',
      light: 0.5,
      ornaments: [
        aroundTile(76, 3.6, () => stitch),
        aroundTile(70, 12.4, () => stitch),
        aroundTile(12, 8, (i) => (i % 3 ? rivet(0, 0, 3.4) : '')),
        bothSides(at(32, 30, horseshoe(), { turn: -45 })),
      ],
    });
  },
  light: { colour: '#fff6c8', softness: 8, opacity: 0.8 },
  figure: () => [at(13.5, 10, inked(INK, arms(), trunk(), scarf(), face(), hat()), { scale: 0.91 })],
  title: {
    lines: [
      { text: 'PRICKLE', y: 252, width: 254, height: 47, top: -6, bottom: -2, texture: planks('#8a3a08') },
      { text: 'COUNTY', y: 281, width: 122, height: 18, spacing: 80, fill: vertical(['#ffffff', '#b8ffe8']) },
    ],
    fill: vertical(['#fffbe8', '#ffe0a0', '#f0a03a', '#d8641a']),
    rim: '#fff0d0',
    outline: '#4a1410',
    side: '#1c0604',
  },
};
